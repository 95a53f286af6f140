/*
 * Draws the voucher page from CMS slots, with a control above them that leads to the card. The
 * slots that getVouchers loads are read from the store and then held in local state, which is what
 * gets drawn. WayToCard goes straight to /tarifo for someone logged in; otherwise it opens a form
 * whose values pass through cardPairOf to enterTarifo, and success leads to the same address. The
 * page shows itself as loading for as long as the store's tarifo.loading is set.
 */
import { enterTarifo } from "@app/actions/tarifo/loginTarifo";
import { getVouchers } from "@app/actions/voucher/getVouchers";
import { VOUCHER_PAGE_CODE } from "@app/api/voucher";
import { renderCmsComponent } from "@app/components/cms/renderCmsComponent";
import Message from "@app/components/common/Message";
import { Notice } from "@app/components/common/Notice";
import { showLoginFailure } from "@app/components/tarifo/cardDialogs";
import { cardPairOf } from "@app/components/tarifo/forms/cardPair";
import { TarifoCheckForm } from "@app/components/tarifo/forms/TarifoCheckForm";
import { TarifoPage } from "@app/components/tarifo/TarifoPage";
import { useSending } from "@app/components/tarifo/useSending";
import { useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import clsx from "clsx";
import { useState } from "react";
import "./VoucherOverview.css";

export function VoucherOverview() {
  const { config, history } = useAppContext();
  const { restSeoDTO, contentSlots } = useAppSelector(({ voucher }) => voucher.voucherData);
  const isLoggingIn = useAppSelector(({ tarifo }) => tarifo.loading);
  const { failure } = useLoad(getVouchers());

  // The vouchers of an earlier visit are there at once, and do not move under the finger when new ones come.
  const [slots, setSlots] = useState(contentSlots);
  // Setting state while rendering makes React render again at once, and the test on slots ends
  // that after one round. Slots that reach the store later are ignored until the page is mounted
  // anew.
  if (!slots && contentSlots) setSlots(contentSlots);
  const className = clsx("voucheroverview-component", !config.isSndr && "contentbox");

  // A failed load is told only when there are no slots to show; with earlier ones at hand they
  // simply stay.
  return (
    <TarifoPage
      title="voucher.info.tarifooffers"
      bodyScope="VoucherOverview"
      metaData={{ ...restSeoDTO, bodyCode: VOUCHER_PAGE_CODE }}
      buttons={{ back: {}, right1: { text: "voucher.voucherOverview.titlebarText" } }}
      loading={isLoggingIn}
    >
      <WayToCard />
      {failure && !slots && <Notice />}
      {slots?.map((slot, index) => renderCmsComponent(config, slot, { index, className }, history))}
    </TarifoPage>
  );
}

/** Leads to the card, through its login where that is needed. */
function WayToCard() {
  const { locale, history } = useAppContext();
  const loggedIn = useAppSelector(({ tarifo }) => tarifo.loggedIn);
  const [showsLogin, setShowsLogin] = useState(false);
  const toCard = () => history.push("/tarifo");
  // The form stays open after a refusal, as nothing sets showsLogin back, so the customer can send
  // again.
  const login = useSending({ request: enterTarifo, onDone: toCard, onFailed: showLoginFailure });
  // The anchor has no address of its own: a click on it bubbles up to the button around the
  // message.
  const link = { markup: `<a>${locale.getMessage("voucher.info.clickHere")}</a>` };

  return (
    <div className="contentbox voucheroverview__login">
      <h3>
        <button type="button" onClick={loggedIn ? toCard : () => setShowsLogin(true)}>
          <Message code="voucher.info.loginToSeeOffers" messageParams={["", link]} />
        </button>
      </h3>
      {showsLogin && (
        <TarifoCheckForm
          formName="voucherTarifoLogin"
          submitButtonTitle="form.button.loginTarifo"
          onSubmit={(values) => login.send(cardPairOf(values))}
        />
      )}
    </div>
  );
}
