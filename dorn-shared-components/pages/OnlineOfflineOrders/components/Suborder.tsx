/*
 * Turns one suborder into a row with price, overall status and preview pictures, and puts its full
 * product list inside. Data comes down through the props; the addresses of the whole order are
 * narrowed here to those of the suborder and also yield the redirect data for the status lookup.
 * That lookup is created here once per suborder and passed down to the progress bars and
 * positions.
 */
import { environment } from "@core/environment";
import type { SubOrder } from "@core/order/OnlineOfflineOrder";
import { useAppContext } from "@core/react/AppContext";
import { OrderStatusProgressbar } from "@shared/components/orders/OrderStatusProgressbar";
import { type Preview, SuborderRow, suborderPath } from "@shared/components/orders/SuborderRow";
import { type AddressEntry, addressesOfSubOrder } from "@shared/utils/addressUtils";
import {
  getOrderStatusData,
  getOrderStatusHeader,
  getOrderStatusRedirect,
} from "@shared/utils/orderStatusUtils";
import { formatPrice } from "@shared/utils/priceFormatUtils";
import { getTotalPrice, isCashSale, isGreyed, pictureOf } from "../subOrders";
import { useOrderStatusLookup } from "../useOrderStatusLookup";
import { ProductList } from "./ProductList";

interface SuborderProps {
  subOrder: SubOrder;
  parentOrderCode?: string;
  orderAddresses: AddressEntry[];
  showDeliveryAddress: boolean;
}

/** The row of a suborder, with its status and a preview of its goods. */
export function Suborder({ subOrder, parentOrderCode, orderAddresses, showDeliveryAddress }: SuborderProps) {
  const { config } = useAppContext();
  const { getOrderStatus } = useOrderStatusLookup();
  const { number } = subOrder;
  // A suborder without a number is not drawn, as path and redirect both need it. The check has to
  // follow the hooks above, which must run on every render.
  if (!number) return null;

  // For a cash sale `status` is false, so the row gets no progress bar.
  return (
    <SuborderRow
      number={number}
      path={suborderPath(
        environment().isMobile ? "/account/orders" : "/orders/order",
        number,
        parentOrderCode,
      )}
      value={formatPrice(config, getTotalPrice(subOrder))}
      previews={previewsOf(subOrder)}
      status={
        !isCashSale(subOrder) && (
          <OrderStatusProgressbar
            statusBarData={getOrderStatusData("overview", subOrder.status)}
            headerData={getOrderStatusHeader("overview")}
          />
        )
      }
    >
      <ProductList
        subOrder={subOrder}
        addresses={addressesOfSubOrder(orderAddresses, subOrder.customerAddresses)}
        showDeliveryAddress={showDeliveryAddress}
        orderStatusRedirect={getOrderStatusRedirect(orderAddresses, number)}
        getOrderStatus={getOrderStatus}
      />
    </SuborderRow>
  );
}

/**
 * Flattens groups, positions and accessories into one list in display order. A group with one
 * position that has two accessories gives three previews, all grey if the group is a "return",
 * since greying depends on the group alone.
 */
function previewsOf({ positionGroups = [] }: SubOrder): Preview[] {
  return positionGroups.flatMap(({ type, positions = [] }) =>
    positions
      .flatMap((position) => [position, ...(position.supplies ?? [])])
      .map((position) => ({ picture: pictureOf(position), isGrey: isGreyed(type) })),
  );
}
