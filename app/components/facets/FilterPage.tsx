/*
 * Puts the shared title bar, with a back and an apply button, around a filter screen and adds the
 * footer below its content.
 */
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import type { ComponentProps } from "react";
import "./FilterPage.css";

interface FilterPageProps
  extends Pick<ComponentProps<typeof TitleBarContainer>, "title" | "loading" | "metaData" | "children"> {
  /**
   * Need not leave the screen: the overview passes its retry here while a count has failed.
   */
  onApply: () => void;
}

/** The frame of the filter screens: back drops the choice, apply takes it. */
export function FilterPage({ onApply, children, ...page }: FilterPageProps) {
  const apply = {
    text: "titlebar.button.apply",
    className: "subheader__button--done",
    dataTrackingCode: "facetApply",
    callback: onApply,
  };
  return (
    <TitleBarContainer {...page} fixed buttons={{ back: {}, right1: apply }}>
      {children}
      <Footer />
    </TitleBarContainer>
  );
}
