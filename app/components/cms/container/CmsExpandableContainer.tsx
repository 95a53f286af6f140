/*
 * Holds the open or closed state of a list whose entries the caller draws through a callback. A
 * press on the header flips the state and starts a transition, which a timer ends. The entries are
 * rendered while the list is open or a transition runs, so on closing they stay mounted, but
 * inert, until the timer fires.
 */
import type { CmsLinkComponent, CmsLinkContainer } from "@core/cms/types";
import { Markup } from "@core/markup/Markup";
import clsx from "clsx";
import { type ReactNode, useEffect, useState } from "react";

interface CmsExpandableContainerProps {
  component: CmsLinkContainer;
  /** Draws the list. */
  renderNavEntries: (components: CmsLinkComponent[]) => ReactNode;
}

/**
 * In milliseconds. A closing animation that takes longer than this would be cut off, because the
 * entries are removed then.
 */
const TRANSITION_TIME = 300;

/** A heading that shows and hides the list below it; the list is closed at first. */
export function CmsExpandableContainer({ component, renderNavEntries }: CmsExpandableContainerProps) {
  const { title = "", components = [] } = component;
  const [isExpanded, setExpanded] = useState(false);
  const [transition, setTransition] = useState<"enter" | "leave">();

  // A press during a running transition changes its direction, which clears the old timer and
  // starts a full new one; unmounting clears it too.
  useEffect(() => {
    if (!transition) return;
    const timer = setTimeout(() => setTransition(undefined), TRANSITION_TIME);
    return () => clearTimeout(timer);
  }, [transition]);

  function toggle() {
    setExpanded(!isExpanded);
    setTransition(isExpanded ? "leave" : "enter");
  }

  const name = `cmssubnavigation__list--expanded-${transition}`;
  return (
    <div className="cmsexpandable__container">
      <button type="button" className="cmssubnavigation__header" aria-expanded={isExpanded} onClick={toggle}>
        <span className="btn--expand">
          <span className="burger-menu-item" />
          <span className="burger-menu-item" />
          <span className="burger-menu-item" />
        </span>
        <Markup tagName="span" className="title" html={title} />
        <span className={clsx("expander__indicator", isExpanded && "expander__indicator--expanded")}>
          <span className="minus" />
        </span>
      </button>
      <div className="cmssubnavigation__list">
        {(isExpanded || transition) && (
          <div className={clsx(transition && [name, `${name}-active`])} inert={!isExpanded}>
            {renderNavEntries(components)}
          </div>
        )}
      </div>
    </div>
  );
}
