import type { ConfiguratorStart } from "@core/product/configurator";
import { findProduct } from "@sandbox/data/products";
import { providerAddress } from "@sandbox/host/addresses";
import { type Family, text } from "./endpoints";
import { Refusal } from "./failures";

/** Tells the outside configurator which product it is about, and to which shop it goes back. */
export const configurator: Family = ({ v3 }) => {
  v3.post<ConfiguratorStart>("/products/configuration/init", ({ body, origin }) => {
    const product = findProduct(text(body.productCode));
    if (!product?.configurable) throw new Refusal([{ message: notConfigurable }]);
    return { url: providerAddress(`/configurator/${new URL(origin).hostname}/${product.code}`) };
  });
};

const notConfigurable = {
  de: "Dieser Artikel lässt sich nicht konfigurieren.",
  en: "This article can't be configured.",
};
