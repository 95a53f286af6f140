import type { Product } from "./products";
import { type Colour, colours } from "./range/properties";

/** What can be chosen in the configurator. */
export interface Configuration {
  /** In centimetres. */
  width: number;
  colour: Colour;
}

export const widthsFor = ({ size }: Product) => [-20, 0, 20, 40].map((more) => size.width + more);

/** The id says it all, so nobody has to remember a configuration. */
export const configurationId = ({ width, colour }: Configuration) => `K${width}-${colour}`;

/** The product as it was put together; as it stands for an id that the configurator has not made. */
export function asConfigured(product: Product, id: string): Product {
  const [, width, colour] = id.match(/^K(\d+)-(\w+)$/) ?? [];
  return isColour(colour) ? { ...product, colour, size: { ...product.size, width: Number(width) } } : product;
}

export const isColour = (name = ""): name is Colour => Object.hasOwn(colours, name);
