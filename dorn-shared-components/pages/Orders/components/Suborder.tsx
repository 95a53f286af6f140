/*
 * Draws one suborder of the shop's order history as a row that can be unfolded. The row and its
 * contents come from the `subOrder` prop alone; unfolding dispatches `getOrder`, and nothing here
 * keeps its result, so fuller entries and costs appear once the prop itself brings them.
 */
import type { ShopSubOrder } from "@core/order/ShopOrder";
import { getOrder } from "@shared/actions/orders";
import { CartCosts } from "@shared/components/orders/CostsSummary";
import { DocumentLink } from "@shared/components/orders/DocumentLink";
import { SuborderRow, suborderPath } from "@shared/components/orders/SuborderRow";
import Message from "@shared/components/text/Message";
import type { SharedDispatch } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { useDispatch } from "react-redux";
import { ProductList } from "./ProductList";

/** The row of a shop suborder. Unfolded, it shows what the list knew until its details have come. */
export const Suborder = ClassNamePrefix(function Suborder({ subOrder }: { subOrder: ShopSubOrder }) {
  const dispatch = useDispatch<SharedDispatch>();
  // Without entries both the previews and the product list get an empty array, so `map` below
  // can't fail.
  const { code, invoiceUrl, entries = [] } = subOrder;
  // The code builds the path and names the order to load, so no row is drawn without it. The
  // return stands below the hook because React needs the same hooks on each render.
  if (!code) return null;

  return (
    <SuborderRow
      number={code}
      path={suborderPath("/account/orders", code, subOrder.parentOrderCode)}
      value={subOrder.totalPrice?.formattedValue}
      previews={entries.map(({ product }) => ({ picture: product?.picture }))}
      link={
        invoiceUrl && (
          <DocumentLink href={invoiceUrl} data-tracking-scope="Invoice">
            <Message code="shared.order.download.bill" />
          </DocumentLink>
        )
      }
      costs={<CartCosts cart={subOrder} className="_m-s0_5-t" />}
      onUnfold={() => dispatch(getOrder(code))}
    >
      <ProductList products={entries} />
    </SuborderRow>
  );
});
