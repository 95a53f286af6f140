import type { CmsComponent, CmsPageData } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import { replaceImgTags } from "@core/markup/replaceImgTags";
import { sanitizeMarkup } from "@core/markup/sanitizeMarkup";
import { useAppContext } from "@core/react/AppContext";

/** A content page: so far the headings and texts of its components, one below the other. */
export function CmsPageComponent({ cmsPage }: { cmsPage?: CmsPageData | null }) {
  const { config } = useAppContext();
  const components = cmsPage?.contentSlots?.flatMap((slot) => slot.components ?? []) ?? [];
  return (
    <div className="cms-page-container">
      {components.map((component, position) => (
        <div
          key={component.uid ?? position}
          dangerouslySetInnerHTML={{ __html: markupOf(component, config) }}
        />
      ))}
    </div>
  );
}

function markupOf({ title, content }: CmsComponent, config: Config): string {
  const heading = title ? `<h2>${title}</h2>` : "";
  return replaceImgTags(config, sanitizeMarkup(heading + (content ?? ""))) ?? "";
}
