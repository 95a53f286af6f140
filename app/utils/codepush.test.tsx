/*
 * Plays through the notice of an installed update, from the report to the open modal. History,
 * store and codePush are put into globals beforehand, as initCodePush takes no arguments. The
 * modal has to wait while the customer is in the checkout.
 */
import { configureStore } from "@app/store/configureStore";
import type { EnhancedHistory } from "@core/history/types";
import { extendLocale } from "@core/locale/extendLocale";
import { createMemoryHistory } from "history";
import type { ReactElement } from "react";
import { renderToStaticMarkup } from "react-dom/server";
import { expect, it, vi } from "vitest";
import { initCodePush } from "./codepush";

it("offers the restart with the first screen outside the checkout", () => {
  const history = createMemoryHistory();
  globalThis.vokCore.History = history as unknown as EnhancedHistory;
  const store = configureStore({
    locale: extendLocale({ messages: { "mobile.notification.codePushUpdate.apply": "Neu starten" } }),
  });
  globalThis.reduxStore = store;
  const restartApplication = vi.fn();
  vi.useFakeTimers();
  vi.stubGlobal("codePush", {
    // Reports status 1, the stub's UPDATE_INSTALLED, within the call itself, so there is no
    // promise to wait for.
    sync: (onStatus: (status: number) => void) => onStatus(1),
    restartApplication,
    InstallMode: { ON_NEXT_RESTART: 1 },
    SyncStatus: { UPDATE_INSTALLED: 1 },
  });

  initCodePush();
  history.push("/checkout/address");
  expect(store.getState().modal.open).toBe(false);

  // The first path outside the checkout opens the modal, without any timer having been advanced.
  history.push("/cart");
  const { modal } = store.getState();
  expect(modal).toMatchObject({
    open: true,
    title: "New update available",
    closable: false,
    maskClosable: false,
  });
  expect(renderToStaticMarkup(modal.content as ReactElement)).toContain("Neu starten");
  vi.useRealTimers();
});
