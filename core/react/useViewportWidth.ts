import { getViewportWidth, serverViewport } from "@core/device/viewport";
import { useSyncExternalStore } from "react";

/**
 * The window's width, also after the phone has been turned. The first render over the server's markup gets the
 * width that the server drew for.
 */
export function useViewportWidth(): number {
  return useSyncExternalStore(
    onResize,
    () => getViewportWidth({ ignoreSSRdefaults: true }),
    () => serverViewport.Width,
  );
}

function onResize(listener: () => void) {
  window.addEventListener("resize", listener);
  return () => window.removeEventListener("resize", listener);
}
