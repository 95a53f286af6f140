import { pressable } from "@core/react/pressable";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { chunk } from "es-toolkit";
import { type ReactNode, startTransition, useState } from "react";
import "./GridPreview.css";

/** The grid of one range of screen widths. */
export interface GridSettings {
  /** Most cells while the list is folded, the one that unfolds it included. */
  maxDisplayed?: number;
  tilesPerRow?: number;
  /** Cells of the first row share its width among them. */
  autoSizingEnabled?: boolean;
}

/** By the names of the style sheet's breakpoints. */
export type BreakpointConfig = Record<string, GridSettings>;

interface GridPreviewProps {
  tiles: ReactNode[];
  className?: string;
  breakpointConfig?: BreakpointConfig;
}

const defaultBreakpoints: BreakpointConfig = {
  xs: { maxDisplayed: 6, tilesPerRow: 3, autoSizingEnabled: true },
  sm: { maxDisplayed: 6, tilesPerRow: 3, autoSizingEnabled: true },
  md: { maxDisplayed: 6, tilesPerRow: 3 },
  lg: { maxDisplayed: 4, tilesPerRow: 4 },
  xl: { maxDisplayed: 4, tilesPerRow: 4 },
  xxl: { maxDisplayed: 4, tilesPerRow: 4 },
};

/** A list of tiles folded to a few cells. It draws a grid for each breakpoint; the style sheet shows the one that fits. */
export const GridPreview = ClassNamePrefix(function GridPreview({
  tiles,
  className,
  breakpointConfig = defaultBreakpoints,
}: GridPreviewProps) {
  const [expanded, setExpanded] = useState(false);
  // In the background: every tile is drawn once for each breakpoint.
  const expand = () => startTransition(() => setExpanded(true));
  return (
    <div className={clsx("grid-preview", className)}>
      {Object.entries(breakpointConfig).map(([breakpoint, settings]) => (
        <div key={breakpoint} className={`grid-wrapper visible-${breakpoint}-only`}>
          <Rows {...settings} tiles={tiles} expanded={expanded} onExpand={expand} />
        </div>
      ))}
    </div>
  );
});

interface RowsProps extends GridSettings {
  tiles: ReactNode[];
  expanded: boolean;
  onExpand: () => void;
}

const Rows = ClassNamePrefix(function Rows({
  tiles,
  expanded,
  onExpand,
  maxDisplayed = 4,
  tilesPerRow = 4,
  autoSizingEnabled = false,
}: RowsProps) {
  const isFolded = !expanded && tiles.length > maxDisplayed;
  const shownTiles = isFolded ? tiles.slice(0, maxDisplayed - 1) : tiles;
  const showMore = (
    <div className="show-more-tiles" data-tracking-scope="showMore" {...pressable(onExpand)}>
      {`+${tiles.length - shownTiles.length}`}
    </div>
  );
  const cells = isFolded ? [...shownTiles, showMore] : shownTiles;

  // biome-ignore-start lint/suspicious/noArrayIndexKey: tiles have no name of their own and keep their order
  return (
    <>
      {chunk(cells, tilesPerRow).map((row, rowPosition) => (
        <div key={rowPosition} className="row">
          {row.map((tile, position) => (
            <div
              key={position}
              className={clsx(
                "tile",
                autoSizingEnabled && rowPosition === 0 ? "col" : `col-${12 / tilesPerRow}`,
                tiles.length === 1 && "single-tile",
              )}
            >
              <div className="tile-content">
                <div className="tile-inside">{tile}</div>
              </div>
            </div>
          ))}
        </div>
      ))}
    </>
  );
  // biome-ignore-end lint/suspicious/noArrayIndexKey: as above
});
