import type { RouteProduct } from "@app/components/productdetails/useRouteProduct";
import type { ProductRecord } from "@core/product/types";

export const canBeRated = (product?: ProductRecord) => product?.ratingData?.ratingEnabled === true;

/** The product has its ratings switched off, or did not come; its own screen deals with both. */
export const hasNoRatings = ({ loading, loaded }: RouteProduct) => !loading && !canBeRated(loaded?.product);

export const productPathOf = ({ code, loaded }: RouteProduct) => loaded?.product.mobileUrl ?? `/p/${code}`;
