/*
 * Supplies the entries for an expandable list: the wrapped container decides when they are drawn
 * and calls back with the component's children, each of which becomes a list item with a link.
 * Addresses come from the child and the configuration, and names are put in as text, not as HTML.
 */
import { LinkComponent } from "@app/components/common/LinkComponent";
import { getRedirectUrl } from "@app/utils/cmsutils";
import type { CmsLinkContainer } from "@core/cms/types";
import { useAppContext } from "@core/react/AppContext";
import { CmsExpandableContainer } from "./CmsExpandableContainer";

/** Links to related pages. */
export function CmsSubNavigationContainer({ component }: { component: CmsLinkContainer }) {
  const { config } = useAppContext();
  return (
    <CmsExpandableContainer
      component={component}
      renderNavEntries={(links) => (
        <ul>
          {links.map((link, position) => (
            <li key={link.uid ?? position} className="list-entry">
              <LinkComponent className="list-entry--anchor" href={getRedirectUrl(config, link)}>
                {link.linkName}
              </LinkComponent>
            </li>
          ))}
        </ul>
      )}
    />
  );
}
