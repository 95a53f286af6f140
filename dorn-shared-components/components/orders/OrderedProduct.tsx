/*
 * Lays out one product of an order and supplies smaller parts for its surroundings: value,
 * attribute line and downloads. Whether something is a link hangs on href: picture, name and
 * number go through LinkIfAny, which renders the bare content when there is no address. What
 * differs between the histories is passed in as children, beside the picture, or as below, under
 * the whole row.
 */
import type { OrderDocument } from "@core/order/OnlineOfflineOrder";
import { useAppContext } from "@core/react/AppContext";
import type { Media } from "@core/urls/media";
import { Image } from "@shared/components/image/Image";
import { Link } from "@shared/components/link/Link";
import { Headline } from "@shared/components/text/Headline";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { formatPrice } from "@shared/utils/priceFormatUtils";
import clsx from "clsx";
import type { ReactNode } from "react";
import { Datasheets } from "./Datasheets";
import { ProductLabel } from "./Label";
import "./OrderedProduct.css";

interface OrderedProductProps {
  /**
   * Shown on a line of its own, used for tracking, and taken as the label of the picture's link
   * where the picture has no alternative text. Empty or missing, its line is left out.
   */
  number?: string;
  /** Markup. */
  name?: string;
  nameSize: "headline4" | "headline5";
  /**
   * Without one the box for it is still rendered, but empty.
   */
  picture?: Media;
  isGrey?: boolean;
  /** The product's page, unless it may not be linked. */
  href?: string;
  /**
   * False takes the link from the name alone; picture and number keep theirs. Left out, it counts
   * as true.
   */
  isNameLinked?: boolean;
  /**
   * Belongs to the picture's link, so it has no effect without href.
   */
  pictureTrackingScope?: string;
  /** Beside the picture. */
  children?: ReactNode;
  /** Across the whole width. */
  below?: ReactNode;
}

/** A product in an order: picture, name and number, and whatever its history has to say of it. */
export const OrderedProduct = ClassNamePrefix(function OrderedProduct(product: OrderedProductProps) {
  const { config } = useAppContext();
  const { number = "", name, picture, href, isNameLinked = true } = product;
  // A missing or empty name is given no href, as its link would have no content to press or read
  // out.
  return (
    <div className="ordered-product" data-tracking-scope="Product" data-tracking-code={number}>
      <div className="product-row">
        <div className={clsx("product-picture", product.isGrey && "image-filter-grey")}>
          {picture && (
            <LinkIfAny
              href={href}
              trackingScope={product.pictureTrackingScope}
              ariaLabel={picture.altText || number}
            >
              <Image
                defaultImageSource={picture}
                defaultImageWidth={config.get("orderDetailDefaultImageWidth")}
                classNameImage="sc__image"
                classNameWrapper="sc__image-wrapper"
                loading="lazy"
              />
            </LinkIfAny>
          )}
        </div>
        <div className="product-information">
          <LinkIfAny href={name && isNameLinked ? href : undefined}>
            <Headline text={name} tagName="h4" size={product.nameSize} />
          </LinkIfAny>
          {number && (
            <div className="product-number">
              <Message code="shared.order.product.articlenumber" />{" "}
              <LinkIfAny href={href} className="link -arrow-right">
                {number}
              </LinkIfAny>
            </div>
          )}
          {product.children}
        </div>
      </div>
      {product.below}
    </div>
  );
});

/**
 * Takes the properties of Link, but with href optional. Without an address, or with an empty one,
 * the children come back bare: class name, tracking scope and label are dropped with the link, so
 * a style that the plain text needs must sit on an element around it.
 */
export function LinkIfAny({ href, ...link }: Partial<Parameters<typeof Link>[0]>) {
  return href ? <Link {...link} href={href} /> : link.children;
}

export const ProductValue = ClassNamePrefix(function ProductValue({ value }: { value?: number }) {
  const { config } = useAppContext();
  return <div className="product-value">{formatPrice(config, value)}</div>;
});

/** A line of a product's attributes. */
export function Attribute({ code, children }: { code: string; children?: ReactNode }) {
  // Its root is an li, so the caller has to provide the list around it.
  return (
    <li>
      <Message code={code} /> {children}
    </li>
  );
}

export const Downloads = ClassNamePrefix(function Downloads({
  documents = [],
}: {
  documents?: OrderDocument[];
}) {
  // Datasheets renders nothing for an empty list by itself, but the label above it would be left
  // standing alone.
  if (documents.length === 0) return null;
  return (
    <div className="product-downloads">
      <ProductLabel code="shared.order.downloads" className="_hidden-sm-down" />
      <Datasheets dataSheets={documents} withIconAfter />
    </div>
  );
});
