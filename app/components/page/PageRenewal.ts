import { createContext } from "react";

/** Draws the page anew, whose screen then asks again for what it could not load. Without a page, the shop starts anew. */
export const PageRenewal = createContext(() => window.location.reload());
