/*
 * Lets the customer search for stores and choose one. The search field puts the postal code into
 * the state and, once it has a position, runs the request for stores. The list is read from the
 * reservation state, not from the request's outcome. Choosing a store records its code and moves
 * on to availability.
 */
import {
  getReservationShopsAction,
  selectReservationShopAction,
} from "@app/actions/reservation/reservationShops";
import { setPostalCodeAction } from "@app/actions/setPostalCodeAction";
import Message from "@app/components/common/Message";
import { useFailureDialog } from "@app/components/error/useFailureDialog";
import { TitleWithQuantity } from "@app/components/product/TitleWithQuantity";
import { PostalCodeSearch } from "@app/components/shop/PostalCodeSearch";
import { ShopList } from "@app/components/shop/ShopList";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { useRequest } from "@core/requests/hooks";
import { ReservationInstructions } from "./ReservationInstructions";
import { ReservationList } from "./ReservationList";
import { ReservationPage } from "./ReservationPage";
import { useReservation } from "./useReservation";

/** The stores near the customer, each with how much of the reservation it has. */
export function ReservationShop() {
  const { history } = useAppContext();
  const dispatch = useAppDispatch();
  const { reservationCart, reservationShops, loading } = useReservation();
  const postalCode = useAppSelector(({ common }) => common.postalCode);
  const search = useRequest(getReservationShopsAction);
  // Verdicts "red" and "orange" give true; "red" alone or an empty list gives false. The list may
  // be empty simply because nothing has been searched yet, so the hint below also waits for a
  // postal code.
  const hasStock = reservationShops.some(({ availability }) => availability !== "red");

  // A failed search is told in a dialog, and the hint then stays blank: without an answer nothing
  // can be said about the stock.
  useFailureDialog(search.outcome.failure);

  // The code must be in the state before the path changes. The guard of the availability step
  // reads `selectedShopCode` once on entry and would otherwise lead straight back here.
  function chooseStore(storeCode: string) {
    dispatch(selectReservationShopAction(storeCode));
    history.push("/reservation/store/availability");
  }

  return (
    <ReservationPage
      titleCode="reservation.reservationShop.title"
      bodyScope="ReservationShop"
      bodyCode={reservationCart.code}
      loading={loading || search.isRunning}
      buttons={{ back: {}, right1: { text: "reservation.shop.titlebar.text" } }}
    >
      <TitleWithQuantity cart={reservationCart} />
      <Message tagName="p" code="reservation.reservationShop.tagline" />
      <ReservationList entries={reservationCart.entries} />
      <PostalCodeSearch
        postalCode={postalCode}
        onPostalCodeSet={(found) => dispatch(setPostalCodeAction(found))}
        onPositionReceived={(position) => search.run(position)}
      />
      <p className="reservation__hint">
        {postalCode && !search.outcome.failure ? (
          <Message code={`reservation.shop.${hasStock ? "availability" : "outofstock"}.text`} />
        ) : null}
      </p>
      {reservationShops.length > 0 && <ShopList shops={reservationShops} onEntrySelected={chooseStore} />}
      <ReservationInstructions />
    </ReservationPage>
  );
}
