/*
 * Draws the pictures of the dishes in a slider and, below it, the text of the dish whose slide is
 * in front. The slider reports its new index after a change; that index is the only state kept
 * here, and the text is looked up from it on each render.
 */
import { CmsCustomMediaComponent } from "@app/components/cms/media/CmsCustomMediaComponent";
import { CustomSlider } from "@app/components/common/CustomSlider";
import { Markup } from "@core/markup/Markup";
import { replaceImgTags } from "@core/markup/replaceImgTags";
import { useAppContext } from "@core/react/AppContext";
import { useViewportWidth } from "@core/react/useViewportWidth";
import type { Dish } from "@core/stores/Restaurants";
import { type TouchEvent, useState } from "react";

const MARGINS = 40;
const HEIGHT = 190;

/** Pictures of dishes to swipe through, and the text of the one in view. */
export function Dishes({ dishes }: { dishes: Dish[] }) {
  const { config } = useAppContext();
  const [activeFoodSlideIndex, setActiveFoodSlideIndex] = useState(0);
  const width = useViewportWidth() - MARGINS;
  // The optional chaining covers an empty list and a dish without text, and without a text the
  // block below is left out.
  const text = replaceImgTags(config, dishes[activeFoodSlideIndex]?.text?.content);
  return (
    <>
      <div
        className="restaurant__dishes"
        onTouchStart={keepInside}
        onTouchMove={keepInside}
        onTouchEnd={keepInside}
      >
        <CustomSlider afterChange={setActiveFoodSlideIndex}>
          {dishes.map(({ image }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place in the row
            <CmsCustomMediaComponent key={index} component={image} width={width} height={HEIGHT} />
          ))}
        </CustomSlider>
      </div>
      {text && <Markup className="restaurant__food-text contentbox" html={text} />}
    </>
  );
}

/**
 * Keeps a swipe through the pictures from reaching touch handlers further up in the React tree.
 * The browser's default action is not prevented.
 */
const keepInside = (touch: TouchEvent) => touch.stopPropagation();
