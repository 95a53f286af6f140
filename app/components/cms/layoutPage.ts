import {
  cmsRowNeedsClassContentbox,
  getColumns,
  isProductCellContainerInCmsPage,
  sortContentSlots,
} from "@app/utils/cmsutils";
import type { CmsComponent, CmsPageData } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import type { CmsRenderer } from "./componentTypes";
import { type BlacklistOptions, getCmsComponent } from "./getCmsComponent";

/** A component in its place. */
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

/** Puts the components of a page into rows, slot by slot; those without a renderer take no room. */
export function layoutPage(config: Config, page: CmsPageData): CmsRow[] {
  const slots = sortContentSlots(page.contentSlots, slotOrder(config, page)) ?? [];
  const options = blacklistOptions(config, page);
  return slots.flatMap(({ components = [] }) =>
    toRows(
      config,
      components.flatMap((component) => {
        const Renderer = getCmsComponent(config, component, options);
        return Renderer ? { component, Renderer, width: getColumns(config, component.columns) } : [];
      }),
    ),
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
