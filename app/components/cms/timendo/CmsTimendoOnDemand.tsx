import type { CmsTimendo } from "@core/cms/types";
import { useOnDemand } from "@core/react/useOnDemand";

/** Few pages hold the appointment wizard, so only they fetch it. */
export function CmsTimendoOnDemand({ component }: { component: CmsTimendo }) {
  const CmsTimendoComponent = useOnDemand(() => import("./CmsTimendoComponent"), true)?.default;
  return CmsTimendoComponent && <CmsTimendoComponent component={component} />;
}
