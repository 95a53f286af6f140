/*
 * Turns a product and the shop's configuration into the accordion's entries. Each candidate is an
 * entry or the value of the condition that ruled it out, such as false or undefined, and the
 * filter then drops what is no object.
 */
import { productPath } from "@app/utils/productutils";
import type { Config } from "@core/configuration/configuration";
import type { ProductRecord } from "@core/product/types";
import type { AccordionEntry } from "./LinkListAccordion";

/** The sections of the product screen, and its links to the screens below it. */
export function setEntries(config: Config, product: ProductRecord): AccordionEntry[] {
  const { teaserText, description, attributes, ratingData } = product;
  // Hides the attributes and the ratings. A product with delivery true and stockDeliverable false
  // counts, even without tv5Article; without delivery none does.
  const isMadeToOrder = product.delivery && (product.tv5Article || !product.stockDeliverable);
  const section = (name: string, content: Partial<AccordionEntry>): AccordionEntry => ({
    ...entry(name),
    type: "nolink",
    ...content,
  });
  const link = (name: string) => ({ ...entry(name), href: `${productPath(product)}/${name}` });

  // The order here is the order of the result. Only the service link has no condition.
  return [
    description && section("description", { teaserText, description, showMore: !config.isSndr }),
    attributes && !isMadeToOrder && section("details", { attributes, showMore: config.isVok }),
    config.supports("ratings") && ratingData?.ratingEnabled && !isMadeToOrder && link("ratings"),
    config.supports("productAvailability") && product.showAvailabilityCheck && link("availability"),
    config.supports("checkout") && !config.isPllr && !config.isSndr && link("delivery"),
    link("service"),
  ].filter((kept) => typeof kept === "object");
}

const entry = (name: string) => ({
  name,
  code: `product.detail.${name}itemtext`,
  cls: `productoptionslist__item productoptionslist__item__${name}`,
});
