import { isDrawnByServer } from "@core/environment";
import { startTransition, useEffect, useState } from "react";

/**
 * True on the server and in the browser's first render over the server's markup, which must repeat it. Then it turns
 * false in a transition: all that has waited for it would else be drawn at one stretch.
 */
export function useServerMarkup(): boolean {
  const [isServerMarkup, setServerMarkup] = useState(isDrawnByServer);
  useEffect(() => startTransition(() => setServerMarkup(false)), []);
  return isServerMarkup;
}
