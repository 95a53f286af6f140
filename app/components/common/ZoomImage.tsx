import { pressable } from "@core/react/pressable";
import { useEffect, useRef, useState } from "react";
import { attachZoom } from "./attachZoom";
import type { ImageProps } from "./Image";
import { ImageWithLoadingIndicator } from "./ImageWithLoadingIndicator";
import Message from "./Message";

interface ZoomImageProps extends Pick<ImageProps, "image" | "width" | "height" | "imageHeight"> {
  top?: number;
  /** Milliseconds for which a hint tells how to zoom; 0 for none. */
  zoomIconTimeout?: number;
  onClose?: () => void;
}

/** A picture that two fingers enlarge, one moves, and a double tap brings back. */
export function ZoomImage({ zoomIconTimeout = 0, onClose, ...image }: ZoomImageProps) {
  const zoomImageContainer = useRef<HTMLDivElement>(null);
  const [showsHint, setShowsHint] = useState(zoomIconTimeout > 0);

  useEffect(() => (zoomImageContainer.current ? attachZoom(zoomImageContainer.current) : undefined), []);
  useEffect(() => {
    const timer = setTimeout(() => setShowsHint(false), zoomIconTimeout);
    return () => clearTimeout(timer);
  }, [zoomIconTimeout]);

  return (
    <div
      ref={zoomImageContainer}
      className="zoomimage"
      // A size that is not known yet is left to the style sheet.
      style={{ width: image.width || undefined, height: image.height || undefined }}
      role="application"
      // biome-ignore lint/a11y/noNoninteractiveTabindex: the keys zoom too
      tabIndex={0}
    >
      <ImageWithLoadingIndicator {...image} usePlaceholder={false} />
      {onClose && (
        <div {...pressable(onClose)}>
          <Message
            tagName="div"
            className="zoomimage__close icon icon--delete"
            code="product.detail.zoom.close"
          />
        </div>
      )}
      {showsHint && <Message tagName="div" className="zoomimage__info" code="product.detail.zoom.pinch" />}
    </div>
  );
}
