/*
 * Draws up to three lists of suggestions, each cut to a configured length until the customer asks
 * for the rest. SuggestSearch hands each part of its data to a SuggestionList, which picks
 * ProductRow for products and TextRow for the others. The typed term comes from the store, and
 * taking over a suggestion goes back there as the tapahead term, which SearchInputField then
 * writes into its field.
 */
import { setTapaheadTerm } from "@app/actions/search/searchState";
import { Button } from "@app/components/common/Button";
import { LinkComponent } from "@app/components/common/LinkComponent";
import Message from "@app/components/common/Message";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import { useNewRecord } from "@core/react/useNewRecord";
import type { Suggestion, SuggestSearchData } from "@core/search/types";
import clsx from "clsx";
import { useEffect, useRef, useState } from "react";

type ListName = keyof SuggestSearchData;

const headings: Record<ListName, string> = {
  keywords: "search.results.keywordtitle",
  categories: "search.results.categoriestitle",
  products: "search.results.productstitle",
};

/** Words, categories and products that fit the typed text. */
export function SuggestSearch({ data }: { data: SuggestSearchData }) {
  return (
    <div className="searchresults__lists">
      <SuggestionList name="keywords" entries={data.keywords} />
      <SuggestionList name="categories" entries={data.categories} />
      <SuggestionList name="products" entries={data.products} />
    </div>
  );
}

function SuggestionList({ name, entries }: { name: ListName; entries: Suggestion[] }) {
  const { config } = useAppContext();
  const searchTerm = useAppSelector(({ search }) => search.searchTerm);
  const [isWhole, setWhole] = useState(false);
  const list = useRef<HTMLUListElement>(null);
  // Without a configured count the limit is Infinity, so the list is not cut and has no button.
  const limit = config.get("suggestSearchResultCount") ?? Infinity;

  // A list opened in full belongs to one set of entries and one typed term; for new ones it starts
  // cut again.
  useNewRecord(entries, () => setWhole(false));
  useNewRecord(searchTerm, () => setWhole(false));
  // The button has gone with the focus; the keyboard goes on where the list does.
  useEffect(() => {
    // Children count from zero, so children[limit] is the first row that was hidden: with a limit
    // of 5 it is the sixth. preventScroll keeps the page where the customer was reading.
    if (isWhole) list.current?.children[limit]?.querySelector("a")?.focus({ preventScroll: true });
  }, [isWhole, limit]);

  // This return has to stay below the hooks, which React needs in the same order on every draw. An
  // empty list shows no heading either.
  if (entries.length === 0) return null;
  const isCut = !isWhole && entries.length > limit;
  const hasRules = config.isSndr || (config.isPllr && name !== "products");
  return (
    <div className="searchresults__block">
      <Message tagName="p" className="searchresults__heading" code={headings[name]} />
      <ul ref={list} className={clsx("searchresults__list", hasRules && "searchresults__list--ruled")}>
        {(isCut ? entries.slice(0, limit) : entries).map((entry) => (
          <li key={entry.id ?? entry.label}>
            {name === "products" ? <ProductRow {...entry} /> : <TextRow {...entry} name={name} />}
          </li>
        ))}
      </ul>
      {isCut && (
        <Button
          useATag={false}
          className={clsx("btn btn--full", !config.isVok && "btn--tertiary")}
          text="search.results.morebtntext"
          dataTrackingScope="button"
          dataTrackingCode={`more${name}`}
          onClick={() => setWhole(true)}
        />
      )}
    </div>
  );
}

/**
 * The highlighted label is drawn as markup, the plain one goes to the field and to tracking. A
 * count of 0 is still shown, as "(0)"; just a missing one is left out.
 */
function TextRow({ name, id, url, label, highlightedLabel, count }: Suggestion & { name: ListName }) {
  const { locale } = useAppContext();
  const dispatch = useAppDispatch();
  const isKeyword = name === "keywords";

  function onHandleTapahead() {
    // The id is that of the input in SearchInputField. Focusing it resets hasHadKey in the form
    // around it, so the release of an Enter pressed on this icon is stopped there and does not
    // count as a key in the field.
    document.getElementById("search")?.focus();
    dispatch(setTapaheadTerm(label));
  }

  return (
    <>
      <LinkComponent
        href={url}
        className="searchresults__text"
        dataTrackingScope={isKeyword ? "Keyword" : "Category"}
        dataTrackingCode={isKeyword ? label : id}
      >
        <Markup tagName="span" className="itemtitle" html={highlightedLabel} />{" "}
        {count !== undefined && <span className="itemcount">({count})</span>}
      </LinkComponent>
      <span
        className="icon searchresults__icon"
        {...pressable(onHandleTapahead, `${locale.getMessage("titlebar.button.apply")}: ${label}`)}
      />
    </>
  );
}

function ProductRow({ id, url, label, image, price }: Suggestion) {
  const { config } = useAppContext();
  return (
    <LinkComponent
      href={url}
      className="searchresults__product"
      dataTrackingScope="Product"
      dataTrackingCode={id}
    >
      {image && <img src={image} alt="" />}
      <div>
        <div className={clsx("searchresults__title", config.isPllr && "headline-3")}>{label}</div>
        <div className="product__artnr">
          <Message code="search.suggestSearch.articleNumber" /> {id}
        </div>
        <Markup html={price} />
      </div>
    </LinkComponent>
  );
}
