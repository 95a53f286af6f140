import type { CmsRendererProps } from "../componentTypes";
import { CmsFaqComponent } from "./CmsFaqComponent";

/** Lists of questions one below the other; children of other types are not shown. */
export function CmsFaqTabContainer({ component: { components = [] }, history }: CmsRendererProps) {
  return (
    <div className="cmsfaqtabcontainer">
      {components.map(
        (child, position) =>
          child.className === "RESTCmsFaqComponentDTO" && (
            // biome-ignore lint/suspicious/noArrayIndexKey: a list is its place in the container
            <CmsFaqComponent key={position} component={child} history={history} />
          ),
      )}
    </div>
  );
}
