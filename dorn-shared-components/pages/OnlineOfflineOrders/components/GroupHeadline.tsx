/*
 * Chooses what stands over a group of positions. Self-service orders get a box with the store's
 * details, and groups of another type outside self-service get a headline named after that type.
 * The rest get nothing, and both kinds of headline share their size and tag.
 */
import { environment } from "@core/environment";
import type { PositionGroup } from "@core/order/OnlineOfflineOrder";
import { Link } from "@shared/components/link/Link";
import { Headline } from "@shared/components/text/Headline";
import { Text } from "@shared/components/text/Text";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { isSelfservice } from "../subOrders";

/** Names a return, complaint or cancellation, or the store in which an order waits. */
export function GroupHeadline({ group, isCashSale }: { group: PositionGroup; isCashSale: boolean }) {
  const isOrder = group.type === "order";
  // Ends the matter for self-service groups: a self-service `return` has no headline, and neither
  // has an order that is a cash sale. A `return` outside self-service goes on to the key
  // `shared.onlineofflineorder.return.product.headline`.
  if (isSelfservice(group)) return isOrder && !isCashSale && <StoreBox {...group} />;
  return (
    !isOrder && (
      <Headline {...headlineStyle()} code={`shared.onlineofflineorder.${group.type}.product.headline`} />
    )
  );
}

/**
 * Each detail is left out when it is empty. Without a store name the headline switches to the key
 * that ends in `.noStore`, and the link to the stores appears together with the payment
 * information.
 */
const StoreBox = ClassNamePrefix(function StoreBox({
  storeName,
  storeAddress,
  storeOpeningHours,
  paymentInformation,
}: PositionGroup) {
  return (
    <div className="store-box">
      <Headline
        {...headlineStyle()}
        code={`shared.onlineofflineorder.selfservice.headline${storeName ? "" : ".noStore"}`}
        messageParams={[storeName]}
      />
      {storeAddress && <Text tagName="p">{storeAddress}</Text>}
      {storeOpeningHours && (
        <Text
          tagName="p"
          code="shared.onlineofflineorder.storeopeninghours.text"
          messageParams={[{ markup: storeOpeningHours }]}
        />
      )}
      {paymentInformation && (
        <>
          <Text tagName="div" className="_bold">
            {paymentInformation}
          </Text>
          <Text tagName="p" code="shared.onlineofflineorder.paymentinfo.text" />
          <Link
            href="/subsidiaries"
            code="shared.onlineofflineorder.findnextshop.button.text"
            className="button -outlined"
          />
        </>
      )}
      <hr className="section-seperator _hidden-sm-up" />
    </div>
  );
});

/**
 * Without `as const` both values would widen to `string` and no longer be known as particular tags
 * and sizes.
 */
function headlineStyle() {
  const { isMobile } = environment();
  return { tagName: isMobile ? "h2" : "h4", size: isMobile ? "headline2" : "headline4" } as const;
}
