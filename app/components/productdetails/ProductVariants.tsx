import { redirectTo } from "@app/utils/historyutils";
import { buildVariantData, type VariantOption, type VariantSelector } from "@app/utils/productutils";
import type { ProductData } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";
import { type FocusEvent, type KeyboardEvent, useEffect, useRef, useState } from "react";
import "./ProductVariants.css";

/** A list for each way in which the products of a model differ. */
export function ProductVariants({ productData }: { productData: ProductData }) {
  const variants = buildVariantData(productData.variantBeanGroupContainer?.variantBeanGroupMap, true);
  if (variants.length === 0) return null;
  return (
    <div className="productdetail__variants" data-tracking-scope="productdetailVariants">
      {variants.map((variant) => (
        <ProductDetailsSelection key={variant.title} variant={variant} />
      ))}
    </div>
  );
}

/** Acts on clicks only, and a finger that has scrolled makes none. */
function ProductDetailsSelection({ variant: { title, options, inputType } }: { variant: VariantSelector }) {
  const { history } = useAppContext();
  const [showList, setShowList] = useState(false);
  const dropdown = useRef<HTMLDivElement>(null);
  const control = useRef<HTMLButtonElement>(null);
  const Label = inputType === "colorvariantselect" ? ColorLabel : TextLabel;

  useEffect(() => {
    if (!showList) return;
    // The tap that closes the list presses nothing else, such as the cart's button.
    function closeFromOutside(event: MouseEvent) {
      if (event.target instanceof Node && dropdown.current?.contains(event.target)) return;
      event.preventDefault();
      event.stopPropagation();
      setShowList(false);
    }
    document.addEventListener("click", closeFromOutside, true);
    return () => document.removeEventListener("click", closeFromOutside, true);
  }, [showList]);

  const selectionToggle = () => setShowList(!showList);

  function close() {
    setShowList(false);
    control.current?.focus({ preventScroll: true });
  }

  function selectionSelected({ value: productCode }: VariantOption) {
    close();
    redirectTo(history, `/p/${productCode}`);
  }

  function onKeyDown(event: KeyboardEvent) {
    if (event.key === "Escape") return close();
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
    if (!step) return;
    event.preventDefault();
    setShowList(true);
    const stops = [...event.currentTarget.querySelectorAll<HTMLElement>("button:enabled")];
    stops[stops.findIndex((stop) => stop.matches(":focus")) + step]?.focus();
  }

  function onBlur({ relatedTarget, currentTarget }: FocusEvent) {
    const hasLeftByKey = relatedTarget?.matches(":focus-visible") && !currentTarget.contains(relatedTarget);
    if (hasLeftByKey) setShowList(false);
  }

  return (
    <div ref={dropdown} className="dropdown" role="group" aria-label={title} {...{ onKeyDown, onBlur }}>
      <button
        ref={control}
        type="button"
        className={clsx("dropdown__control", showList && "open")}
        aria-expanded={showList}
        onClick={selectionToggle}
      >
        <span>
          {title}: <b>{options.find(({ selected }) => selected)?.text}</b>
        </span>
      </button>
      {showList && (
        <div ref={bringIntoView} className="dropdown__menu">
          {options.map((option) => (
            <button
              key={option.text}
              type="button"
              className={clsx("selectionentry", option.enabled ? option.selected && "selected" : "disabled")}
              value={option.value}
              disabled={!option.enabled}
              aria-current={option.selected}
              onClick={() => selectionSelected(option)}
            >
              <Label {...option} />
            </button>
          ))}
        </div>
      )}
    </div>
  );
}

const bringIntoView = (list: HTMLElement | null) => void list?.scrollIntoView({ block: "nearest" });

function TextLabel({ text, enabled }: VariantOption) {
  return <span className={clsx("label", !enabled && "disabled")}>{text}</span>;
}

function ColorLabel({ text, enabled, backgroundColor }: VariantOption) {
  const hasBorder = enabled && isWhiteColor(backgroundColor);
  return (
    <>
      {(backgroundColor || !enabled) && (
        <span className={clsx("color", hasBorder && "border")} style={{ backgroundColor }} />
      )}
      <span className={clsx("colorlabel", !enabled && "disabled")}>{text}</span>
    </>
  );
}

const isWhiteColor = (color = "") => ["#fff", "#ffffff", "#fafafa", "white"].includes(color.toLowerCase());
