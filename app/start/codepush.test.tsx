/*
 * Follows an installed update from the sync to the restart, with the real store, history and
 * modal. The update is reported at once, but the dialog waits for a change of screen that leads
 * outside the checkout.
 */
import { Modals } from "@app/components/modal/Modals";
import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { expect, it, vi } from "vitest";
import { initCodePush } from "./codepush";

it("offers the restart with the first screen outside the checkout", async () => {
  const { store, history } = showInShop(<Modals />, {
    messages: { "mobile.notification.codePushUpdate.apply": "Neu starten" },
  });
  globalThis.reduxStore = store;
  globalThis.vokCore.History = history;
  const restartApplication = vi.fn();
  // Keeps the repeated check from running on after the test.
  vi.stubGlobal("setInterval", vi.fn());
  vi.stubGlobal("codePush", {
    sync: (onStatus: (status: number) => void) => onStatus(1),
    restartApplication,
    InstallMode: { ON_NEXT_RESTART: 1 },
    SyncStatus: { UPDATE_INSTALLED: 1 },
  });

  initCodePush();
  update(() => history.push("/checkout/address"));
  // Gives a dialog that was wrongly requested the time to load and open.
  await vi.dynamicImportSettled();
  expect(store.getState().modal.open).toBe(false);

  update(() => history.push("/cart"));
  const restart = await vi.waitUntil(() => document.querySelector<HTMLElement>(".modal__buttons button"));
  expect(restart.textContent).toBe("Neu starten");
  // No message is given for the title, so the default text shows.
  expect(store.getState().modal).toMatchObject({ title: "New update available", closable: false });

  update(() => restart.click());
  expect(store.getState().modal.open).toBe(false);
  expect(restartApplication).toHaveBeenCalledOnce();
});
