import { loadModule } from "@core/loadModule";
import { useEffect, useState } from "react";
import { useLatest } from "./useLatest";

/**
 * A module that is fetched when something first needs it, and stays undefined until then. After a failure the
 * next need tries again.
 */
export function useOnDemand<Module extends object>(
  load: () => Promise<Module>,
  neededBy: unknown,
): Module | undefined {
  const [module, setModule] = useState<Module>();
  const latestLoad = useLatest(load);
  useEffect(() => {
    if (neededBy && !module) void loadModule(latestLoad.current).then(setModule);
  }, [neededBy, module, latestLoad]);
  return module;
}
