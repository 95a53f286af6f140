/*
 * Draws the rows of the filter overview: one for the sort order and one per facet, each with its
 * current value. The rows keep no state; presses and changes go to the handlers passed in. Brand
 * flags decide how the order is chosen and how an empty value or a range reads.
 */
import Message from "@app/components/common/Message";
import { isNumber } from "@app/utils/commonutils";
import { PRICE_FACET } from "@app/utils/facetutils";
import { formatPrice, formatString } from "@app/utils/formatutils";
import type { Config } from "@core/configuration/configuration";
import type { Facet, RangeFacet } from "@core/listing/facets";
import type { Locale } from "@core/locale/locale";
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import clsx from "clsx";

/**
 * `onOpen` serves the brand with a screen of its own for the order, `onChange` the others with the
 * list.
 */
interface SortRowProps {
  sortings: string[];
  sorting: string;
  onOpen: () => void;
  onChange: (key: string) => void;
}

/** One brand has a screen for the order; the others choose it from a list in the row. */
export function SortRow({ sortings, sorting, onOpen, onChange }: SortRowProps) {
  const { config, locale } = useAppContext();
  if (sortings.length === 0) return null;
  const nameOf = (key: string) => locale.getMessage(`facets.sorting.${key}`);
  // Goes on whichever element shows the current order, the plain text or the select.
  const tracking = { "data-tracking-scope": "FacetValueV2", "data-tracking-code": sorting };
  // The row can be pressed just for the brand with the extra screen; elsewhere the spread of
  // `false` adds nothing and the select inside does the work.
  return (
    <div
      className="contentbox filter-item--sort"
      data-tracking-scope="FacetV2"
      data-tracking-code="sorting"
      {...(config.isVok && pressable(onOpen))}
    >
      <Message code="facets.sorting" className="selected filter-item__label" />
      {config.isVok ? (
        <div className="facetvalue" {...tracking}>
          {nameOf(sorting)}
        </div>
      ) : (
        <div className="facetvalue">
          <select
            id="sorting"
            aria-label={locale.getMessage("facets.sorting")}
            value={sorting}
            onChange={({ target }) => onChange(target.value)}
            {...tracking}
          >
            {sortings.map((key) => (
              <option key={key} value={key}>
                {nameOf(key)}
              </option>
            ))}
          </select>
        </div>
      )}
      <div className="arrow" />
    </div>
  );
}

/**
 * A list can always be opened. A slider needs both bounds first, since there is no range to set
 * without them; its row is still shown but does not react.
 */
export function FacetRow({ facet, onOpen }: { facet: Facet; onOpen: () => void }) {
  const { config, locale } = useAppContext();
  const isList = facet.type !== "slider";

  return (
    <div
      className="contentbox filter-item--facet"
      data-tracking-scope="FacetV2"
      data-tracking-code={facet.id}
      {...((isList || hasBounds(facet)) && pressable(onOpen))}
    >
      <span className={clsx("filter-item__label", facet.selected && "selected")}>{facet.title}</span>
      <div
        className="facetvalue"
        data-tracking-scope="FacetValueV2"
        data-tracking-code={isList ? facet.selectedValuesId : undefined}
      >
        {getFacetValue(config, locale, facet)}
      </div>
      <div className="arrow" />
    </div>
  );
}

function getFacetValue(config: Config, locale: Locale, facet: Facet): string {
  const chosen = facet.type === "slider" ? rangeText(config, locale, facet) : facet.selectedValues;
  // An empty text counts as nothing chosen: one brand leaves the place blank, the others show a
  // placeholder.
  return chosen || (config.isVok ? "" : locale.getMessage("facet.placeholder"));
}

const hasBounds = ({ selectedValue: { min, max } }: RangeFacet) => isNumber(min) && isNumber(max);

function rangeText(config: Config, locale: Locale, facet: RangeFacet): string {
  // The empty result makes `getFacetValue` fall back to its text for no choice.
  if (!hasBounds(facet)) return "";
  const { id, unit = "", selectedValue } = facet;
  // Bounds 10 and 50 with unit `cm` become `10 cm` and `50 cm`. One brand joins them to `10 cm -
  // 50 cm` and has prices formatted as such; the others put the two into a translated sentence.
  const bounds = [selectedValue.min, selectedValue.max].map((bound) =>
    config.isVok && id === PRICE_FACET ? formatPrice(config, bound, false, true) : `${bound} ${unit}`,
  );
  if (config.isVok) return bounds.join(" - ");
  return formatString(locale.getMessage("facet.select.displayfield.text"), ...bounds);
}
