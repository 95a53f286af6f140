/*
 * Offers the tabs, the search field and the filters that narrow down the list of orders. None of
 * them keeps the selection itself: each writes its choice into the query of the address, from
 * which the selection is read again. Only the search field holds state of its own, namely the text
 * not yet submitted. Each choice also sets or clears `lastUsedAction`.
 */
import { useAppContext } from "@core/react/AppContext";
import { Link } from "@core/router/Link";
import { useLocation } from "@core/router/RouterContext";
import { Filter } from "@shared/components/orders/Filter";
import { Search } from "@shared/components/orders/Search";
import Message from "@shared/components/text/Message";
import { getOptions } from "@shared/utils/format";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { useState } from "react";
import { queryWith, type Selection, timespanChoices } from "../selection";

export const OrderTabs = ClassNamePrefix(function OrderTabs({
  displayOrders,
}: Pick<Selection, "displayOrders">) {
  const { search } = useLocation();
  // Any value other than "all" marks the open tab, so an unknown one in the address still leaves
  // exactly one tab active.
  const active = displayOrders === "all" ? "all" : "open";
  return (
    <div className="order-tabs">
      {["all", "open"].map((tab) => (
        <Link
          key={tab}
          to={queryWith(search, { orders: tab, lastUsedAction: `${tab}Tabs` })}
          className={clsx("order-tab", tab === active && "active")}
          aria-current={tab === active ? "page" : undefined}
          data-tracking-scope="displayedOrders"
          data-tracking-code={tab}
        >
          <Message code={`shared.onlineofflineorder.${tab}orders.headline`} />
        </Link>
      ))}
    </div>
  );
});

/** Marks the step to an emptied search: the page starts anew, and the customer wants to go on typing. */
const KEEPS_TYPING = "keepsTyping";

/** Holds what is typed, so that a key draws nothing but the field. */
export function OrderSearch({ searchTerm = "" }: Pick<Selection, "searchTerm">) {
  const { history } = useAppContext();
  const { state } = useLocation();
  const choose = useChoose();
  // The prop only gives the initial value. A later change of `searchTerm` does not reach the field
  // unless the component is mounted anew.
  const [typed, setTyped] = useState(searchTerm);

  const onSearchButtonClick = () => choose({ searchTerm: typed, lastUsedAction: "search" });

  // Clearing takes effect at once, without the search button, and marks the new history entry so
  // that the field can take the focus again.
  function onClearSearch() {
    setTyped("");
    choose({ searchTerm: "", lastUsedAction: "" }, KEEPS_TYPING);
  }

  // Deleting the last character counts as clearing and changes the address. Other input only
  // updates the field and scrolls to the top.
  function onSearchChange(text: string) {
    if (!text) return onClearSearch();
    setTyped(text);
    window.scrollTo(0, 0);
  }

  // The marker stays in the history entry, so its presence is not enough: going back to the entry
  // or reloading gives the action "POP", and the field then does not grab the focus.
  return (
    <Search
      value={typed}
      autoFocus={state === KEEPS_TYPING && history.action === "PUSH"}
      onChange={({ target }) => onSearchChange(target.value)}
      onClear={onClearSearch}
      onKeyUp={({ key }) => key === "Enter" && onSearchButtonClick()}
      onSearchButtonClick={onSearchButtonClick}
    />
  );
}

export function OrderFilter({ timespan, additionalFilter }: Selection) {
  const context = useAppContext();
  const choose = useChoose();
  const kinds = context.config.get("onlineofflineordersFilter.additionalFilterOptions");
  // The field name becomes the name in the query, so the names in the options below must match
  // those that `selectionOf` reads.
  const onFilterChange = (fieldName: string, value: string) =>
    choose({ [fieldName]: value, lastUsedAction: "filter" });
  // The reset link appears as soon as one filter is set, and clears both. Tab and search term
  // stay.
  return (
    <Filter
      options={[
        {
          fieldName: "timespan",
          placeholderCode: "shared.onlineofflineorder.period.headline",
          value: timespan,
          choices: timespanChoices(context),
        },
        {
          fieldName: "additionalFilter",
          placeholderCode: "shared.onlineofflineorder.filterby.headline",
          value: additionalFilter,
          choices: getOptions(context.locale, kinds),
        },
      ]}
      showResetFilter={!!(timespan || additionalFilter)}
      onChange={onFilterChange}
      onResetFilter={() => choose({ timespan: "", additionalFilter: "", lastUsedAction: "" })}
    />
  );
}

/** A control only writes the address; the page then starts anew and loads what it says. */
function useChoose() {
  const { history } = useAppContext();
  const { pathname, search } = useLocation();
  // Pushes rather than replaces, so the back button returns to the former selection.
  return (changes: Record<string, string>, state?: string) =>
    history.push(pathname + queryWith(search, changes), state);
}
