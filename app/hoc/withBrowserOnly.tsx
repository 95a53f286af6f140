import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { useServerMarkup } from "@core/react/useServerMarkup";
import type { ComponentType } from "react";

/** Keeps a component out of the server's markup and of the first render in the browser that takes it over. */
export function withBrowserOnly<Props extends object>(
  Component: ComponentType<Props>,
  showLoadingIndicator = false,
) {
  return function BrowserOnly(properties: Props) {
    if (!useServerMarkup()) return <Component {...properties} />;
    return showLoadingIndicator && <LoadingIndicator loading />;
  };
}
