import { Link } from "@shared/components/link/Link";
import type { Breadcrumb } from "@shared/utils/breadcrumbs";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { getRedirectUrl } from "@shared/utils/url";
import "./BreadCrumbs.css";

/** The way from the shop's start to a page; the page itself is not part of it. */
export const BreadCrumbs = ClassNamePrefix(function BreadCrumbs({
  breadcrumbs,
}: {
  breadcrumbs: Breadcrumb[];
}) {
  return (
    <div className="breadcrumbs _hidden-sm-down">
      <ol className="list">
        {breadcrumbs.map((breadcrumb, position) => {
          const target = getRedirectUrl(breadcrumb);
          if (!breadcrumb.linkName || !target) return null;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a trail is replaced as a whole
            <li key={position} className="item">
              <Link href={target} title={breadcrumb.linkName} className="-link" trackingScope="Breadcrumb" />
            </li>
          );
        })}
      </ol>
    </div>
  );
});
