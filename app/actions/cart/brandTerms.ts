/*
 * Decides whether a product needs brand terms before it may go into the cart, and shows those
 * terms in a modal. The acceptance reaches the caller only through the callback given to that
 * modal.
 */
import { openModalOnPage } from "@app/actions/openModalOnPage";
import type { AppThunk } from "@app/reducer/reducers";
import type { Config } from "@core/configuration/configuration";
import { loadModule } from "@core/loadModule";
import type { ProductRecord } from "@core/product/types";
import { createElement } from "react";

/**
 * Takes both the product's flag and the feature; a missing flag counts as false.
 */
export function hasBrandTerms(config: Config, { brandVideoShown }: ProductRecord): boolean {
  return Boolean(brandVideoShown) && config.supports("dudezIvozu");
}

/** Opens the terms. Closing them in any other way than by accepting does nothing. */
export function askForBrandTerms(onAccept: () => void): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const body = await loadModule(() => import("@app/components/cart/ProductDudezIvozu"));
    // Without the module no modal opens and onAccept is not called, yet the promise still
    // resolves.
    if (!body) return;
    const { config, locale } = getState();
    dispatch(
      openModalOnPage({
        title: locale.getMessage("dudezIvozu.title"),
        content: createElement(body.ProductDudezIvozu),
        callback: onAccept,
        dataTracking: {
          scope: "ProductDudezIvozu",
          code: config.get(body.CONFIG_DUDEZ_IVOZU_PAGE_CODE) ?? "",
        },
      }),
    );
  };
}
