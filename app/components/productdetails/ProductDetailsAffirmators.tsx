/*
 * Lists a product's affirmators in one box, with each code serving as key, class ending and
 * tracking code.
 */
import type { ProductRecord } from "@core/product/types";
import "./ProductDetailsAffirmators.css";

/** What the shop promises with the product. */
export function ProductDetailsAffirmators({ product }: { product?: ProductRecord }) {
  // Nothing is drawn without a product, but one without affirmators still gets the box with an
  // empty list.
  if (!product) return null;
  return (
    <div className="contentbox customerinfos" data-tracking-scope="customerInfos">
      <ul className="customerinfos__inner">
        {product.affirmators?.map(({ code, name }) => (
          <li
            key={code}
            className={`customerinfos__item customerinfos__${code}`}
            data-tracking-scope="customerInfo"
            data-tracking-code={code}
          >
            {name}
          </li>
        ))}
      </ul>
    </div>
  );
}
