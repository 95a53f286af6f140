/*
 * Puts the contact box of the shared code inside a gate and an element with the shared root
 * classes. The loading hook sits in the inner component, so it runs only once SharedGate renders
 * its children.
 */
import { SharedGate } from "@app/components/shared/SharedGate";
import type { CmsContactBox } from "@core/cms/types";
import { useOnDemand } from "@core/react/useOnDemand";
import { getRootClassNames } from "@shared/utils/classes";

/** Ways to reach the shop. */
export function CmsContactBoxComponent({ component }: { component: CmsContactBox }) {
  return (
    <div className={getRootClassNames()}>
      <SharedGate>
        <SharedContactBox component={component} />
      </SharedGate>
    </div>
  );
}

/** The web, which never shows it, does without. */
function SharedContactBox({ component }: { component: CmsContactBox }) {
  // The import is inside the function, so the module is not loaded along with this one. Until it
  // is there, nothing is drawn.
  const module = useOnDemand(() => import("@shared/components/cms/CmsContactBoxComponent"), true);
  return module && <module.CmsContactBoxComponent component={component} />;
}
