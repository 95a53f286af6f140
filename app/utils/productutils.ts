import type { DeliveryOption } from "@core/basket/DeliveryOption";
import type { Config } from "@core/configuration/configuration";
import type { ProductData, ProductRecord, VariantGroup, VariantValue } from "@core/product/types";
import { getSeoUrl } from "@core/urls/address";
import { safeEncode } from "@core/urls/safeEncode";
import { formatPrice, formatString } from "./formatutils";

/** The control that chooses among the values of one variant group. */
export interface VariantSelector {
  inputType: "colorvariantselect" | "select";
  title: string;
  placeHolder: string;
  /** The code of the product that is shown. */
  value: string | null;
  options: VariantOption[];
}

export interface VariantOption extends Pick<VariantValue, "enabled" | "selected" | "groupName"> {
  text: string;
  overlayText: string;
  /** The code of the product that it leads to. */
  value: string;
  backgroundColor?: string;
}

/** Whether the product can go into the cart from here; by area it is sold only where the amount is worked out. */
export function showCartButton(
  config: Config,
  product: Partial<ProductRecord>,
  allowUnitBased = false,
): boolean {
  const { basketShown, replaceBasketWithPromotionMessage, productUnitDiffersToPriceUnit } = product;
  return (
    Boolean(basketShown) &&
    !replaceBasketWithPromotionMessage &&
    config.supports("checkout") &&
    (allowUnitBased || !productUnitDiffersToPriceUnit)
  );
}

export function relatedProductsAvailable(productData?: ProductData | null): boolean {
  const lists = [productData?.recommendedProducts, productData?.relatedProducts, productData?.serienProducts];
  return lists.some((list) => list?.length);
}

/** Where the product's screen lies; the screens about it lie below. */
export function productPath({ code, desktopUrl }: Pick<ProductRecord, "code" | "desktopUrl">): string {
  return getSeoUrl(desktopUrl) ?? `/p/${code}`;
}

export const zoomSubPath = (imageId: string) => `/image/${safeEncode(imageId)}/zoom`;

/** Whether one of the product's selectors leads to this code. */
export function isVariantOf({ variantBeanGroupContainer }: ProductData, code: string): boolean {
  const selectors = buildVariantData(variantBeanGroupContainer?.variantBeanGroupMap);
  return selectors.some(({ options }) => options.some(({ value }) => value === code));
}

/** A selector for each group that leaves a choice. */
export function buildVariantData(
  groups: Record<string, VariantGroup> = {},
  withColorSelectors = false,
): VariantSelector[] {
  return Object.values(groups)
    .map(({ title, groupName, valueToVariantValueMap }): VariantSelector => {
      const options = Object.values(valueToVariantValueMap ?? {}).map(toVariantOption);
      return {
        inputType: withColorSelectors && groupName === "color" ? "colorvariantselect" : "select",
        title,
        placeHolder: title,
        value: options.findLast(({ selected }) => selected)?.value ?? null,
        options,
      };
    })
    .filter(({ options }) => options.length > 1);
}

function toVariantOption(variant: VariantValue): VariantOption {
  const { value: text, productCode, enabled, selected, groupName } = variant;
  const backgroundColor = variant.colorMapping?.backgroundColor;
  return {
    text,
    overlayText: text,
    value: productCode,
    enabled,
    selected,
    groupName,
    ...(backgroundColor && { backgroundColor }),
  };
}

/** The back end only notes on a delivery that assembly can be booked; the customer chooses it as an option. */
export function createDeliveryAndAssemblyOption(
  config: Config,
  options: DeliveryOption[],
  costTemplate: string,
): DeliveryOption[] {
  const withAssembly = options.flatMap((option) => {
    const { code, assemblyAvailable, assemblyCost } = option;
    if (code !== "delivery" || !assemblyAvailable) return [];
    const assemblyCostText = assemblyCost
      ? formatString(costTemplate, formatPrice(config, assemblyCost))
      : "";
    return [{ ...option, code: assemblyAvailable, assemblyCostText }];
  });
  return [...options, ...withAssembly];
}
