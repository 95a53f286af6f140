/*
 * Fills a page with a hundred product tiles by going through the sample products again and again.
 */
import { ProductTile } from "@app/components/product/ProductTile";
import { useSampleProducts } from "./sampleProducts";

/** As many products as a customer scrolls through in a long list. */
export default function ListPage() {
  const products = useSampleProducts();
  // Positions serve as keys because products repeat: with 30 samples, position 31 shows
  // `products[1]` again. Without samples the index is NaN and the tiles get an undefined product.
  const positions = Array.from({ length: 100 }, (_, position) => position);
  return (
    <>
      <h1>A hundred products</h1>
      <div className="showcase__tiles">
        {positions.map((position) => (
          <ProductTile
            key={position}
            product={products[position % products.length]}
            showRatings
            readonlyRatings
            showEnergyLabel
          />
        ))}
      </div>
    </>
  );
}
