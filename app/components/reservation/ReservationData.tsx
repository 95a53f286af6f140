/*
 * Renders the summary of the selected store, linked to its own page, followed by the customer's
 * address and phone number. Both come in as props, and if either is missing or empty nothing is
 * rendered at all.
 */
import { AddressLines } from "@app/components/account/addresses/AddressLines";
import { storePath } from "@app/components/cart/basketPaths";
import Message from "@app/components/common/Message";
import type { AddressRecord } from "@core/account/types";
import type { Subsidiary } from "@core/stores/Subsidiary";
import { isEmpty } from "@core/values/isEmpty";
import { ShopDetails } from "./ShopDetails";

interface ReservationDataProps {
  user?: AddressRecord;
  shop?: Partial<Subsidiary>;
}

/** Where a placed reservation waits, and for whom. */
export function ReservationData({ user, shop = {} }: ReservationDataProps) {
  // After this check `user` is defined, but `shop` is still a Partial: its name, address or code
  // may be missing, hence the `?.` and the `?? ""` in the JSX.
  if (!user || isEmpty(user) || isEmpty(shop)) return null;
  return (
    <div className="reservation reservationthanks">
      <Message
        tagName="div"
        className="summary-title"
        code="reservation.reservationData.selectedSubsidiary"
      />
      <ShopDetails
        name={shop.name}
        street={shop.address?.street}
        to={storePath(shop.code ?? "")}
        linkText="reservation.reservationData.infoLink"
      />
      <Message tagName="div" className="summary-title" code="reservation.personal.data" />
      <div className="summary-details">
        <AddressLines address={user} />
        <div>
          <Message code="reservation.reservationData.phone" />: {user.phone1}
        </div>
      </div>
    </div>
  );
}
