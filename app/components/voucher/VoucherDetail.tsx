/*
 * Shows a single voucher, found by the name in the address among all those that getVouchers
 * delivers, since there is no request for just one. VoucherDetail loads the page and picks between
 * voucher, notice and redirect; findVoucher does the search, and Voucher draws the result inside
 * TarifoPage.
 */
import { getVouchers } from "@app/actions/voucher/getVouchers";
import { Button } from "@app/components/common/Button";
import { Image } from "@app/components/common/Image";
import Message from "@app/components/common/Message";
import { Notice } from "@app/components/common/Notice";
import { TarifoPage } from "@app/components/tarifo/TarifoPage";
import { formatDate } from "@app/utils/dateutils";
import type { CmsVoucherItem } from "@core/cms/types";
import { useAppContext } from "@core/react/AppContext";
import { useViewportWidth } from "@core/react/useViewportWidth";
import { useLoad } from "@core/requests/useLoad";
import { Redirect } from "@core/router/Redirect";
import type { RouteProperties } from "@core/router/RouterContext";
import type { VoucherPage } from "@core/tarifo/types";
import { safeDecode } from "@core/urls/safeDecode";
import { safeEncode } from "@core/urls/safeEncode";
import "./VoucherDetail.css";

/**
 * Taken off the viewport width for the image: 400 leaves 360.
 */
const MARGINS = 40;

export function VoucherDetail({ match }: RouteProperties) {
  const name = safeDecode(match.params.voucherName ?? "");
  const { state, answer: page } = useLoad(getVouchers());
  const voucher = page && findVoucher(page, name);

  // Redirects only when the slots have arrived and none holds the voucher. While loading, page is
  // undefined and the customer stays; a finished load without slots ends in the Notice instead.
  if (page?.contentSlots && !voucher) return <Redirect to="/voucher" />;
  return (
    <TarifoPage
      title="voucher.voucherDetail.title"
      bodyScope="VoucherDetails"
      metaData={{ ...page?.restSeoDTO, bodyCode: name }}
      loading={state === "loading"}
    >
      {voucher ? <Voucher voucher={voucher} /> : state !== "loading" && <Notice />}
    </TarifoPage>
  );
}

/** Names are compared as the address has them: half an emoji does not come through it. */
function findVoucher({ contentSlots = [] }: VoucherPage, name: string): CmsVoucherItem | undefined {
  // Flattens slots, then containers, then vouchers, treating a missing components list as empty.
  // Vouchers without a name are skipped, and if several share a name, the last one wins.
  return contentSlots
    .flatMap((slot) => slot.components ?? [])
    .flatMap((container) => container.components ?? [])
    .findLast((voucher) => voucher.name && safeEncode(voucher.name) === safeEncode(name));
}

function Voucher({ voucher: { name, mainImage, validTo, notes, disclaimer } }: { voucher: CmsVoucherItem }) {
  const { locale } = useAppContext();
  // May come out empty, in which case the whole validity line is left out below. The image takes
  // the voucher's name as alternative text unless it brings its own, because its properties are
  // spread after the name. The notes box appears as soon as there is either a note or a
  // disclaimer.
  const lastDay = formatDate(locale, validTo, "DD. MMMM YYYY");
  return (
    <div className="contentbox voucherdetail">
      <Image image={mainImage && { altText: name, ...mainImage }} width={useViewportWidth() - MARGINS} />
      {lastDay && (
        <b>
          <Message code="voucher.detail.validDate" /> {lastDay}
        </b>
      )}
      {(notes || disclaimer) && (
        <div className="voucherdetail__notes">
          <Message tagName="b" code="voucher.detail.voucherNotes" />
          <p>{notes}</p>
          <small>{disclaimer}</small>
        </div>
      )}
      <Button className="btn btn--action btn--full" text="tarifo.voucher.detail.shopnow" target="/p" />
    </div>
  );
}
