/*
 * Shows the first of the given CMS components between two separators; further ones are ignored.
 */
import type { CmsComponent } from "@core/cms/types";
import { CmsFaqComponent } from "@shared/components/cms/CmsFaqComponent";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";

/** The answers that the editors have written for a question. */
export const FaqComponent = ClassNamePrefix(function FaqComponent({
  components,
}: {
  components?: CmsComponent[] | null;
}) {
  const component = components?.[0];
  // An absent, null or empty list ends here, so that no separators stand around nothing.
  if (!component) return null;
  return (
    <div>
      <hr className="section-seperator _hidden-sm-down" />
      <div className="_m-auto">
        <CmsFaqComponent component={component} />
      </div>
      <hr className="section-seperator _hidden-sm-down" />
    </div>
  );
});
