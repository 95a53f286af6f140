/**
 * Makes the action that clears one listing: "PRODUCTS" gives CLEAR_LISTINGSTATE_PRODUCTS.
 */
export const clearProductListing = (name: "PRODUCTS" | "SCHNAEPPCHEN") =>
  ({ type: `CLEAR_LISTINGSTATE_${name}` }) as const;
