import { getViewportWidth, serverViewport } from "@core/device/viewport";
import { useSyncExternalStore } from "react";
import { useServerMarkup } from "./useServerMarkup";

/**
 * The window's width, also after the phone has been turned. The first render over the server's markup gets the
 * width that the server drew for.
 */
export function useViewportWidth(): number {
  const isServerMarkup = useServerMarkup();
  return useSyncExternalStore(
    onResize,
    () => (isServerMarkup ? serverViewport.Width : getViewportWidth({ ignoreSSRdefaults: true })),
    () => serverViewport.Width,
  );
}

function onResize(listener: () => void) {
  window.addEventListener("resize", listener);
  return () => window.removeEventListener("resize", listener);
}
