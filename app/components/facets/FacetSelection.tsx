/*
 * Lets the customer tick values of one filter, several or a single one depending on `kind`. The
 * ticks start from the filter's applied value and live in local state, so ticking sends nothing.
 * Applying hands them to `count` as a new facet address, and `ChoicePage` then leads back to the
 * overview. Resetting clears the ticks and counts at once, while the screen stays.
 */
import { SharedRatingStars } from "@app/components/shared/SharedRatingStars";
import type { ScreenProps } from "@app/routing/RouteConfig";
import { generateFacetUrl, getBrowserUrlFacet } from "@app/utils/facetUrls";
import { getCurrentFacet, listSegment, RATING_FACET } from "@app/utils/facetutils";
import type { FacetValue } from "@core/listing/facets";
import { useAppContext } from "@core/react/AppContext";
import { getRootClassNames } from "@shared/utils/classes";
import clsx from "clsx";
import { useState } from "react";
import { ChoicePage, FacetHead } from "./ChoicePage";
import { usePendingListing } from "./usePendingListing";

const kinds = {
  multi: { bodyScope: "MultiFacetSelection", headline: "productlisting.multiFacet.facetSelect" },
  single: { bodyScope: "SingleFacetSelection", headline: "productlisting.singleFacet.facetSelect" },
};

export const MultiFacet = (route: ScreenProps) => <FacetSelection {...route} kind="multi" />;

export const SingleFacet = (route: ScreenProps) => <FacetSelection {...route} kind="single" />;

/** The values of one filter, to tick several or one. */
function FacetSelection({ match, kind }: ScreenProps & { kind: keyof typeof kinds }) {
  const { facetId = "" } = match.params;
  const { facets, selectedFacets, loading, count } = usePendingListing();
  const currentFacet = getCurrentFacet(facets, facetId);
  // A slider has a range instead of a list, and an unknown facet id finds no facet; both leave the
  // list empty.
  const values = currentFacet?.type === "slider" ? [] : (currentFacet?.values ?? []);
  // Read once, when the screen appears, so a later answer does not overwrite what the customer has
  // ticked since.
  const [selected, setSelected] = useState(() => {
    const applied = selectedFacets.find(({ id }) => id === facetId)?.value;
    if (!applied) return [];
    // Several applied values are joined by hyphens: `12-34` becomes `12` and `34`. A single value
    // is kept whole, hyphens included.
    return kind === "multi" ? applied.split("-") : [applied];
  });

  // Takes the ids as an argument because `selected` still holds the old ticks right after
  // `setSelected`; the reset therefore passes its empty list directly.
  function send(valueIds: string[]) {
    const own = getBrowserUrlFacet(listSegment(facetId, valueIds));
    // The other filters stay as they are; `facetId` tells which entry the new segment stands for.
    count({ facets: generateFacetUrl(selectedFacets, own, facetId) });
  }

  function onChangeCheckbox(id: string) {
    // Pressing a ticked value unticks it for both kinds, so a single choice can be taken back too.
    // With `a` ticked, pressing `b` gives `a` and `b` for several, but `b` alone for one.
    if (selected.includes(id)) setSelected(selected.filter((other) => other !== id));
    else setSelected(kind === "multi" ? [...selected, id] : [id]);
  }

  function onClearFacet() {
    setSelected([]);
    send([]);
  }

  return (
    <ChoicePage bodyScope={kinds[kind].bodyScope} loading={loading} onApply={() => send(selected)}>
      <div className={`${kind}facet`} data-tracking-scope="FacetV2" data-tracking-code={facetId}>
        <FacetHead code={kinds[kind].headline} facetTitle={currentFacet?.title} onReset={onClearFacet} />
        <ul>
          {values.map((value) => (
            <ValueItem
              key={value.id}
              value={value}
              isRating={facetId === RATING_FACET}
              isSelected={selected.includes(value.id)}
              onToggle={() => onChangeCheckbox(value.id)}
            />
          ))}
        </ul>
      </div>
    </ChoicePage>
  );
}

interface ValueItemProps {
  value: FacetValue;
  isRating: boolean;
  isSelected: boolean;
  onToggle: () => void;
}

/**
 * One line of the list. The whole line is a label, so a press on the text or the colour also
 * toggles the box. For the rating filter of one brand the value's id doubles as the number of
 * stars: `4` draws four.
 */
function ValueItem({ value, isRating, isSelected, onToggle }: ValueItemProps) {
  const { config } = useAppContext();
  return (
    <li
      className={clsx("facetValue", isSelected && "selected")}
      data-tracking-scope={isSelected ? "selected" : undefined}
    >
      <label data-tracking-scope="FacetValueV2" data-tracking-code={value.id}>
        <input
          type="checkbox"
          className="facetValue__checkbox"
          value={value.id}
          checked={isSelected}
          onChange={onToggle}
        />
        <div className="facetValue__text">
          <span className="title">{value.title}</span> <span className="count">({value.count})</span>
          <ColorTile {...value} />
          {isRating && config.isVok && (
            <div className={`${getRootClassNames()} product__rating`}>
              <SharedRatingStars rate={Number.parseInt(value.id, 10)} size={15} readonly />
            </div>
          )}
        </div>
      </label>
    </li>
  );
}

/**
 * Matches these spellings in either case; such a tile gets a border, as it would hardly show on a
 * light page.
 */
const isWhiteColor = (color: string) => /^(#fff|#ffffff|#fafafa|white)$/i.test(color);

function ColorTile({ webColor, multiColor }: FacetValue) {
  // Undefined means that the value has no colour, so there is no tile. An empty string still draws
  // one, just without a background.
  if (webColor === undefined) return null;

  return (
    <span
      className={clsx("color", multiColor ? "multi" : isWhiteColor(webColor) && "border")}
      style={multiColor || !webColor ? undefined : { background: webColor }}
    />
  );
}
