import type { ProductBase } from "@core/product/types";

type LabelledProduct = Pick<ProductBase, "eeClass" | "eeClassColor" | "eeLabel">;

export function ProductEnergyEfficiencyLabel({ product }: { product: LabelledProduct }) {
  const { eeClass, eeClassColor, eeLabel } = product;
  if (!eeClass || !eeClassColor) return null;
  return (
    <div
      className="product__eelabel"
      style={{ backgroundColor: eeClassColor, borderColor: eeClassColor }}
      data-img={eeLabel?.hashCode}
    >
      {eeClass}
    </div>
  );
}
