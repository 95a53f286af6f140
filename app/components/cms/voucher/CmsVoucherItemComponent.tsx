import type { CmsVoucherItem } from "@core/cms/types";
import { useAppContext } from "@core/react/AppContext";
import { Link } from "@core/router/Link";
import { safeEncode, safeEncodeAddress } from "@core/urls/safeEncode";
import { memo } from "react";
import { createProviderImage } from "../providerImage";

/** The picture of a voucher, which leads to the voucher itself. */
export const CmsVoucherItemComponent = memo(function CmsVoucherItemComponent({
  component: { code, name = "", teaserImage },
}: {
  component: CmsVoucherItem;
}) {
  const { config } = useAppContext();
  if (!teaserImage?.hashCode) return null;
  return (
    <div className="cmsvoucheritemcomponent" id={code}>
      <Link to={voucherPath(name)} aria-label={name}>
        {createProviderImage(config, teaserImage, "", 1)}
      </Link>
    </div>
  );
});

/** What would end the path before the name does is encoded too. */
function voucherPath(name: string): string {
  const segment = safeEncodeAddress(name).replace(/[/?#]/g, (character) => safeEncode(character));
  return `/voucherdetail/${segment}`;
}
