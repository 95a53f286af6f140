/*
 * Draws the energy class of a product as a coloured badge that can be pressed when a handler and a
 * label picture are both there.
 */
import type { ProductBase } from "@core/product/types";
import { pressable } from "@core/react/pressable";
import type { MouseEventHandler } from "react";

type LabelledProduct = Pick<ProductBase, "eeClass" | "eeClassColor" | "eeLabel">;

interface ProductEnergyEfficiencyLabelProps {
  product: LabelledProduct;
  /** Makes the badge a button, where the product has a picture of its whole label. */
  onLabelTap?: MouseEventHandler<HTMLDivElement>;
}

export function ProductEnergyEfficiencyLabel({ product, onLabelTap }: ProductEnergyEfficiencyLabelProps) {
  const { eeClass, eeClassColor, eeLabel } = product;
  if (!eeClass || !eeClassColor) return null;
  // The hash code of the picture travels in data-img, where a handler can read it from
  // currentTarget.dataset.img.
  return (
    <div
      className="product__eelabel"
      style={{ backgroundColor: eeClassColor, borderColor: eeClassColor }}
      data-img={eeLabel?.hashCode}
      {...(onLabelTap && eeLabel?.hashCode ? pressable(onLabelTap) : undefined)}
    >
      {eeClass}
    </div>
  );
}
