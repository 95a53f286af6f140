import { SharedGate } from "@app/components/shared/SharedGate";
import type { CmsContactBox } from "@core/cms/types";
import { CmsContactBoxComponent as SharedContactBox } from "@shared/components/cms/CmsContactBoxComponent";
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
