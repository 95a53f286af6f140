/*
 * Draws a content box with an optional title above it. The title is rendered as markup, and an
 * empty one leaves out its wrappers altogether, while the padded body is drawn even without
 * children.
 */
import { Markup } from "@core/markup/Markup";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import type { ReactNode } from "react";

interface ContentBoxWrapperProps {
  /** Markup. */
  title: string;
  className: string;
  children?: ReactNode;
}

export const ContentBoxWrapper = ClassNamePrefix(function ContentBoxWrapper({
  title,
  className,
  children,
}: ContentBoxWrapperProps) {
  return (
    <div className={clsx("contentbox", className)}>
      {title && (
        <div className="title-outer-wrapper">
          <div className="title-wrapper">
            <Markup className="title" html={title} />
          </div>
        </div>
      )}
      <div className="_p-s4-x-sm-up _p-s4-b-sm-up _p-s2-x-sm-down _p-s2-b-sm-down">{children}</div>
    </div>
  );
});
