/*
 * Renders each child with the renderer shared by the CMS components and collects the results in
 * one block, which is left out when there are none.
 */
import { useAppContext } from "@core/react/AppContext";
import type { CmsRendererProps } from "../componentTypes";
import { renderCmsComponent } from "../renderCmsComponent";

/** Components of any type, side by side where there is room. */
export function CmsTeaserGridContainer({ component, history }: CmsRendererProps) {
  const { config } = useAppContext();
  const teasers = (component.components ?? []).flatMap((child, index) => {
    const className =
      child.restType === "CmsExtendedParagraphComponent" ? "cms__row cmsextendedparagraph" : "";
    // An empty array in place of a missing result makes flatMap drop the child, so the length
    // below counts only real results.
    return renderCmsComponent(config, child, { index, className }, history) ?? [];
  });
  return teasers.length > 0 && <div className="cmsteasergridcontainer">{teasers}</div>;
}
