/** Compared after a wait, it tells whether the customer has gone to another page meanwhile. */
export const currentVisit = () => globalThis.vokCore?.History?.countVisits();

/** Calls back when the customer leaves this page for another. */
export function whenLeft(callback: () => void): void {
  const visit = currentVisit();
  const stopListening = globalThis.vokCore?.History?.listen(() => {
    if (currentVisit() === visit) return;
    stopListening?.();
    callback();
  });
}
