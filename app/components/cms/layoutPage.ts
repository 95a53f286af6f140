import {
  cmsRowNeedsClassContentbox,
  getColumns,
  isProductCellContainerInCmsPage,
  sortContentSlots,
} from "@app/utils/cmsutils";
import { createImageUrl } from "@app/utils/urlutils";
import type { CmsComponent, CmsPageData } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import type { CmsRenderer } from "./componentTypes";
import { type BlacklistOptions, getCmsComponent } from "./getCmsComponent";

/** A component with what draws it. */
export interface CmsColumn {
  component: CmsComponent;
  Renderer: CmsRenderer;
  /** In columns of the grid. */
  width: number;
}

export interface CmsRow {
  columns: CmsColumn[];
  needsContentbox: boolean;
}

/** Puts the components of a page into rows; a row ends with its slot, and with the width of the grid. */
export function layoutPage(config: Config, page: CmsPageData, isFrontpage = false): CmsRow[] {
  return drawnSlots(config, page).flatMap((columns) =>
    toRows(
      config,
      columns.filter(({ component }) => !(isFrontpage && isStickyFooter(config, component))),
    ),
  );
}

/** The component that the phone app keeps below the start page instead of inside it; one without links is not shown. */
export function findStickyFooter(config: Config, page: CmsPageData): CmsColumn | undefined {
  return drawnSlots(config, page)
    .flat()
    .find(
      ({ component }) =>
        isStickyFooter(config, component) &&
        component.htmlImageMap &&
        component.media &&
        createImageUrl(config, component.media),
    );
}

function isStickyFooter(config: Config, { code }: CmsComponent): boolean {
  return environment().isNative && code === config.get("cms.stickyfooter");
}

/** The components of each slot, without those that have no renderer here. */
function drawnSlots(config: Config, page: CmsPageData): CmsColumn[][] {
  const slots = sortContentSlots(page.contentSlots, slotOrder(config, page)) ?? [];
  const options = blacklistOptions(config, page);
  return slots.map(({ components = [] }) =>
    components.flatMap((component) => {
      const Renderer = getCmsComponent(config, component, options);
      return Renderer ? [{ component, Renderer, width: getColumns(config, component.columns) }] : [];
    }),
  );
}

function slotOrder(config: Config, { templateCode }: CmsPageData): string[] | undefined {
  const orders: Record<string, string[] | undefined> = config.get("cms.slotOrder") ?? {};
  return templateCode && Object.hasOwn(orders, templateCode) ? orders[templateCode] : undefined;
}

function blacklistOptions(config: Config, page: CmsPageData): BlacklistOptions {
  return {
    containsProductCellContainer: isProductCellContainerInCmsPage(page),
    isDudezIvozu: Boolean(page.code) && page.code === config.get("cms.dudezIvozu"),
  };
}

function toRows(config: Config, columns: CmsColumn[]): CmsRow[] {
  const rows: CmsColumn[][] = [];
  let freeWidth = 0;
  for (const column of columns) {
    const row = rows.at(-1);
    if (row && column.width <= freeWidth) {
      row.push(column);
    } else {
      rows.push([column]);
      freeWidth = getColumns(config);
    }
    freeWidth -= column.width;
  }
  return rows.map((row) => ({
    columns: row,
    needsContentbox: cmsRowNeedsClassContentbox(row[0]?.component.className),
  }));
}
