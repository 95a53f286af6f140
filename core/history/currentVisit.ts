/** Compared after a wait, it tells whether the customer has gone to another page meanwhile. */
export const currentVisit = () => globalThis.vokCore?.History?.countVisits();
