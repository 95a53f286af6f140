import { Headline } from "@app/components/common/Headline";
import type { CmsLinkContainer } from "@core/cms/types";
import { chunk } from "es-toolkit";
import { CmsAffirmatorComponent } from "./CmsAffirmatorComponent";

const ITEMS_IN_A_ROW = 2;

/** Reasons to buy here, each with an icon. */
export function CmsAffirmatorContainer({ component }: { component: CmsLinkContainer }) {
  const { title, components = [] } = component;
  return (
    <div className="affirmator">
      {title && <Headline type="h2" text={title} />}
      {chunk(components, ITEMS_IN_A_ROW).map((row, rowNumber) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place in the grid
        <div key={rowNumber} className="affirmator_row">
          {row.map((link, position) => (
            <CmsAffirmatorComponent key={link.uid ?? position} component={link} />
          ))}
        </div>
      ))}
    </div>
  );
}
