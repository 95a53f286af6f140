/*
 * A tap first asks for the configurator's address, then opens it in a child browser on native
 * devices and through openLink elsewhere. Both ways back meet in onConfiguratorRedirect, which
 * reads the result from a query, tidies the address and passes a finished piece to the caller's
 * callback.
 */
import { showError } from "@app/actions/showError";
import { configuratorAddress, readConfiguratorResult, returnQueryOf } from "@app/utils/configuratorutils";
import { replaceUrl } from "@app/utils/historyutils";
import { openLink } from "@app/utils/linkutils";
import { openInNewWindow } from "@app/utils/urlutils";
import { environment } from "@core/environment";
import { currentVisit } from "@core/history/currentVisit";
import type { ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { useLatest } from "@core/react/useLatest";
import { useSubmit } from "@core/requests/hooks";
import { valueAt } from "@core/values/valueAt";
import { initConfigurator } from "@shared/actions/configurator";
import type { Location } from "history";
import { useEffect, useEffectEvent, useRef } from "react";

/** Hands a product to the configurator and takes the result back: from the in-app browser, or from the address. */
export function useConfigurator(
  product: ProductRecord | undefined,
  location: Location,
  onConfiguratorAddToCart: (product: ProductRecord, configuredId?: string) => void,
) {
  const { config, locale, history } = useAppContext();
  const preparation = useSubmit(initConfigurator);
  const latestProduct = useLatest(product);
  const showFailure = () =>
    showError("configurator.error.title", locale.getMessage("configurator.error.message"));

  async function onConfiguratorTap(configurable: ProductRecord) {
    const { state, answer } = await preparation.submit("mobile", configurable.code);
    if (state === "failed") showFailure();
    // The customer may have moved to another product during the request. The answer for the
    // earlier one is then dropped, though a failure is still shown.
    const isWanted = latestProduct.current?.code === configurable.code;
    if (answer && isWanted) await redirectToConfigurator(configurable, answer.url);
  }

  async function redirectToConfigurator(configurable: ProductRecord, address: string) {
    if (!environment().isNative) return openLink(configuratorAddress(config, address));

    // Noted before the child browser opens, so that a later return changes the address only if the
    // customer is still on the same visit.
    const visit = currentVisit();
    const childBrowser = await openInNewWindow(address, false, true);
    if (!childBrowser) return;
    childBrowser.addEventListener("loadstart", function onChildBrowserLoadStart({ url }) {
      const query = returnQueryOf(config, url);
      // Pages that are not the return give undefined, and the listener goes on waiting. An empty
      // query still counts as a return.
      if (query === undefined) return;
      childBrowser.removeEventListener("loadstart", onChildBrowserLoadStart);
      childBrowser.close();
      onConfiguratorRedirect(configurable, query, visit === currentVisit());
    });
  }

  function onConfiguratorRedirect(configured: ProductRecord, query: string, isShown = true) {
    const result = readConfiguratorResult(query);
    const isFinished = result.state === "finished";
    if (result.state === "failed") showFailure();
    // Without the state that has announced it, a reload does not take the return again. An addition clears the address.
    const { pathname, search } = history.location;
    if (isShown) replaceUrl(history, isFinished ? pathname + search : pathname, !isFinished);
    // Runs even when the address was left alone because the customer has moved on: the finished
    // piece is still added.
    if (isFinished) onConfiguratorAddToCart(configured, result.configuredId);
  }

  // The screen stays for the next product, but a return is only for the one whose address carries it.
  const takenReturn = useRef<string>(undefined);
  // An effect event reads the current location without making the effect depend on it. The noted
  // key keeps a renewed product object at the same address from adding the piece a second time.
  const takeReturn = useEffectEvent((configured: ProductRecord) => {
    const isReturn = valueAt(location.state, "configuratorRedirect");
    if (!isReturn || takenReturn.current === location.key) return;
    takenReturn.current = location.key;
    onConfiguratorRedirect(configured, location.search);
  });
  // A return has to wait for its product, so this runs when the product arrives or changes, not
  // when only the location does.
  useEffect(() => {
    if (product) takeReturn(product);
  }, [product]);

  return { onConfiguratorTap, isOpening: preparation.isRunning };
}
