import type { ListingProduct } from "@app/utils/productutils";

type LabelledProduct = Pick<ListingProduct, "eeClass" | "eeClassColor" | "eeLabel">;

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
