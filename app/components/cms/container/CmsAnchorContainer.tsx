import { LinkComponent } from "@app/components/common/LinkComponent";
import type { CmsLinkContainer } from "@core/cms/types";
import { HashLink } from "@core/router/HashLink";
import { CmsExpandableContainer } from "./CmsExpandableContainer";

/** Links to the parts of a long page. */
export function CmsAnchorContainer({ component }: { component: CmsLinkContainer }) {
  return (
    <CmsExpandableContainer
      component={component}
      renderNavEntries={(links) => (
        <ul>
          {links.map(({ uid, url = "", anchorLink = "", linkName }, position) => (
            <li key={uid ?? position} className="list-entry">
              {/\w/.test(url) ? (
                <LinkComponent href={url + anchorLink}>{linkName}</LinkComponent>
              ) : (
                // This page, or "/" for the first: with a part behind it, any other link would mean a part of this page.
                <HashLink to={url.replace(/[^/]/g, "") + anchorLink}>{linkName}</HashLink>
              )}
            </li>
          ))}
        </ul>
      )}
    />
  );
}
