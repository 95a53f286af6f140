import type { CmsContactBox } from "@core/cms/types";
import { Markup } from "@core/markup/Markup";
import { Link } from "@shared/components/link/Link";
import { ContentBoxWrapper } from "@shared/components/text/ContentBoxWrapper";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { getRedirectUrl } from "@shared/utils/url";
import clsx from "clsx";

const BUTTON =
  "button -default -outlined-secondary _col-10-sm-down _m-s1-sm-up _m-s0-b-sm-up _m-s1-t-sm-down";

/** Ways to reach the shop, under a heading and a few words. */
export const CmsContactBoxComponent = ClassNamePrefix(function CmsContactBoxComponent({
  component: { title = "", content, linkComponents = [] },
}: {
  component: CmsContactBox;
}) {
  return (
    <ContentBoxWrapper title={title} className="cmscontactbox">
      {content && <Markup className="content _p-s1_5-t" html={content} />}
      <div className="buttons">
        {linkComponents.map((link, position) => {
          const address = getRedirectUrl(link);
          return (
            address && (
              <Link
                // biome-ignore lint/suspicious/noArrayIndexKey: a button is its place in the row
                key={position}
                href={address}
                title={link.linkName}
                className={clsx(BUTTON, iconClasses(link.cssClass))}
              />
            )
          );
        })}
      </div>
    </ContentBoxWrapper>
  );
});

/** The editors choose the icon by a word among the button's classes. */
function iconClasses(cssClass = ""): string | undefined {
  if (cssClass.includes("contact-box-button-phone")) return "icon -phone";
  if (cssClass.includes("contact-box-button")) return "icon -contact";
}
