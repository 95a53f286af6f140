/*
 * Draws one position of an order with its price, attributes, status, documents, rating link and
 * accessories. Position and accessory get their head (number, name, picture, greying, link target)
 * from one shared hook, so the two cannot drift apart there. Mobile and desktop show much the same
 * pieces in different places: on mobile, several move from beside the product to the area below
 * it. Whether a position names its own status hangs on `lookup`, which travels with the other
 * props down to the status line.
 */
import { environment } from "@core/environment";
import { Markup } from "@core/markup/Markup";
import { replaceImgTags } from "@core/markup/replaceImgTags";
import type { Position, PositionGroup } from "@core/order/OnlineOfflineOrder";
import { useAppContext } from "@core/react/AppContext";
import { Link } from "@shared/components/link/Link";
import { ProductLabel } from "@shared/components/orders/Label";
import {
  Attribute,
  Downloads,
  LinkIfAny,
  OrderedProduct,
  ProductValue,
} from "@shared/components/orders/OrderedProduct";
import type { StatusLookupProps } from "@shared/components/orders/OrderStatusProgressbar";
import { useCanBeRated } from "@shared/components/orders/ratingsFeature";
import Message from "@shared/components/text/Message";
import { getDeliveryFlag } from "@shared/utils/deliveryflagValues";
import { getDesktopOrderStatusRedirectLink, stepCode } from "@shared/utils/orderStatusUtils";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { memo, useState } from "react";
import { isGreyed, pictureOf } from "../subOrders";
import { RatingLink } from "./RatingLink";
import { ShowMoreButton } from "./ShowMoreButton";
import "./ProductEntry.css";

interface EntryProps {
  product: Position;
  /**
   * Greys the picture and, joined with the position's own status, picks the status text.
   * Accessories have no group of their own and are handed that of their position.
   */
  positionGroupType: PositionGroup["type"];
  /** Given where the entry is to name its own status. */
  lookup?: StatusLookupProps;
}

/** One position, with its accessories below it. */
export const ProductEntry = memo(
  ClassNamePrefix(function ProductEntry(entry: EntryProps) {
    // The props are also kept whole as `entry`, because the head hook and Attributes take the same
    // shape.
    const { product, positionGroupType, lookup } = entry;
    const { isMobile } = environment();
    // `href` is split off so that it can be withheld from a configured article, while the rest of
    // the head is passed on unchanged.
    const { href, ...head } = useHeadOf(entry);
    // The hook has to stay on the left of `&&`: it must run on every render, whereas the link is
    // only created when rating is possible.
    const rating = useCanBeRated(product.ratingData) && <RatingLink {...product} />;
    // Only a catalogue article gets this folding text. Attributes shows the description of other
    // types as a plain list item and leaves catalogue articles out, so no description appears
    // twice.
    const catalogDescription = product.type === "catalogarticle" && product.description && (
      <CatalogDescription description={product.description} />
    );

    // On mobile an open position gets a row of its own for the status, since the link in
    // StatusLine carries a class for the larger layout. The article that a position belongs to
    // stands above the price on desktop, but inside the attribute list on mobile. A service skips
    // Attributes altogether and so shows neither amount nor status line.
    return (
      <OrderedProduct
        {...head}
        href={product.type === "configuredarticle" ? undefined : href}
        below={
          <>
            {isMobile && lookup && product.positionDetailStatus === "open" && <OrderStatusRow {...lookup} />}
            {isMobile && rating}
            {isMobile && <Downloads documents={product.documents} />}
            <Supplies supplies={product.supplies} positionGroupType={positionGroupType} />
          </>
        }
      >
        {!isMobile && product.isPartOf && (
          <ul className="product-attributes">
            <BelongsTo {...product} />
          </ul>
        )}
        <ProductValue value={product.value?.value} />
        {!isMobile && rating}
        {!isMobile && catalogDescription}
        {product.type !== "service" && <Attributes {...entry} />}
        {isMobile && catalogDescription}
      </OrderedProduct>
    );
  }),
);

