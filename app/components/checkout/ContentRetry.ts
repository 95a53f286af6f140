import { createContext } from "react";

/** Asks again for what all steps work on. There is none unless nobody has answered for it. */
export const ContentRetry = createContext<(() => void) | undefined>(undefined);
