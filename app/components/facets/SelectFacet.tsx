/*
 * Lets a customer narrow a listing to a range, by dragging a slider or typing two bounds. The
 * numbers behind the slider and the raw text of the fields are separate states: the text covers
 * the numbers until it has been checked, then gives way to them. Dragging and checked typing stay
 * local; applying or resetting also sends the range through `count` of `usePendingListing`, whose
 * answer becomes the pending listing.
 */
import Message from "@app/components/common/Message";
import type { ScreenProps } from "@app/routing/RouteConfig";
import { generateFacetUrl } from "@app/utils/facetUrls";
import { getCurrentFacet, PRICE_FACET, rangeSegment } from "@app/utils/facetutils";
import { formatPrice } from "@app/utils/formatutils";
import type { Bounds, RangeFacet } from "@core/listing/facets";
import { useAppContext } from "@core/react/AppContext";
import { ownTouches } from "@core/react/ownTouches";
import { RangeSlider } from "@core/react/RangeSlider";
import clsx from "clsx";
import { type ComponentProps, cloneElement, useEffect, useEffectEvent, useState } from "react";
import { ChoicePage, FacetHead } from "./ChoicePage";
import { checkBounds } from "./checkBounds";
import { usePendingListing } from "./usePendingListing";

/** Milliseconds after the last key until typed bounds are checked. */
const TYPING_PAUSE = 1000;

/** The lower and upper bound of a price or a size, by slider or by typing. */
export function SelectFacet({ match }: ScreenProps) {
  // Where the lookup finds no facet, or one of another type, the comparison is false and React
  // renders nothing.
  const facet = getCurrentFacet(usePendingListing().facets, match.params.facetId);
  return facet?.type === "slider" && <RangeChoice facet={facet} />;
}

function RangeChoice({ facet }: { facet: RangeFacet }) {
  const { config, locale } = useAppContext();
  const { selectedFacets, loading, count } = usePendingListing();
  const { id, title, unit = "", minValue, maxValue } = facet;
  // Without a setter these stay the limits of the first render for as long as the component is
  // mounted. Typed text is checked against them.
  const [minMaxValues] = useState({ min: minValue, max: maxValue });
  const [values, setValues] = useState(facet.selectedValue);
  // Only while its check is to come.
  const [typed, setTyped] = useState<Bounds<string>>();
  // Text being typed wins over the numbers, so a half-typed bound is not rewritten between two
  // keys.
  const inputValues = typed ?? { min: String(values.min), max: String(values.max) };
  // Worked out on each render, so the timer and the apply button use the same result: "9000" as
  // upper bound with a limit of 5000 comes to 5000.
  const checked = typed ? checkBounds(typed, values, minMaxValues) : values;

  function handleValuesChange(bounds: Bounds) {
    setValues(bounds);
    // Dropping the text lets the fields show the numbers again; otherwise old text would hide what
    // the slider has just set.
    setTyped(undefined);
  }

  // An effect event sees the `checked` of the latest render without being a dependency. As a
  // dependency, `checked` could restart the timer on renders that have nothing to do with typing.
  const handleInputValuesChange = useEffectEvent(() => handleValuesChange(checked));
  useEffect(() => {
    if (!typed) return;
    const timer = setTimeout(handleInputValuesChange, TYPING_PAUSE);
    // Each key makes a new `typed` object, so the former timer is cancelled and the pause starts
    // afresh. Dragging, applying and leaving the screen cancel it too.
    return () => clearTimeout(timer);
  }, [typed]);

  function send(bounds: Bounds) {
    handleValuesChange(bounds);
    // The `facets` given here override those that `count` would build from the selected facets
    // alone.
    count({ facets: generateFacetUrl(selectedFacets, rangeSegment(facet, bounds), id) });
  }

  // A reset is itself a choice: it sends the full range at once, without waiting for the apply
  // button.
  const onClearFacet = () => send({ min: minValue, max: maxValue });
  const formatLabel = (bound: number) =>
    id === PRICE_FACET ? formatPrice(config, bound) : `${bound} ${unit}`;
  const names = {
    min: `${title} min.`,
    max: `${title} ${locale.getMessage("facets.price.to")}`,
  };
  // The first key in one field copies both bounds into `typed`, so the other end keeps its value
  // as text while this one changes.
  const field = (end: keyof Bounds) => (
    <div className={clsx(id, end)}>
      <input
        id={`${id}-${end}`}
        type="tel"
        aria-label={names[end]}
        autoComplete="off"
        value={inputValues[end]}
        onChange={({ target }) => setTyped({ ...inputValues, [end]: target.value })}
        data-tracking-scope={end}
        data-tracking-code={inputValues[end]}
      />
      <label htmlFor={`${id}-${end}`}>{unit}</label>
    </div>
  );

  // Applying sends `checked`, so text typed less than a pause ago is not lost.
  return (
    <ChoicePage bodyScope="SingleFacetSelection" loading={loading} onApply={() => send(checked)}>
      <div className="selectfacet" data-tracking-scope="FacetV2" data-tracking-code={id}>
        <FacetHead code="productlisting.selectFacet.facetSelect" facetTitle={title} onReset={onClearFacet} />
        <div className="contentbox contentbox--noborder facet-value" data-tracking-scope="FacetValueV2">
          <div className="inputValues" data-tracking-scope="input">
            {field("min")}
            <Message code="facets.price.to" />
            {field("max")}
          </div>
          <div className={clsx("value-slider", id)} data-tracking-scope="slider" {...ownTouches}>
            <RangeSlider
              min={minValue}
              max={maxValue}
              value={[values.min, values.max]}
              onChange={([min, max]) => handleValuesChange({ min, max })}
              labels={[names.min, names.max]}
              valueText={formatLabel}
              handleRender={customHandle}
            />
            <div className="minmaxrange">
              <span>{formatLabel(minMaxValues.min)}</span>
              <span>{formatLabel(minMaxValues.max)}</span>
            </div>
          </div>
        </div>
      </div>
    </ChoicePage>
  );
}

const customHandle: ComponentProps<typeof RangeSlider>["handleRender"] = (
  handle,
  { index, value, dragging },
) => {
  const tracking = { "data-tracking-scope": index === 0 ? "min" : "max", "data-tracking-code": value };
  // Cloning keeps the props the slider gave its handle and adds the tracking data and the class
  // for dragging.
  return cloneElement(handle, {
    ...tracking,
    className: clsx(handle.props.className, dragging && "dragging"),
  });
};
