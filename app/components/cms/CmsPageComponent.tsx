import type { CmsPageData } from "@core/cms/types";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";
import { useMemo } from "react";
import { CmsPageCode } from "./CmsPageCode";
import { contentLinks } from "./contentLinks";
import { layoutPage } from "./layoutPage";

interface CmsPageProps {
  cmsPage?: CmsPageData | null;
  isFrontpage?: boolean;
  /** Draws no more rows than these. */
  rowCount?: number;
}

/** Draws the components of a content page in rows. */
export function CmsPageComponent({ cmsPage, isFrontpage = false, rowCount }: CmsPageProps) {
  const context = useAppContext();
  const { config, history } = context;
  const rows = useMemo(
    () => (cmsPage ? layoutPage(config, cmsPage, isFrontpage) : []),
    [config, cmsPage, isFrontpage],
  );
  return (
    <div className="cms-page-container" {...contentLinks(context)}>
      <CmsPageCode value={cmsPage?.code ?? ""}>
        {rows.slice(0, rowCount).map(({ columns, needsContentbox }, rowNumber) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place in the page
          <div key={rowNumber} className={clsx("cms__row", needsContentbox && "contentbox")}>
            {columns.map(({ component, Renderer, width }, columnNumber) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place in the row
              <div key={columnNumber} className={`col${width}`}>
                <Renderer component={component} history={history} />
              </div>
            ))}
          </div>
        ))}
      </CmsPageCode>
    </div>
  );
}
