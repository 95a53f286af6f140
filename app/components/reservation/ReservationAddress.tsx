import { backupUserDataAction, placeReservationAction } from "@app/actions/reservation/placeReservation";
import { showError } from "@app/actions/showError";
import { TitleWithQuantity } from "@app/components/product/TitleWithQuantity";
import type { AppThunk } from "@app/reducer/reducers";
import { useAppDispatch } from "@app/store/hooks";
import type { FieldValues } from "@core/forms/fieldState";
import type { FormInstance } from "@core/forms/formInstance";
import { useAppContext } from "@core/react/AppContext";
import { useState } from "react";
import { ReservationAddressForm, userDataOf } from "./ReservationAddressForm";
import { ReservationPage } from "./ReservationPage";
import { useReservation } from "./useReservation";

/** A page that is left no longer sees the store change; an action does. */
const isLoggedIn: AppThunk<boolean> = (_dispatch, getState) => getState().account.loggedIn;

/** For whom the store holds the goods; sending the form places the reservation. */
export function ReservationAddress() {
  const { config, locale, history } = useAppContext();
  const dispatch = useAppDispatch();
  const { reservationCart, selectedShopCode, userData, loading, error } = useReservation();
  const [form, setForm] = useState<FormInstance | null>(null);
  const [wasLoggedIn] = useState(() => dispatch(isLoggedIn));

  function keep(values: FieldValues) {
    // A logout has emptied the kept values, and must not find the customer's put back.
    const hasLoggedOut = wasLoggedIn && !dispatch(isLoggedIn);
    if (!hasLoggedOut) dispatch(backupUserDataAction(userDataOf(values)));
  }

  async function place(values: FieldValues) {
    const request = { userData: userDataOf(values), storeCode: selectedShopCode ?? "" };
    const { state } = await dispatch(placeReservationAction(request));
    if (state !== "done") return;
    // Who has only stepped back while waiting is still led on.
    if (history.location.pathname.startsWith("/reservation")) history.push("/reservation/thanks");
    else showError("reservation.thanks.title", locale.getMessage("reservation.thanks.tagline"));
  }

  return (
    <ReservationPage
      titleCode="reservation.reservationAddress.title"
      bodyScope="ReservationAddress"
      bodyCode={reservationCart.code}
      loading={loading}
      buttons={{
        back: {},
        right1: {
          text: "reservation.address.titlebar.text",
          className: "subheader__button--right subheader__button--listingright",
          callback: () => form?.submit(),
        },
      }}
    >
      <TitleWithQuantity cart={reservationCart} borderBottom={!config.isSndr} />
      <ReservationAddressForm
        formName="reservation"
        formRef={setForm}
        initialFormData={userData}
        error={error}
        submitButtonText="form.button.reserveNow"
        onSubmit={place}
        onClose={keep}
      />
    </ReservationPage>
  );
}
