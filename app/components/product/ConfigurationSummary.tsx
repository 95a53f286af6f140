/*
 * Shows a configuration's summary as markup with a button that switches between a folded and a
 * full height. One number holds both the state and the measured height.
 */
import { Button } from "@app/components/common/Button";
import { Markup } from "@core/markup/Markup";
import type { ConfiguredProductData } from "@core/product/types";
import clsx from "clsx";
import { useRef, useState } from "react";

const FOLDED_HEIGHT = 32;

/** The chosen configuration, folded to its first lines. */
export function ConfigurationSummary({ configuration }: { configuration: ConfiguredProductData }) {
  const text = useRef<HTMLDivElement>(null);
  /** Zero while folded. */
  const [height, setHeight] = useState(0);
  // Stands after the hooks, which must run in the same order on every render.
  if (!configuration.summary) return null;

  const expanded = height > 0;
  // The scroll height covers the clipped text too. A text measured at 180 opens to 180; a measure
  // of 0 becomes 1000, since 0 would mean folded.
  const toggle = () => setHeight(expanded ? 0 : text.current?.scrollHeight || 1000);
  return (
    <>
      <Markup
        ref={text}
        className={clsx(
          "product__configuration__summary",
          expanded && "product__configuration__summary--expanded",
        )}
        style={{ maxHeight: height || FOLDED_HEIGHT }}
        html={configuration.summary}
      />
      <Button
        useATag={false}
        className={`text-expander__btn text-expander__btn--${expanded ? "less" : "more"}`}
        text={`product.detail.show${expanded ? "less" : "more"}button.text`}
        onClick={toggle}
      />
    </>
  );
}
