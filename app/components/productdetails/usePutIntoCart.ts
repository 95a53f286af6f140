import { addToCart, type CartAddition } from "@app/actions/cart/addToCart";
import { isRefusal } from "@app/api/createApiForEndpoint";
import { useAppDispatch } from "@app/store/hooks";
import { readConfiguratorResult } from "@app/utils/configuratorutils";
import { replaceUrl } from "@app/utils/historyutils";
import type { EnhancedHistory } from "@core/history/types";
import { useAppContext } from "@core/react/AppContext";
import type { Outcome } from "@core/requests/outcome";
import { storage } from "@core/storage/storage";

/** Adds a product; where one was configured that has not reached the cart, then that one. */
export function usePutIntoCart() {
  const { history } = useAppContext();
  const dispatch = useAppDispatch();

  return (addition: CartAddition) => {
    const configuredId = addition.configuredId ?? unfinishedConfiguration(history, addition.product.code);
    function onEnded({ state, failure }: Outcome) {
      const isSettled = state === "done" || (failure && isRefusal(failure));
      if (configuredId && isSettled) settle(history, configuredId);
    }
    void dispatch(addToCart({ ...addition, configuredId }, "addtocart", true, history, onEnded));
  };
}

/**
 * What was configured for a product and has not reached the cart. The address of its page names it until then, so that
 * whoever tries again, also after a reload or on a screen below that page, does not get the plain piece.
 */
export function unfinishedConfiguration(history: EnhancedHistory, productCode: string): string | undefined {
  for (const path of [history.getCurrentPath(), history.getPreviousPath()]) {
    const [page, query = ""] = path?.split("?") ?? [];
    const id = page?.split(/[/-]/).at(-1) === productCode ? configuredIdIn(query) : undefined;
    if (id && !settledIds().includes(id)) return id;
  }
  return undefined;
}

/** Has the address name what the configurator has come back with. */
export function nameConfiguration(history: EnhancedHistory, query: string) {
  const id = configuredIdIn(query);
  storage.session().set(
    SETTLED,
    settledIds().filter((settled) => settled !== id),
  );
  replaceUrl(history, history.location.pathname + query);
}

/** It lies in the cart, or was refused. Addresses of earlier pages may still name it. */
function settle(history: EnhancedHistory, id: string) {
  storage.session().set(SETTLED, [...settledIds(), id]);
  if (configuredIdIn(history.location.search) === id) replaceUrl(history, history.location.pathname);
}

const SETTLED = "settledConfigurations";
const settledIds = () => storage.session().get<string[]>(SETTLED) ?? [];

function configuredIdIn(query: string): string | undefined {
  const result = readConfiguratorResult(query);
  return result.state === "finished" ? result.configuredId : undefined;
}
