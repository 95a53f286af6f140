/*
 * Asks for the customer's address and places the reservation with it at the chosen store. The form
 * starts from the user data of useReservation and hands its values back in two ways: through place
 * when it is sent, and through keep when it goes, so that they are there on return. The title
 * bar's button submits the same form through the instance kept in state.
 */
import { backupUserDataAction, placeReservationAction } from "@app/actions/reservation/placeReservation";
import { showError } from "@app/actions/showError";
import { TitleWithQuantity } from "@app/components/product/TitleWithQuantity";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { FieldValues } from "@core/forms/fieldState";
import type { FormInstance } from "@core/forms/formInstance";
import { useAppContext } from "@core/react/AppContext";
import { formOwner } from "@shared/actions/forms";
import { useState } from "react";
import { ReservationAddressForm, userDataOf } from "./ReservationAddressForm";
import { ReservationPage } from "./ReservationPage";
import { useReservation } from "./useReservation";

/** For whom the store holds the goods; sending the form places the reservation. */
export function ReservationAddress() {
  const { config, locale, history } = useAppContext();
  const dispatch = useAppDispatch();
  const { reservationCart, selectedShopCode, userData, loading, error } = useReservation();
  const [form, setForm] = useState<FormInstance | null>(null);
  // The owner as of the last render. When the form goes, keep compares it with what formOwner
  // yields at that moment and drops the values if the two differ.
  const owner = useAppSelector(({ sharedAccount }) => sharedAccount.formOwner);

  function keep(values: FieldValues) {
    // The kept values are emptied when a customer ends, and must not find that customer's put back.
    if (owner === dispatch(formOwner)) dispatch(backupUserDataAction(userDataOf(values)));
  }

  async function place(values: FieldValues) {
    const request = { userData: userDataOf(values), storeCode: selectedShopCode ?? "" };
    // Anything but "done" ends here: the customer stays on the form with what was typed, and the
    // error from useReservation is passed to it.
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
          // Until the form has handed over its instance, a press does nothing.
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
