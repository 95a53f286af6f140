import { brandOutline } from "@core/brandOutline";
import { getViewportHeight, getViewportWidth } from "@core/device/viewport";
import { isDrawnByServer } from "@core/environment";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { useEffect, useState } from "react";

interface LoadingIndicatorProps {
  loading: boolean;
  /** An overlay, a box over an image, or a box in the flow. */
  type?: "loadingindicator" | "image" | "sizeable";
  width?: number | string;
  height?: number | string;
  /** Milliseconds from mounting; what is quick shows no indicator at all. */
  delayUntilVisible?: number;
}

const viewportWidth = `${getViewportWidth()}px`;
const viewportHeight = `${getViewportHeight()}px`;

export function LoadingIndicator({
  loading,
  type = "loadingindicator",
  width = viewportWidth,
  height = viewportHeight,
  delayUntilVisible = 300,
}: LoadingIndicatorProps) {
  const { config } = useAppContext();
  const [markup] = useState(() => config.get("loadingIndicatorContent"));
  // The server's overlay is there at once, and so it is in the first render over its markup.
  const [isVisible, setVisible] = useState(
    () => delayUntilVisible <= 0 || (type === "loadingindicator" && isDrawnByServer()),
  );

  useEffect(() => {
    const timer = setTimeout(() => setVisible(true), delayUntilVisible);
    return () => clearTimeout(timer);
  }, [delayUntilVisible]);

  if (!loading || !isVisible) return null;

  const isSized = type === "image" || type === "sizeable";
  const box = {
    className: isSized ? `app-${type}-loading-indicator` : "app-loading-indicator",
    style: isSized ? { width, height } : undefined,
  };
  return markup ? <Markup {...box} html={markup} /> : <div {...box}>{outline}</div>;
}

const outline = (
  <svg className="loading_indicator" viewBox={brandOutline.viewBox} width="120" aria-hidden="true">
    <style>{`
      .loading_indicator .st0 { fill: none; stroke: var(--colour-brand); stroke-linecap: square; stroke-dasharray: 76 5; animation: dash 3s linear infinite; }
      @keyframes dash { from { stroke-dashoffset: ${brandOutline.length}; } to { stroke-dashoffset: 0; } }
    `}</style>
    <polygon className="st0" points={brandOutline.points} />
  </svg>
);
