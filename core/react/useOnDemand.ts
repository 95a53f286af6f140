import { loadModule } from "@core/loadModule";
import { useEffect, useState } from "react";
import { useLatest } from "./useLatest";

/**
 * A module that is fetched when something first needs it, and stays undefined until then. After a failure the
 * next need tries again. What nobody has asked for is fetched with `loadInBackground`.
 */
export function useOnDemand<Module extends object>(
  load: () => Promise<Module>,
  neededBy: unknown,
  fetchModule = loadModule,
): Module | undefined {
  const [module, setModule] = useState<Module>();
  const latestLoad = useLatest(load);
  useEffect(() => {
    if (neededBy && !module) void fetchModule(latestLoad.current).then(setModule);
  }, [neededBy, module, latestLoad, fetchModule]);
  return module;
}
