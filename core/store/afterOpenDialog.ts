/**
 * For what must not take the place of a dialog that is being read: calls back when it has been closed. By then the
 * next one may be open.
 */
export function afterOpenDialog(dialog: "modal" | "sharedModal", next: () => void): void {
  const store = globalThis.reduxStore;
  const stopWaiting = store?.subscribe(() => {
    if (store.getState()[dialog].open) return;
    stopWaiting?.();
    // Whoever has closed the dialog may open the next one at once.
    queueMicrotask(next);
  });
}
