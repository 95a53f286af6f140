/*
 * Sends a submitted term to the server and takes the customer where the answer points, with
 * suggestions or the empty-search offer shown below the field. The term comes up from
 * SearchInputField through onSearch, and the answer leads to a redirect address, to the product
 * list or nowhere. Suggestions take another way: Content reads them from the store itself, so they
 * need not pass through Search. Going to a target and clicking a link both end by dispatching
 * closeSearch.
 */
import { getNavigation } from "@app/actions/navigation";
import { getEmptySearchCarousels, submitSearch } from "@app/actions/search/searchRequests";
import { closeSearch } from "@app/actions/search/searchState";
import { Footer } from "@app/components/footer/Footer";
import { ScrollingContainer } from "@app/components/page/ScrollingContainer";
import { categoriesMappingSelector } from "@app/selectors/navigation";
import { isEmptySearchSelector, productListingLoadingSelector } from "@app/selectors/search";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { redirectTo } from "@app/utils/historyutils";
import { openLink, sanitize } from "@app/utils/linkutils";
import { isAbsoluteUrl, openInNewWindow } from "@app/utils/urlutils";
import { useAppContext } from "@core/react/AppContext";
import { useRequest } from "@core/requests/hooks";
import { useLoad } from "@core/requests/useLoad";
import { safeEncode } from "@core/urls/safeEncode";
import { isEmpty } from "@core/values/isEmpty";
import type { MouseEvent, SyntheticEvent } from "react";
import { EmptySearch } from "./EmptySearch";
import { InfoLinks } from "./InfoLinks";
import { SearchInputField } from "./SearchInputField";
import { SuggestSearch } from "./SuggestSearch";
import "./Search.css";

/** Where customers say what they are looking for. Nothing here reads the typed text, so typing does not draw it. */
export default function Search() {
  const { history } = useAppContext();
  const dispatch = useAppDispatch();
  const lacksCategories = useAppSelector((state) => isEmpty(categoriesMappingSelector(state)));
  // With categories in the store the argument is false and getNavigation is not called, so the
  // navigation is requested just when it is lacking.
  const navigationLoading = useLoad(lacksCategories && getNavigation()).state === "loading";
  useLoad(getEmptySearchCarousels());
  const submission = useRequest(submitSearch);
  const searchLoading = useAppSelector(productListingLoadingSelector);
  const isLoading = searchLoading || navigationLoading;

  async function search(term: string) {
    const { answer } = await submission.run(term);
    const { redirectURL, productCount } = answer?.productList ?? {};
    // An answer without an address and with no products, or no answer, leaves the search open with
    // the text in it.
    if (!redirectURL && !productCount) return;

    // A redirect address counts only for a typed term; an empty search goes to "p" even if the
    // answer carries one.
    const target = term && redirectURL ? sanitize(redirectURL) : resultPathOf(term);
    if (!isAbsoluteUrl(target)) redirectTo(history, target);
    else if ((await openInNewWindow(target)) === null) openLink(target);
    dispatch(closeSearch());
  }

  function handleOnClick({ target }: MouseEvent) {
    // A click may land on an image or a span inside a link, so the link is looked for upwards from
    // the target.
    if (target instanceof Element && target.closest(LEADING_LINK)) dispatch(closeSearch());
  }

  return (
    <ScrollingContainer loading={isLoading}>
      {/* biome-ignore lint/a11y/noStaticElementInteractions lint/a11y/useKeyWithClickEvents: it only hears its links */}
      <div className="search" onClick={handleOnClick} onInput={scrollToTop} onSubmit={scrollToTop}>
        <SearchInputField dataTrackingScope="global-search" onSearch={search} />
        {!isLoading && <Content />}
        <Footer />
      </div>
    </ScrollingContainer>
  );
}

/** The control that empties the field is a link without an address; a rewritten one keeps it in its handler. */
const LEADING_LINK = "a[href]:not([href='']), a[onclick]";

const resultPathOf = (term: string) => (term ? `p?s=${safeEncode(term)}` : "p");

/** The field stays in view however far the customer has scrolled; what it finds begins right below it. */
function scrollToTop({ currentTarget: { parentElement } }: SyntheticEvent) {
  // The handler sits on the search element, so that element's direct parent has to be the one that
  // scrolls.
  if (parentElement) parentElement.scrollTop = 0;
}

function Content() {
  const suggestions = useAppSelector(({ search }) => search.suggestSearchData);
  const isEmptySearch = useAppSelector(isEmptySearchSelector);
  if (!suggestions || isEmptySearch) return <EmptySearch />;
  return (
    <div className="searchresults" data-tracking-scope="suggest">
      <SuggestSearch data={suggestions} />
      <InfoLinks />
    </div>
  );
}
