/*
 * Carries four shared objects down the component tree, so that a component reads them through the
 * hook instead of taking them as props.
 */
import type { Config } from "@core/configuration/configuration";
import type { EnhancedHistory } from "@core/history/types";
import type { Locale } from "@core/locale/locale";
import type { DeviceStorage } from "@core/storage/types";
import { createContext, useContext } from "react";

/** The four objects that every screen receives. */
export interface AppContextValue {
  config: Config;
  locale: Locale;
  history: EnhancedHistory;
  storage: DeviceStorage;
}

/**
 * Null stands for a missing provider; the hook turns it into an error, so its callers need no null
 * check.
 */
export const AppContext = createContext<AppContextValue | null>(null);

export function useAppContext(): AppContextValue {
  const context = useContext(AppContext);
  if (!context) throw new Error("This component needs the application component above it.");
  return context;
}
