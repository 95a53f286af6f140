/*
 * Draws a heading either from a message code or from markup. The code is looked at first, and that
 * way returns at once with only the level, the classes and fallBack; bold and the touch handlers
 * belong to the way with markup.
 */
import { Markup } from "@core/markup/Markup";
import clsx from "clsx";
import type { TouchEventHandler } from "react";
import Message from "./Message";

type Level = "h1" | "h2" | "h3" | "h4" | "h5" | "h6";

interface HeadlineProps {
  type?: Level | Uppercase<Level>;
  /** Message code; takes the place of `text`. */
  code?: string;
  fallBack?: string;
  /** Markup. */
  text?: string;
  bold?: boolean;
  borderBottom?: boolean;
  className?: string;
  onTouchStart?: TouchEventHandler;
  onTouchMove?: TouchEventHandler;
  onTouchEnd?: TouchEventHandler;
}

/**
 * Levels four to six have no entry and add no class.
 */
const levelClasses: Partial<Record<Level, string>> = {
  h1: "headline-1",
  h2: "headline-2",
  h3: "headline-3",
};

export function Headline({
  type = "h3",
  code,
  fallBack,
  text,
  bold = false,
  borderBottom = false,
  className,
  ...touchHandlers
}: HeadlineProps) {
  // Lower case serves both as the element's name and as the key of levelClasses, so H1 and h1 give
  // the same heading.
  const Heading = type.toLowerCase() as Level;
  const classes = clsx(className, levelClasses[Heading], borderBottom && "borderbottom") || undefined;
  if (code) return <Message tagName={Heading} code={code} fallBack={fallBack} className={classes} />;

  return bold ? (
    <Heading className={classes} {...touchHandlers}>
      <Markup tagName="b" html={text} />
    </Heading>
  ) : (
    <Markup tagName={Heading} className={classes} {...touchHandlers} html={text} />
  );
}
