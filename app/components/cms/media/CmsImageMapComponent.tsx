/*
 * Draws a picture and lays a link over each area of its HTML image map. The markup is parsed into
 * area elements, which adjustResponsiveImageMap scales by the ratio of shown to full width. That
 * width is known only after the load event has stored the image element and an effect has measured
 * it. Until then the scale is 0 and no links are drawn.
 */
import { LinkComponent } from "@app/components/common/LinkComponent";
import { getDOMElementFromHTMLString } from "@app/utils/domutils";
import type { CmsComponent } from "@core/cms/types";
import { replaceAreaTags } from "@core/markup/replaceAreaTags";
import { useAppContext } from "@core/react/AppContext";
import { useViewportWidth } from "@core/react/useViewportWidth";
import { isEmpty } from "@core/values/isEmpty";
import { useEffect, useMemo, useState } from "react";
import { createProviderImageFixedSize } from "../providerImage";
import { adjustResponsiveImageMap } from "./adjustResponsiveImageMap";

interface CmsImageMapProps {
  component: CmsComponent;
  onImageLoaded?: () => void;
}

/** A picture with parts that lead somewhere. It's as wide as the window, unless that would blow it up. */
export function CmsImageMapComponent({ component, onImageLoaded }: CmsImageMapProps) {
  const { config } = useAppContext();
  const { media, htmlImageMap, name } = component;
  const { maxWidth = 0, maxHeight = 0 } = media ?? {};
  const viewportWidth = useViewportWidth();
  // With a maxWidth of 1000, a window of 375 gives 375 and one of 1400 gives 1000. Without
  // maxWidth the window's width counts. The height below keeps the proportions: 500 / 1000 * 375 =
  // 187.5.
  const width = Math.min(viewportWidth, maxWidth || viewportWidth);
  const [picture, setPicture] = useState<HTMLImageElement>();
  const [shownWidth, setShownWidth] = useState(0);

  // Parsed again only for new markup or another config, not each time the window changes its
  // width.
  const areas = useMemo(() => {
    const map = getDOMElementFromHTMLString(replaceAreaTags(config, htmlImageMap) ?? "");
    return Array.from(map?.querySelectorAll("area") ?? []);
  }, [config, htmlImageMap]);

  // Has to run after drawing, when offsetWidth already reflects the new width.
  useEffect(() => {
    if (picture) setShownWidth(Math.min(picture.offsetWidth, width));
  }, [picture, width]);

  // Stands below the hooks, which React needs in the same order on every draw.
  if (!media || isEmpty(media)) return null;
  // Without maxWidth the division gives NaN or Infinity, for which the list is empty.
  const adjustedImageMap = adjustResponsiveImageMap(areas, shownWidth / maxWidth);
  return (
    <div className="cmsResponsiveImageMapContainer" style={{ maxWidth: maxWidth || undefined }}>
      {createProviderImageFixedSize({
        image: media,
        width,
        height: maxWidth && (maxHeight / maxWidth) * width,
        useMap: name,
        onLoad({ currentTarget }) {
          // Only the first load event counts; later widths reach the effect through its dependency
          // on width.
          if (picture) return;
          setPicture(currentTarget);
          onImageLoaded?.();
        },
      })}
      {adjustedImageMap.map(({ href, label, box }, number) => (
        <LinkComponent
          // biome-ignore lint/suspicious/noArrayIndexKey: an area is its place in the map
          key={number}
          className="cmsResponsiveImageMapContainer__link"
          href={href}
          systemBrowser
          dataTrackingScope="imageMapLink"
          dataTrackingCode={href}
        >
          <span className="areaDiv" role="img" aria-label={label} style={box} />
        </LinkComponent>
      ))}
    </div>
  );
}