/** What a position and an accessory show alike. */
function useHeadOf({ product, positionGroupType }: EntryProps) {
  // This makes the function a hook, so callers must run it unconditionally, as both the entry and
  // the accessory do.
  const { config } = useAppContext();
  // A product that is not visible keeps its name and picture but gets no link target. `as const`
  // keeps `nameSize` as one of two literal values instead of widening it to any string.
  return {
    number: product.productNumber,
    name: product.name,
    nameSize: config.isVok ? "headline4" : "headline5",
    picture: pictureOf(product),
    isGrey: isGreyed(positionGroupType),
    href: product.visible ? product.productLink : undefined,
  } as const;
}

/**
 * Gets the complete entry rather than just the product, because StatusLine below also needs the
 * group type and the lookup.
 */
const Attributes = ClassNamePrefix(function Attributes(entry: EntryProps) {
  const { config } = useAppContext();
  const { product, lookup } = entry;
  const { isMobile } = environment();
  // The result serves as a message code. When it is falsy the list item is dropped, so a position
  // without a known flag shows no empty line.
  const delivery = getDeliveryFlag(product.deliveryFlag);
  // The status line needs both a lookup and a status on the position. Documents are drawn here on
  // desktop only; on mobile the entry puts them below the product, and the two conditions must
  // stay opposites to avoid a double list.
  return (
    <>
      <ul className="product-attributes">
        <Attribute code="shared.order.quantity">{product.amount}</Attribute>
        {isMobile && product.isPartOf && <BelongsTo {...product} />}
        {product.type !== "catalogarticle" && product.description && (
          <Markup tagName="li" html={replaceImgTags(config, product.description)} />
        )}
        {delivery && <Attribute code={delivery} />}
      </ul>
      {lookup && product.positionDetailStatus && <StatusLine {...entry} />}
      {!isMobile && <Downloads documents={product.documents} />}
    </>
  );
});

/**
 * Names the article that this position is part of. Callers check `isPartOf` first; the optional
 * chaining covers the type, where it may be missing.
 */
const BelongsTo = ClassNamePrefix(function BelongsTo({ isPartOf, referenceId }: Position) {
  // An empty name falls back to the reference number as well, because `||` is used and not `??`.
  // The name is rendered as markup, the title is the bare reference.
  return (
    <Attribute code="shared.onlineofflineorder.belongs.to.headline">
      <LinkIfAny href={isPartOf?.productLink} title={referenceId} className="link">
        <Markup tagName="span" html={isPartOf?.name || referenceId} />
      </LinkIfAny>
    </Attribute>
  );
});

/** By the type of the group and the status of the position; the other groups have no words for it. */
const statusTexts: Record<string, string | undefined> = {
  "order open": stepCode("ordered"),
  "order closed": stepCode("closed"),
  "return open": stepCode("return.registered"),
  "return closed": stepCode("return.executed"),
};

/**
 * Joins both values with one blank to form the key: type "return" and status "closed" give "return
 * closed" and so the step "return.executed". A pair that is not in the table, such as "complaint
 * open", gives undefined.
 */
const getOrderStatusMessages = (status: string | undefined, groupType: string) =>
  statusTexts[`${groupType} ${status}`];

/**
 * Attributes draws this only when a lookup and a status are there, so it does not check for them
 * again.
 */
