/*
 * Shows the reservation as an editable list with its costs and the way to the store step. On entry
 * it drops the selected store and loads the reservation; the rows are then drawn from the state,
 * and changes go back through dispatched actions. A reservation that is not known yet is kept
 * apart from one that is known to be empty, so a pending or failed load is not presented as zero
 * products.
 */
import {
  deleteReservationEntry,
  getReservationCartAction,
  updateReservationEntry,
} from "@app/actions/reservation/reservationCart";
import { selectReservationShopAction } from "@app/actions/reservation/reservationShops";
import { categoriesPath } from "@app/components/cart/basketPaths";
import { CartCosts } from "@app/components/cart/CartCosts";
import { useEndedSession } from "@app/components/cart/useEndedSession";
import { useKeptBasket } from "@app/components/cart/useKeptBasket";
import { Button } from "@app/components/common/Button";
import { Headline } from "@app/components/common/Headline";
import { LoadFailure } from "@app/components/common/LoadFailure";
import Message from "@app/components/common/Message";
import { useFailureDialog } from "@app/components/error/useFailureDialog";
import { TitleWithQuantity } from "@app/components/product/TitleWithQuantity";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { getScopeFromMessageCode } from "@app/utils/trackingutils";
import type { CartEntry, QuantityChange } from "@core/basket/Basket";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import { Link } from "@core/router/Link";
import clsx from "clsx";
import { useCallback, useLayoutEffect } from "react";
import { ReservationInstructions } from "./ReservationInstructions";
import { ReservationList } from "./ReservationList";
import { ReservationPage } from "./ReservationPage";

export function ReservationOverview() {
  const { config } = useAppContext();
  const dispatch = useAppDispatch();
  const { reservationCart, loading, error } = useAppSelector(({ reservation }) => reservation);
  // Title, rows and costs all read `cart` rather than `reservationCart`, so they show the same
  // basket.
  const cart = useKeptBasket(reservationCart);
  // False for a missing list as well as for an empty one. It enables the button to the store step,
  // in line with that step's guard, which sends a customer without entries back here.
  const hasEntries = Boolean(cart.entries?.length);

  // What is reserved may change here, and with it the store that has it.
  useLayoutEffect(() => void dispatch(selectReservationShopAction(null)), [dispatch]);
  const load = useLoad(getReservationCartAction());
  // An empty array is an answer, a missing one is not: `entries` undefined during the first load
  // gives true, `[]` gives false. The retry button dispatches the action itself, outside `load`,
  // so the state's own `loading` has to count too. While this is true the title hides its zero and
  // the costs stay away.
  const isUnknown = !cart.entries && (load.state === "loading" || loading || Boolean(error));
  useFailureDialog(load.failure);
  useEndedSession(loading);

  // The promise of the dispatch is returned, as the type of `updateReservationEntry` demands. With
  // `dispatch` as sole dependency the callback keeps its identity between renders.
  const update = useCallback(
    (change: QuantityChange) => dispatch(updateReservationEntry(change)),
    [dispatch],
  );
  const remove = useCallback(
    (deletion: { entry: CartEntry }) => dispatch(deleteReservationEntry(deletion)),
    [dispatch],
  );

  return (
    <ReservationPage
      titleCode="reservation.reservationOverview.title"
      bodyScope="ReservationCart"
      bodyCode={cart.code}
      dataTrackingScope="ReservationCart"
      loading={loading}
    >
      <TitleWithQuantity cart={cart} hideZero={config.isVok || isUnknown} />
      <Message tagName="p" code="reservation.reservationOverview.tagline" />
      <ReservationList
        entries={cart.entries}
        updateReservationEntry={update}
        deleteReservationEntry={remove}
      />
      {isUnknown && error && (
        <LoadFailure className="empty-state" onRetry={() => dispatch(getReservationCartAction())} />
      )}
      <MoreProducts hasEntries={hasEntries} />
      {(hasEntries || !(config.isVok || isUnknown)) && (
        <>
          <Headline type="h2" code="reservation.reservationOverview.cartcostsTitle" />
          <CartCosts cart={cart} />
          <div className="basketpage__buttons">
            <Button
              className={clsx("btn btn--full btn--high", hasEntries ? "btn--action" : "btn--disabled")}
              text="reservation.selectStore"
              useATag={hasEntries}
              target="reservation/store"
              disabled={!hasEntries}
              dataTrackingScope={hasEntries ? "selectStore" : undefined}
            />
          </div>
        </>
      )}
      <ReservationInstructions />
    </ReservationPage>
  );
}

/**
 * Leads to the categories, as a button or as a plain link depending on `config.isVok`. The button
 * is outlined while there are no entries.
 */
function MoreProducts({ hasEntries }: { hasEntries: boolean }) {
  const { config } = useAppContext();
  // Only entries together with `isVok` give `reservation.overview.addmoreproducts`; the other
  // three combinations give `allproducts`. The button's tracking scope is derived from the same
  // code.
  const code = `reservation.overview.${hasEntries && config.isVok ? "addmoreproducts" : "allproducts"}`;
  return (
    <div className="basketpage__buttons">
      {config.isVok ? (
        <Button
          className={clsx("btn btn--full", !hasEntries && "btn--outlined-red")}
          text={code}
          target={categoriesPath(config)}
          dataTrackingScope={getScopeFromMessageCode(code)}
        />
      ) : (
        <Link className="reservation__more" to={categoriesPath(config)}>
          <Message code={code} />
        </Link>
      )}
    </div>
  );
}
