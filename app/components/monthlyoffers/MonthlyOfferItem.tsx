/*
 * Draws one offer with its picture, title, description and price. A long description starts folded
 * and gets a button that unfolds it and folds it again. Each item keeps that choice in its own
 * state, so unfolding one leaves the others alone.
 */
import { Button } from "@app/components/common/Button";
import { Image } from "@app/components/common/Image";
import { ProductPrice } from "@app/components/product/ProductPrice";
import { generateAsterisks } from "@app/utils/convertProducts";
import { Markup } from "@core/markup/Markup";
import { replaceImgTags } from "@core/markup/replaceImgTags";
import type { PriceInfo } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { useServerMarkup } from "@core/react/useServerMarkup";
import type { MonthlyOffer } from "@core/tarifo/types";
import { useLayoutEffect, useRef, useState } from "react";

/** From here on a description is cut: the main brand measures pixels, the others count characters. */
const MAX_HEIGHT = 100;
/**
 * Counts the raw description, markup included. A length of 167 is left whole, and 168 is folded.
 */
const MAX_LENGTH = 167;

export function MonthlyOfferItem({ offer }: { offer: MonthlyOffer }) {
  const { mainPicture, title, description = "" } = offer;
  return (
    <div className="monthlyoffer">
      <Image image={mainPicture} width={mainPicture?.maxWidth} height={mainPicture?.maxHeight} />
      <Markup className="monthlyoffer__title headline-2" html={title} />
      <Description description={description} />
      <ProductPrice product={{ price: priceOf(offer) }} strikeThroughOldPrice />
    </div>
  );
}

/**
 * Missing prices count as 0, and an old price of 0 is not shown: an offerPrice of 8 without an
 * originalPrice gives current 8, old 0 and showOldPrice false.
 */
function priceOf({ offerPrice = 0, originalPrice = 0, numberOfAsterisks }: MonthlyOffer): PriceInfo {
  return {
    current: offerPrice,
    old: originalPrice,
    showPrice: true,
    showOldPrice: originalPrice > 0,
    asterisks: generateAsterisks(numberOfAsterisks),
  };
}

/**
 * While server markup is drawn, every description counts as collapsible; after that, height or
 * length decides. The hook stands first in that condition so that it is called on every render, as
 * React requires.
 */
function Description({ description }: { description: string }) {
  const { config } = useAppContext();
  const text = useRef<HTMLDivElement>(null);
  const [isTall, setTall] = useState(false);
  const [isExpanded, setExpanded] = useState(false);
  // Measures once, after the item is mounted and before the browser paints, so the button does not
  // flicker. The ref is on the text inside the folding wrapper, so it is the text's own height
  // that counts: 100 pixels stay whole, 101 are folded.
  useLayoutEffect(() => setTall((text.current?.offsetHeight ?? 0) > MAX_HEIGHT), []);
  // The server can't measure.
  const isCollapsible = useServerMarkup() || (config.isVok ? isTall : description.length > MAX_LENGTH);

  return (
    <div className="monthlyoffer__description">
      <div className={isCollapsible && !isExpanded ? "product__more" : undefined}>
        <Markup ref={text} html={replaceImgTags(config, description)} />
      </div>
      {isCollapsible && (
        <Button
          className={config.isVok && isExpanded ? "text--button--less" : "text--button"}
          text={isExpanded ? "tfc.less" : "tfc.more"}
          useATag={false}
          ariaExpanded={isExpanded}
          onClick={() => setExpanded(!isExpanded)}
        />
      )}
    </div>
  );
}