const StatusLine = ClassNamePrefix(function StatusLine({ product, positionGroupType, lookup }: EntryProps) {
  const status = product.positionDetailStatus;
  // May be undefined for groups without words. The label and the span are still drawn then, just
  // with no text inside.
  const text = getOrderStatusMessages(status, positionGroupType);
  // Becomes false unless the position is open, and the link below is then left out. A closed
  // position therefore shows its status without a way to the progress page.
  const href = status === "open" && getDesktopOrderStatusRedirectLink(lookup?.orderStatusRedirect);
  return (
    <div className="position-status">
      <ProductLabel code="shared.order.orderstatus.title" />{" "}
      <span
        className={clsx(
          "positiondetailstatus",
          status === "open" && "-inprogress",
          status === "closed" && "-done",
        )}
      >
        {text && <Message code={text} />}
      </span>{" "}
      {href && (
        <Link
          href={href}
          code="shared.orderstatus.progressbar.button.show"
          className="link -arrow-right _hidden-sm-down"
        />
      )}
    </div>
  );
});

/**
 * The mobile counterpart of the link in StatusLine. It does not lead to an address but starts the
 * lookup, which fetches the status and then changes the page itself.
 */
const OrderStatusRow = ClassNamePrefix(function OrderStatusRow({
  orderStatusRedirect,
  getOrderStatus,
}: StatusLookupProps) {
  // `type="button"` keeps the click from submitting a form that might surround it. The redirect
  // data is passed at the time of the click as the argument of the lookup.
  return (
    <button
      type="button"
      className="action-row _hidden-sm-up"
      onClick={() => getOrderStatus(orderStatusRedirect)}
    >
      <Message code="shared.orderstatus.progressbar.button.show" />
    </button>
  );
});

/** A maker's long text, cut off until it is tapped. */
const CatalogDescription = ClassNamePrefix(function CatalogDescription({
  description,
}: {
  /**
   * May contain HTML; it goes through `replaceImgTags` before it is rendered as markup.
   */
  description: string;
}) {
  const { config } = useAppContext();
  // Each description keeps its own state and starts closed, so opening one leaves the others as
  // they are.
  const [isOpen, setOpen] = useState(false);
  // The whole block toggles, not just the button. ShowMoreButton gets no handler here: its click,
  // also when set off by the keyboard, bubbles up to this element, so stopping the event on the
  // way would leave the button without effect.
  return (
    // biome-ignore lint/a11y: the button inside serves the keyboard
    <div className={clsx("catalog-description", isOpen && "-open")} onClick={() => setOpen(!isOpen)}>
      <Markup
        className={clsx("catalog-text", !isOpen && "fadeout")}
        html={replaceImgTags(config, description)}
      />
      <ShowMoreButton isOpen={isOpen} />
    </div>
  );
});

/**
 * Lists the accessories of a position under a headline. The default covers positions that carry no
 * such list at all.
 */
const Supplies = ClassNamePrefix(function Supplies({
  supplies = [],
  positionGroupType,
}: Pick<Position, "supplies"> & Pick<EntryProps, "positionGroupType">) {
  // Without this, a position with no accessories would still show the headline.
  if (supplies.length === 0) return null;
  return (
    <div className={clsx("supplies", !environment().isMobile && "-indented")}>
      <div className="supplies-headline">
        <Message code="shared.onlineofflineorder.productaccessories.headline" />:
      </div>
      {supplies.map((product, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an accessory may be listed twice
        <Supply key={place} product={product} positionGroupType={positionGroupType} />
      ))}
    </div>
  );
});

/**
 * A reduced entry: it shows no status, documents, rating or further accessories, even if the
 * accessory has such data. The caller passes no `lookup`.
 */
const Supply = ClassNamePrefix(function Supply(entry: EntryProps) {
  const { type, value, amount } = entry.product;
  // A configured article keeps the link target from the head here and only has its name unlinked,
  // unlike in ProductEntry, which drops the target. The `!!` hides a price of 0 and also keeps
  // React from printing a bare "0".
  return (
    <OrderedProduct {...useHeadOf(entry)} isNameLinked={type !== "configuredarticle"}>
      {!!value?.value && <ProductValue value={value.value} />}
      <ul className="product-attributes">
        <Attribute code="shared.order.quantity">{amount}</Attribute>
      </ul>
    </OrderedProduct>
  );
});
