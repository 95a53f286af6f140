import { useKeptBasket } from "@app/components/cart/useKeptBasket";
import { useFailureDialog } from "@app/components/error/useFailureDialog";
import { useAppSelector } from "@app/store/hooks";

/** The state for the steps after the overview. They don't load the reservation cart, but tell when that fails. */
export function useReservation() {
  const state = useAppSelector(({ reservation }) => reservation);
  useFailureDialog(state.error?.type === "server" ? null : state.error);
  return { ...state, reservationCart: useKeptBasket(state.reservationCart) };
}
