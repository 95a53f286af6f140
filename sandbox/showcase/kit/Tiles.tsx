/*
 * Shows one product tile for each entry of a table of states. An entry names a sample product by
 * its code, may change some of the product's data, and may set further props of the tile. `Tiles`
 * looks the product up, lays the changes over it and passes the remaining settings on.
 */
import { ProductTile } from "@app/components/product/ProductTile";
import type { ComponentProps } from "react";
import { Specimen } from "../Specimen";
import { type SampleProduct, useSampleProducts } from "./sampleProducts";

/**
 * Extends the tile's own props, so an entry can set any of them and the compiler checks it. The
 * three fields added here are taken out before the rest is spread onto the tile.
 */
interface TileState extends ComponentProps<typeof ProductTile> {
  name: string;
  code: string;
  /**
   * Laid over the product, so what is named here wins. A key set to undefined counts too: `price:
   * undefined` removes the price, whereas leaving the key out keeps it.
   */
  changes?: Partial<SampleProduct>;
}

/**
 * Names are the React keys and must be unique; codes may repeat.
 */
const states: TileState[] = [
  { name: "reduced", code: "21010101" },
  { name: "one price", code: "21010102" },
  { name: "new, in words and numbers", code: "21010201", showArticleNumber: true, showProductSummary: true },
  { name: "offer with a note", code: "21010301" },
  { name: "best price", code: "21050101" },
  { name: "only in stores", code: "21060101", showAvailabilityInfo: true, showEnergyLabel: true },
  {
    name: "priced by area",
    code: "29010201",
    changes: { packageBasedQuantity: 4, priceRowUnitBasedQuantity: 10, totalPrice: 249 },
    showPriceCalculation: true,
  },
  { name: "bargain of a store", code: "90010101" },
  { name: "already sold", code: "90010103" },
  {
    name: "configured",
    code: "22010101",
    changes: {
      configuredProduct: true,
      configuredProductData: {
        name: "Esstisch Felsano nach Maß",
        productNumber: "K-4711",
        summary: "Platte: Eiche geölt<br>Gestell: Stahl, schwarz<br>Länge: 210 cm<br>Kante: gerundet",
        datasheets: [{ dataSheetUrl: "/medias/felsano.pdf", dataSheetCode: "felsano" }],
      },
    },
    showArticleNumber: true,
    showConfigurationSummary: true,
    disableLink: true,
  },
  {
    name: "without picture, price and rating",
    code: "23040101",
    changes: { image: undefined, price: undefined },
  },
  {
    name: "in a dialog",
    code: "28020101",
    className: "modal__tile",
    disableLink: true,
    showArticleNumber: true,
  },
];

export function Tiles() {
  const products = useSampleProducts();
  // The settings are spread last, so an entry could turn `showRatings` off again. If no product
  // has the code, spreading undefined adds nothing and the tile gets the changes alone, or an
  // empty object.
  return (
    <div className="showcase__tiles">
      {states.map(({ name, code, changes, ...settings }) => (
        <Specimen key={name} name={name}>
          <ProductTile
            product={{ ...products.find((product) => product.code === code), ...changes }}
            showRatings
            readonlyRatings
            {...settings}
          />
        </Specimen>
      ))}
    </div>
  );
}
