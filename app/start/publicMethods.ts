import { showError } from "@app/actions/showError";
import type { ShopStore } from "@app/store/configureStore";
import { environment } from "@core/environment";
import type { EnhancedHistory } from "@core/history/types";
import { loadModule } from "@core/loadModule";

declare global {
  interface DornHooks {
    cart?: { addProductToCart(code: string, quantity?: number, configuredId?: string): Promise<void> };
  }
}

/** Offers the shop's operations to scripts in content pages. */
export function setPublicMethods(store: ShopStore, history: EnhancedHistory): void {
  if (environment().isSSR) return;
  globalThis.dorn ??= {};
  globalThis.dorn.cart = {
    ...globalThis.dorn.cart,
    async addProductToCart(code, quantity, configuredId) {
      try {
        // Content pages are read far more often than they sell: the cart comes when it is needed.
        const modules = await loadModule(() =>
          Promise.all([import("@app/actions/product/getProduct"), import("@app/actions/cart/addToCart")]),
        );
        if (!modules) return;
        const [{ getProduct }, { addToCart }] = modules;
        const product = (await store.dispatch(getProduct(code))).answer?.product;
        if (!product) return showError();
        await store.dispatch(addToCart({ product, quantity, configuredId }, "addtocart", true, history));
      } catch (failure) {
        // The script that has called tells the customer nothing.
        console.error(failure);
        showError();
      }
    },
  };
}
