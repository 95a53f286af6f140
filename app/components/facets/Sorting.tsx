/*
 * Offers the orders of a listing as radio buttons and keeps the chosen one in local state until it
 * is applied. Applying writes the order into the query and sends it through `count` of
 * `usePendingListing`. The overview is given a shorter query of its own, with the search term and
 * the order.
 */
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import type { ScreenProps } from "@app/routing/RouteConfig";
import { toParams } from "@app/utils/listingutils";
import { useAppContext } from "@core/react/AppContext";
import { useState } from "react";
import { ChoicePage } from "./ChoicePage";
import { getSortingOptions, onlyTerm, withSorting } from "./filterAddress";
import { usePendingListing } from "./usePendingListing";

/** The choice of a listing's order. */
export function Sorting({ match, location: { search } }: ScreenProps) {
  const { config } = useAppContext();
  const { address, count } = usePendingListing();
  // The route gives the first selection. Without an order in it the state is empty, and no button
  // whose key is a real order is checked.
  const [sorting, changeSelectedSorting] = useState(match.params.sortingId ?? "");
  // Starts from the full query, so its other parameters go into the request along with the new
  // order.
  const fetchSortedProducts = () => count({ params: toParams(withSorting(address, search, sorting)) });

  // `onlyTerm` strips the overview's query before the order is added: "?s=a&x=1" with "priceAsc"
  // leads to "?s=a&selectedSortBy=priceAsc".
  return (
    <ChoicePage
      bodyScope="SortFacetSelection"
      onApply={fetchSortedProducts}
      overviewSearch={withSorting(address, onlyTerm(search), sorting)}
    >
      <div className="sorting" data-tracking-scope="FacetV2" data-tracking-code="sorting">
        <Headline type="h3" code="facets.sorting.title" />
        <div className="sorting__values">
          {getSortingOptions(config, address).map((key) => (
            <label
              key={key}
              className="sorting__values--item"
              data-tracking-scope={key === sorting ? "selected" : undefined}
            >
              <Message code={`facets.sorting.${key}`} className={key === sorting ? "selected" : undefined} />
              <input
                type="radio"
                id={key}
                name={key}
                value={key}
                checked={key === sorting}
                onChange={() => changeSelectedSorting(key)}
                data-tracking-scope="FacetValueV2"
                data-tracking-code={key}
              />
            </label>
          ))}
        </div>
      </div>
    </ChoicePage>
  );
}
