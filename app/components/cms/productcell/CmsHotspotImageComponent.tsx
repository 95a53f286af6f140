/*
 * Shows a picture with markers and, below it, a carousel of the products they stand for.
 * useHotspotProducts requests the products and reads them from the store, and markProducts turns
 * hotspots and products into markers and items. One index ties both halves together: a tap on a
 * marker moves the carousel, and a move of the carousel changes the active marker. Markers and
 * items must therefore keep the same order.
 */
import { getProductCellDataContent } from "@app/actions/productcell/productcell";
import { Image } from "@app/components/common/Image";
import { hotspotStateSelector } from "@app/selectors/productcell";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { CmsHotspotImage } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import { isDrawnByServer } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { useLastValue } from "@core/react/useLastValue";
import { useViewportWidth } from "@core/react/useViewportWidth";
import { useWhenShown } from "@core/react/useWhenShown";
import clsx from "clsx";
import { useMemo, useRef, useState } from "react";
import { type CampaignCarousel, CmsFredhopperCampaignComponent } from "./CmsFredhopperCampaignComponent";
import { HotspotSvg } from "./HotspotSvg";
import { isValidHotspot, type Marker, markProducts } from "./markProducts";

/** A picture with a marker on each product that it shows. A tap on one brings up the products below the picture. */
export function CmsHotspotImageComponent({ component }: { component: CmsHotspotImage }) {
  const { hotspotImage, hotspots, title = "" } = component;
  const viewportWidth = useViewportWidth();
  const { listingData, isLoading } = useHotspotProducts(component);
  const { markers, items } = useMemo(
    () => markProducts(hotspots ?? [], listingData ?? []),
    [hotspots, listingData],
  );
  // Undefined until a marker is tapped or the carousel moves; so long the carousel carries its
  // hidden class and no marker is dimmed.
  const [activeIdx, setActiveIdx] = useState<number>();
  const carousel = useRef<CampaignCarousel>(null);
  // The server draws the picture before anybody knows the products.
  const [isServed] = useState(isDrawnByServer);

  // Once loading is over, a picture without products is not shown at all.
  if (!hotspotImage || !(isLoading || items.length)) return null;
  // A picture drawn from the start by the server stays visible while products load. Otherwise an
  // empty box with the picture's proportions, such as 1000 / 500, keeps the page from jumping.
  if (isLoading && !isServed) {
    const { maxWidth = 0, maxHeight = 0 } = hotspotImage;
    const room = { aspectRatio: `${maxWidth} / ${maxHeight}` };
    return <div className="cmshotspotimagecomponent__hotspotimage" style={room} />;
  }
  return (
    <div className="cmshotspotimagecomponent">
      <div className="cmshotspotimagecomponent__hotspotimage">
        <Image image={hotspotImage} width={viewportWidth} usePlaceholder={false} />
        {markers.map((marker, index) => (
          <HotspotButton
            // biome-ignore lint/suspicious/noArrayIndexKey: a marker is its place among the tiles
            key={index}
            marker={marker}
            isActive={index === activeIdx}
            isDimmed={activeIdx !== undefined && index !== activeIdx}
            onClick={() => {
              // The marker's index serves as slide number. That works because the hotspot carousel
              // doesn't filter out products without a name, as the ordinary one does.
              carousel.current?.goToSlide(index);
              // Set at once, so the marker responds before the carousel reports through
              // afterChange.
              setActiveIdx(index);
            }}
          />
        ))}
      </div>
      <div
        className={clsx(
          "cmshotspotimagecomponent__carousel",
          activeIdx === undefined && "cmshotspotimagecomponent__carousel--hidden",
        )}
      >
        <CmsFredhopperCampaignComponent
          ref={carousel}
          isHotspotCarousel
          isProductCellComponent
          component={{ items, title }}
          afterChange={setActiveIdx}
        />
      </div>
    </div>
  );
}

/** Asks for the products anew each time that the picture is shown; until they come, the last ones stay. */
function useHotspotProducts({ code = "", hotspots = [] }: CmsHotspotImage) {
  const dispatch = useAppDispatch();
  const productCodes = hotspots.filter(isValidHotspot).map(({ productCode = "" }) => productCode);
  useWhenShown(() => {
    // Without a valid hotspot no request goes out, and isLoading below is false for the same
    // reason.
    if (!productCodes.length) return;
    dispatch(getProductCellDataContent({ productCodes, componentCode: code, actionTypeSufix: "HOTSPOT" }));
  });

  const state = useAppSelector((state) => hotspotStateSelector(state, code));
  const listingData = useLastValue(state?.hotspotData?.listingData);
  // An error also drops the products kept from before, because no listingData is returned.
  if (state?.hotspotError) return { isLoading: false };
  // Before the store has an entry for this code, the request counts as running. Otherwise the
  // first draw would find neither products nor loading and show nothing. Products already there
  // end the loading state, even during a new request.
  return {
    listingData,
    isLoading: !listingData && productCodes.length > 0 && (state?.hotspotLoading ?? true),
  };
}

interface HotspotButtonProps {
  marker: Marker;
  isActive: boolean;
  isDimmed: boolean;
  onClick: () => void;
}

/**
 * The position is a percentage, so a marker keeps its place on the picture at any width. A dimmed
 * marker passes no colour and leaves the fill to HotspotSvg.
 */
function HotspotButton({ marker: { name, top, left }, isActive, isDimmed, onClick }: HotspotButtonProps) {
  const { config } = useAppContext();
  return (
    <button
      type="button"
      className="hotspot"
      style={{ top: `${top}%`, left: `${left}%` }}
      aria-label={name}
      aria-pressed={isActive}
      onClick={onClick}
    >
      <HotspotSvg fillColor={isDimmed ? undefined : brandColour(config)} />
    </button>
  );
}

function brandColour({ isVok, isPllr }: Config): string {
  // Checked first, so it decides if both flags are set.
  if (isVok) return "#e20015";
  return isPllr ? "#ec008c" : "#1f4c79";
}
