import { showError } from "@app/actions/showError";
import { configuratorAddress, readConfiguratorResult, returnQueryOf } from "@app/utils/configuratorutils";
import { replaceUrl } from "@app/utils/historyutils";
import { openLink } from "@app/utils/linkutils";
import { openInNewWindow } from "@app/utils/urlutils";
import { environment } from "@core/environment";
import type { ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { useSubmit } from "@core/requests/hooks";
import { valueAt } from "@core/values/valueAt";
import { initConfigurator } from "@shared/actions/configurator";
import type { Location } from "history";
import { useEffect, useEffectEvent, useRef } from "react";

/** Hands a product to the configurator and takes the result back: from the in-app browser, or from the address. */
export function useConfigurator(
  product: ProductRecord | undefined,
  location: Location,
  onConfigured: (product: ProductRecord, configuredId?: string) => void,
) {
  const { config, locale, history } = useAppContext();
  const preparation = useSubmit(initConfigurator);
  const showFailure = () =>
    showError("configurator.error.title", locale.getMessage("configurator.error.message"));

  async function open(configurable: ProductRecord) {
    const { state, answer } = await preparation.submit("mobile", configurable.code);
    if (state === "failed") showFailure();
    if (!answer) return;
    if (!environment().isNative) return openLink(configuratorAddress(config, answer.url));

    const browser = await openInNewWindow(answer.url, false, true);
    if (!browser) return;
    browser.addEventListener("loadstart", function onLoadStart({ url }) {
      const query = returnQueryOf(config, url);
      if (query === undefined) return;
      browser.removeEventListener("loadstart", onLoadStart);
      browser.close();
      takeResult(configurable, query);
    });
  }

  function takeResult(configured: ProductRecord, query: string) {
    const result = readConfiguratorResult(query);
    if (result.state === "finished") return onConfigured(configured, result.configuredId);
    if (result.state === "failed") showFailure();
    replaceUrl(history, history.location.pathname, true);
  }

  // Kept from the start: the address loses its state when it becomes the product's own.
  const returnQuery = useRef(valueAt(location.state, "configuratorRedirect") ? location.search : undefined);
  const takeReturn = useEffectEvent((configured: ProductRecord) => {
    const query = returnQuery.current;
    returnQuery.current = undefined;
    if (query !== undefined) takeResult(configured, query);
  });
  useEffect(() => {
    if (product) takeReturn(product);
  }, [product]);

  return { open, isOpening: preparation.isRunning };
}
