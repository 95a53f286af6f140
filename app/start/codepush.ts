import { closeModal, openModal } from "@app/actions/modal";
import type { ShopStore } from "@app/store/configureStore";
import { loadInBackground } from "@core/loadModule";
import { createElement } from "react";

const CHECK_INTERVAL = 300_000;

/** Keeps the phone app's web content up to date over the air, where the app can do that. */
export function initCodePush(): void {
  if (!globalThis.codePush) return;
  checkCodePushUpdate();
  setInterval(checkCodePushUpdate, CHECK_INTERVAL);
}

export function checkCodePushUpdate(): void {
  const { codePush } = globalThis;
  codePush?.sync(syncStatus, { installMode: codePush.InstallMode.ON_NEXT_RESTART });
}

export function syncStatus(status: number): void {
  if (status === globalThis.codePush?.SyncStatus.UPDATE_INSTALLED) tryAppRestart();
}

/** Offers the restart with the next change of screen, but never during a checkout. */
export function tryAppRestart(): void {
  const stopListening = globalThis.vokCore.History?.listen(({ location }) => {
    const store = globalThis.reduxStore;
    if (!store || location.pathname.includes("checkout")) return;
    stopListening?.();
    void dispatchUpdateModal(store, () => {
      store.dispatch(closeModal());
      globalThis.codePush?.restartApplication();
    });
  });
}

/** The customer can only restart: the running content no longer fits the installed one. */
export async function dispatchUpdateModal(store: ShopStore, onApply: () => void): Promise<void> {
  const body = await loadInBackground(() => import("@app/components/modal/CodePushUpdate"));
  if (!body) return tryAppRestart();
  const { locale } = store.getState();
  store.dispatch(
    openModal({
      title: locale.getMessage("notification.codePushUpdate.title", "New update available"),
      content: createElement(body.CodePushUpdate, { onApply }),
      closable: false,
      maskClosable: false,
    }),
  );
}
