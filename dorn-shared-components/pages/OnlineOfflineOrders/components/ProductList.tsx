import { environment } from "@core/environment";
import type { PositionGroup, SubOrder } from "@core/order/OnlineOfflineOrder";
import { useGradually } from "@core/react/useGradually";
import {
  OrderStatusProgressbar,
  type StatusLookupProps,
} from "@shared/components/orders/OrderStatusProgressbar";
import type { AddressEntry } from "@shared/utils/addressUtils";
import { getOrderStatusData, getOrderStatusHeader } from "@shared/utils/orderStatusUtils";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { isCashSale, isSelfservice, showOrderstatusOnProduct } from "../subOrders";
import { DetailsHeader } from "./DetailsHeader";
import { GroupHeadline } from "./GroupHeadline";
import { ProductEntry } from "./ProductEntry";
import "./ProductList.css";

interface ProductListProps extends StatusLookupProps {
  subOrder: SubOrder;
  addresses?: AddressEntry[];
  /** Shows the addresses in the desktop layout too. */
  showDeliveryAddress?: boolean;
}

/** The inside of a suborder: its papers and addresses, and its positions by what has happened to them. */
export const ProductList = ClassNamePrefix(function ProductList({
  subOrder,
  addresses,
  showDeliveryAddress,
  orderStatusRedirect,
  getOrderStatus,
}: ProductListProps) {
  const { isMobile } = environment();
  const groups = subOrder.positionGroups ?? [];
  const lookup = { orderStatusRedirect, getOrderStatus };
  const header = (
    <DetailsHeader subOrder={subOrder} addresses={isMobile || showDeliveryAddress ? addresses : []} />
  );

  return (
    <div className="position-groups">
      {!isMobile && header}
      {groups.map((group, place) => (
        <div
          // biome-ignore lint/suspicious/noArrayIndexKey: a group is its place in the suborder
          key={place}
          className={clsx(
            "product-details",
            isSelfservice(group) &&
              (groups.length === 1 ? "_flex -col selfservice" : !isMobile && "selfservice"),
          )}
        >
          <GroupHeadline group={group} isCashSale={isCashSale(subOrder)} />
          {!isCashSale(subOrder) && (
            <OrderStatusProgressbar
              statusBarData={getOrderStatusData(group.type, group.status, group.isSelfservice)}
              headerData={getOrderStatusHeader(group.type, orderStatusRedirect)}
              detailsBar
              {...lookup}
            />
          )}
          {isMobile && place === 0 && header}
          {isMobile && <hr className="section-seperator" />}
          <Positions group={group} {...lookup} />
        </div>
      ))}
    </div>
  );
});

const Positions = ClassNamePrefix(function Positions({
  group: { type, positions = [] },
  orderStatusRedirect,
  getOrderStatus,
}: StatusLookupProps & { group: PositionGroup }) {
  const showOrderstatus = showOrderstatusOnProduct(positions);
  // Only entries that name their status need it; all others are then drawn just once.
  const lookup = showOrderstatus ? { orderStatusRedirect, getOrderStatus } : undefined;
  return (
    <div className="positions">
      {useGradually(positions, 3).map((product, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a product may stand in a group twice
        <ProductEntry key={place} product={product} positionGroupType={type} lookup={lookup} />
      ))}
    </div>
  );
});
