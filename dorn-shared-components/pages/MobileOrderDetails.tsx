/*
 * Shows a shop suborder with its products, its costs and, if there is one, a link to the bill. It
 * is loaded by the number in the route, and matching details from the store fill the page until
 * the answer is there. `SuborderMissing` appears when loading has ended and neither source has
 * given details.
 */
import { useLoad } from "@core/requests/useLoad";
import type { RouteProperties } from "@core/router/RouterContext";
import { getOrder } from "@shared/actions/orders";
import { CartCosts } from "@shared/components/orders/CostsSummary";
import { DocumentLink } from "@shared/components/orders/DocumentLink";
import { Fact } from "@shared/components/orders/Label";
import {
  numbersIn,
  SuborderHeader,
  SuborderHeadline,
  SuborderMissing,
  SuborderPage,
} from "@shared/components/orders/SuborderPage";
import Message from "@shared/components/text/Message";
import type { SharedState } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { useSelector } from "react-redux";
import { ProductList } from "./Orders/components/ProductList";

/** The page of one shop suborder. */
export default ClassNamePrefix(function MobileOrderDetails({ match }: Pick<RouteProperties, "match">) {
  const { code = "", parentordercode } = numbersIn(match);
  const { state, answer, failure } = useLoad(getOrder(code), code);
  // The store keeps the details that came last, which may be another suborder's.
  const held = useSelector(({ sharedOrders }: SharedState) => sharedOrders.subOrder);
  // The answer to this page's own request wins. Until then the held details are drawn if their
  // code matches: for suborder 12 a held 12 is shown at once, whereas a held 34 is ignored.
  const details = answer ?? (held.code === code ? held : undefined);
  // `||` also lets an empty `mhsNumber` fall back to the code from the route, which `??` would
  // not.
  const number = details?.mhsNumber || code;

  return (
    <SuborderPage number={number} loading={state === "loading"}>
      <SuborderHeader created={details?.created}>
        <Fact label="shared.orders.orderCodeTitle">{number}</Fact>
        <Fact label="shared.order.parentorder">{parentordercode}</Fact>
      </SuborderHeader>
      {details && (
        <>
          <SuborderHeadline code="shared.order.productlist.title" />
          {details.entries && <ProductList products={details.entries} />}
          <CartCosts cart={details} />
        </>
      )}
      {details?.invoiceUrl && (
        <div className="invoice icon -download" data-tracking-code="downloadbill">
          <DocumentLink href={details.invoiceUrl}>
            <Message code="shared.order.download.bill" />
          </DocumentLink>
        </div>
      )}
      {!details && state !== "loading" && <SuborderMissing failure={failure} />}
      <hr className="section-seperator _hidden-sm-up" />
    </SuborderPage>
  );
});
