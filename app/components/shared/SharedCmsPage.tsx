import type { RouteProperties } from "@core/router/RouterContext";
import { CmsPage } from "@shared/pages/CmsPage";
import { SharedGate } from "./SharedGate";
import { SharedTitleBar } from "./SharedTitleBar";

/** A content page as the shared package draws it. */
export default function SharedCmsPage({ match }: Pick<RouteProperties, "match">) {
  return (
    <SharedTitleBar>
      <SharedGate>
        <CmsPage match={match} />
      </SharedGate>
    </SharedTitleBar>
  );
}
