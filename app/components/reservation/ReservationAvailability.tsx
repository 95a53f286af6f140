/*
 * Shows which goods of the reservation the chosen store has and which it lacks, and leads on to
 * the address or back to the choice of a store. The request only reports its progress and failure
 * here; the store's details are read from useReservation. They split the cart's entries into two
 * groups, and these decide which buttons and hints appear.
 */
import { getReservationShopDetailsAction } from "@app/actions/reservation/reservationShops";
import { storePath } from "@app/components/cart/basketPaths";
import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import { useFailureDialog } from "@app/components/error/useFailureDialog";
import { TitleWithQuantity } from "@app/components/product/TitleWithQuantity";
import type { CartEntry } from "@core/basket/Basket";
import { useLoad } from "@core/requests/useLoad";
import clsx from "clsx";
import { partition } from "es-toolkit";
import { ReservationInstructions } from "./ReservationInstructions";
import { ReservationList } from "./ReservationList";
import { ReservationPage } from "./ReservationPage";
import { ShopDetails } from "./ShopDetails";
import { useReservation } from "./useReservation";

/** What the chosen store has of the reservation, and what it lacks. */
export function ReservationAvailability() {
  const { reservationCart, selectedShopCode, reservationShopDetails, loading } = useReservation();
  const { shopCode, shopName, shopAddressStreet, availableProductsInShop: inStock } = reservationShopDetails;
  // Without a chosen store there is nothing to ask for, and no action is passed.
  const details = useLoad(selectedShopCode ? getReservationShopDetailsAction(selectedShopCode) : undefined);
  // With entries A, B and C and a stock of A and C, the groups are A, C and B. Until the stock is
  // known both stay empty, so that nothing is called unavailable too early. A stock that is known
  // but empty puts everything into the second group, which also takes away the button to reserve.
  const [available, unavailable] = inStock
    ? partition(reservationCart.entries ?? [], ({ product }) => inStock.includes(product.code))
    : [[], []];

  useFailureDialog(details.failure);

  return (
    <ReservationPage
      titleCode="reservation.reservationAvailability.title"
      bodyScope="ReservationAvailability"
      dataTrackingScope="ReservationAvailability"
      loading={loading || details.state === "loading"}
    >
      <TitleWithQuantity cart={reservationCart} />
      <Message
        tagName="div"
        className="summary-title"
        code="reservation.reservationAvailability.selectedSubsidiary"
      />
      {shopCode && (
        <ShopDetails
          name={shopName}
          street={shopAddressStreet}
          to={`${storePath(shopCode)}?reservation=true`}
          linkText="reservation.reservationAvailability.infoLink"
        />
      )}
      <Group entries={available} code="reservation.availability.availableProducts" />
      <Group
        entries={unavailable}
        code="reservation.availability.notAvailableProducts"
        className="no-availability"
      />
      {available.length > 0 && unavailable.length > 0 && (
        <Message tagName="p" code="reservation.availability.notice" />
      )}
      <div className="basketpage__buttons">
        {available.length > 0 && (
          <Button
            className="btn btn--full btn--high btn--action"
            text="form.button.reserveNow"
            target="reservation/address"
            dataTrackingScope="reserveNow"
          />
        )}
        <Button
          className="btn btn--full btn--secondary"
          text="reservation.availability.selectStore"
          target="reservation/store"
          dataTrackingScope="selectStore"
        />
      </div>
      <ReservationInstructions />
    </ReservationPage>
  );
}

/**
 * Draws one group under its heading. An empty group gives nothing at all, so callers needn't
 * check, and no heading stands without goods.
 */
function Group({ entries, code, className }: { entries: CartEntry[]; code: string; className?: string }) {
  if (entries.length === 0) return null;
  return (
    <>
      <div className={clsx("reservation__marker", className)}>
        <Message code={code} />
      </div>
      <ReservationList entries={entries} />
    </>
  );
}
