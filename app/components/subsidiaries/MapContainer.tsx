import { getViewportHeight, serverViewport } from "@core/device/viewport";
import { useServerMarkup } from "@core/react/useServerMarkup";
import { type ReactNode, type Ref, useMemo } from "react";
import "./MapContainer.css";

interface MapContainerProps {
  /** Its share of the window's height. */
  mapSizeFactor?: number;
  children?: ReactNode;
  ref?: Ref<HTMLDivElement>;
}

/** The room of a map. It is measured once, so that the phone's keyboard does not shrink it. */
export function MapContainer({ mapSizeFactor = 1, children, ref }: MapContainerProps) {
  const isServed = useServerMarkup();
  const windowHeight = useMemo(
    () => (isServed ? serverViewport.Height : getViewportHeight({ ignoreSSRdefaults: true })),
    [isServed],
  );
  // The server can only guess; this keeps the page from jumping when the browser knows better.
  const maxHeight = isServed ? `${mapSizeFactor * 100}vh` : undefined;
  return (
    <div ref={ref} className="map__container" style={{ height: windowHeight * mapSizeFactor, maxHeight }}>
      {children}
    </div>
  );
}
