import { currentVisit } from "./currentVisit";

/** Calls back when the customer leaves this page for another. */
export function whenLeft(callback: () => void): void {
  const visit = currentVisit();
  const stopListening = globalThis.vokCore?.History?.listen(() => {
    if (currentVisit() === visit) return;
    stopListening?.();
    callback();
  });
}
