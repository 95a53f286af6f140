import { outdate } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import type { AppThunk } from "@app/reducer/reducers";

const requestsOf = {
  PRODUCT: [actiontypes.REQUEST_PRODUCTLISTING, actiontypes.REQUEST_PRODUCTLISTING_SEARCH],
  SCHNAEPPCHEN: [actiontypes.REQUEST_PRODUCTLISTING_SCHNAEPPCHEN],
};

/** Copies a listing to the filter screens, or from "facets" back to the listing of that kind. */
export function syncProductAndFacetListing(
  from: "productlisting" | "schnaeppchenlisting" | "facets",
  kind: keyof typeof requestsOf = "PRODUCT",
): AppThunk {
  return (dispatch, getState) => {
    // What is still on its way belongs to the listing that the copy replaces.
    const overtaken = from === "facets" ? requestsOf[kind] : [actiontypes.REQUEST_PRODUCTLISTING_FACETS];
    for (const type of overtaken) dispatch(outdate(type));

    // A further page that is loading, or has failed, is nothing that the filter screens should wait for or show.
    const { rawData, listingData } = getState()[from];
    dispatch({
      type: `SYNC_${kind}_AND_FACET_LISTING`,
      data: { rawData, listingData, error: null, loading: false },
    });
  };
}
