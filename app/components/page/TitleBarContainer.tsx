import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { useAppContext } from "@core/react/AppContext";
import { type FocusEvent, type ReactNode, type UIEvent, useRef, useState } from "react";
import { isHiddenAfterScrolling } from "./isHiddenAfterScrolling";
import { PageHead } from "./PageHead";
import type { PlainPageProps } from "./ScrollingContainer";
import { SLIDE, TitleBar, type TitleBarConfig } from "./TitleBar";

interface TitleBarContainerProps extends PlainPageProps, Pick<TitleBarConfig, "title" | "buttons"> {
  /** The title bar stays while the content scrolls. */
  fixed?: boolean;
  scrollable?: boolean;
  /** Tabs under the title bar; they move with the content. */
  tabNavigationContent?: ReactNode;
  /** A layer over the content. */
  overlayContent?: ReactNode;
  /** A bar that stays at the bottom of the screen. */
  stickyBottomContent?: ReactNode;
}

/** The frame of most screens: a title bar that makes room while the customer reads on, and the content. */
export function TitleBarContainer({
  children,
  title,
  buttons,
  fixed = false,
  scrollable = true,
  loading = false,
  tabNavigationContent,
  overlayContent,
  stickyBottomContent,
  metaData,
}: TitleBarContainerProps) {
  const { config } = useAppContext();
  const [subHeaderHidden, setSubHeaderHidden] = useState(false);
  const lastScrollTop = useRef(0);

  /** Hears the scrolling of every element inside. */
  function handleScrolling({ target }: UIEvent) {
    if (!(target instanceof Element)) return;
    const { scrollTop, scrollHeight } = target;
    if (!fixed && isContent(target)) {
      const move = {
        from: lastScrollTop.current,
        to: scrollTop,
        remainder: scrollHeight - scrollTop - window.innerHeight,
      };
      setSubHeaderHidden((wasHidden) => isHiddenAfterScrolling(wasHidden, move));
    }
    lastScrollTop.current = scrollTop;
  }

  /** Whoever reaches a button of the bar by the keyboard sees it. */
  function handleFocus({ target }: FocusEvent) {
    if (target.closest(".subheader")) setSubHeaderHidden(false);
  }

  const barHeight = config.get("dimensions.subHeaderHeight") || 30;
  const contentStyle = {
    ...SLIDE,
    transform: `translate3d(0, ${subHeaderHidden ? `-${barHeight}px` : "0"}, 0)`,
  };

  return (
    <div className="titlebar-container" onScrollCapture={handleScrolling} onFocusCapture={handleFocus}>
      <PageHead metaData={metaData} />
      <div className="titlebar-stretched-container">
        <div className="titlebar-content-container">
          <TitleBar titlebarConfig={{ title, buttons, hidden: subHeaderHidden }} />
          {overlayContent}
          {tabNavigationContent && (
            <div className="tabnavigation" style={contentStyle}>
              {tabNavigationContent}
            </div>
          )}
          <div
            className="titlebar-content-stretched-container"
            style={{ ...contentStyle, minHeight: scrollable ? "100%" : undefined }}
          >
            <div className={scrollable ? "scrollable-container" : "simple-container"}>
              <LoadingIndicator loading={loading} />
              <div className="content-children">{children}</div>
            </div>
          </div>
        </div>
      </div>
      {stickyBottomContent && <div className="sticky__bottom">{stickyBottomContent}</div>}
    </div>
  );
}

const isContent = ({ id, classList }: Element) =>
  id === "productlist" || classList.contains("content-children");
