import type { CmsLinkContainer } from "@core/cms/types";
import { HashLink } from "@core/router/HashLink";
import { getRelativePath } from "@core/urls/address";
import { CmsExpandableContainer } from "./CmsExpandableContainer";

/** Links to the parts of a long page. */
export function CmsAnchorContainer({ component }: { component: CmsLinkContainer }) {
  return (
    <CmsExpandableContainer
      component={component}
      renderNavEntries={(links) => (
        <ul>
          {links.map(({ uid, url, anchorLink = "", linkName }, position) => (
            <li key={uid ?? position} className="list-entry">
              <HashLink to={(url ? getRelativePath(url) : "") + anchorLink}>{linkName}</HashLink>
            </li>
          ))}
        </ul>
      )}
    />
  );
}
