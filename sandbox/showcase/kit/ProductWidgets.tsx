/*
 * Shows the parts that surround a product: headers, cart buttons, a cart entry and a data sheet
 * link. Nothing is put into a real cart: the callbacks for adding end in `Presses`, which counts
 * them. The cart entry is made up here from a sample product and a quantity in local state, which
 * its title and its select field share.
 */
import { AddToCartButton } from "@app/components/product/AddToCartButton";
import { AmountSelectField } from "@app/components/product/AmountSelectField";
import { DatasheetLink } from "@app/components/product/DatasheetLink";
import { ProductDetailsHeader } from "@app/components/product/ProductDetailsHeader";
import { ProductImage } from "@app/components/product/ProductImage";
import { TitleWithQuantity } from "@app/components/product/TitleWithQuantity";
import { samples } from "@sandbox/data/samples";
import { useState } from "react";
import { Specimen } from "../Specimen";
import { Presses } from "./Presses";
import { useSampleProducts } from "./sampleProducts";

/** What stands around a product on its screens and in the cart. */
export function ProductWidgets() {
  const products = useSampleProducts();
  // Undefined if there are no samples. The cart's `entries` are then undefined too, and
  // `ProductImage` gets no picture.
  const [sofa] = products;
  // Looked up by code, not by position, so it doesn't depend on the order of the samples;
  // undefined if the code isn't among them.
  const loveseat = products.find(({ code }) => code === samples.new);
  // Choosing another amount updates the title as well. The select field reports a string, so "3"
  // is turned into the number 3 before it is stored. The second field has a fixed quantity of 7
  // with a maximum of 5, to show an amount above the limit.
  const [quantity, setQuantity] = useState(2);
  return (
    <div className="showcase__states">
      <Specimen name="header of a product's screens">
        <Presses>
          {(add) => (
            <ProductDetailsHeader title="product.detail.ratingsitemtext" product={sofa} addToCart={add} />
          )}
        </Presses>
      </Specimen>
      <Specimen name="header without cart">
        <ProductDetailsHeader
          title="product.detail.deliveryitemtext"
          product={loveseat}
          showAddToCart={false}
        />
      </Specimen>
      <Specimen name="into the cart">
        <Presses>
          {(add) => (
            <>
              <AddToCartButton onClick={add} />
              <AddToCartButton onClick={add} iconOnly />
              <AddToCartButton target="/cart" text="notification.product.button.cart" />
              <AddToCartButton onClick={add} disabled />
            </>
          )}
        </Presses>
      </Specimen>
      <Specimen name="entry of the cart">
        <TitleWithQuantity
          cart={{ entries: sofa && [{ product: sofa, quantity, totalPrice: 0 }] }}
          borderBottom
        />
        <div className="showcase__buttons">
          <ProductImage picture={sofa?.mainPicture} />
          <AmountSelectField
            entry={{ quantity }}
            maxAmount={5}
            onChange={({ target }) => setQuantity(Number(target.value))}
          />
          <AmountSelectField entry={{ quantity: 7 }} maxAmount={5} />
        </div>
      </Specimen>
      <Specimen name="data sheet">
        <DatasheetLink
          datasheet={{ dataSheetUrl: "/medias/talvo.pdf", dataSheetName: "Pflege und Material" }}
        />
      </Specimen>
    </div>
  );
}
