/*
 * Renders a headline from finished markup or, failing that, from a message code by way of
 * `Message`. With neither it renders nothing, so callers need no check of their own.
 */
import type { MarkupValue } from "@core/markup/fillMarkup";
import { Markup, type MarkupTagName } from "@core/markup/Markup";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { memo } from "react";

interface HeadlineProps {
  /** Markup; wins over `code`. */
  text?: string;
  /** Message code; shown itself while it has no text. */
  code?: string;
  messageParams?: readonly MarkupValue[];
  size?: keyof typeof sizeClasses;
  tagName?: MarkupTagName;
  className?: string;
}

const sizeClasses = {
  headline1: "headline -h1 _m-s2-y",
  headline2: "headline -h2",
  headline3: "headline -h3",
  headline4: "headline -h4",
  headline5: "headline -h5",
};

export const Headline = memo(
  ClassNamePrefix(function Headline({
    text,
    code,
    messageParams,
    size,
    tagName = "span",
    className,
  }: HeadlineProps) {
    // Without a `size` no headline style is applied, only `className`.
    const classes = clsx(size && sizeClasses[size], className);
    // An empty `text` counts as missing, so the code gets its turn.
    if (text) return <Markup tagName={tagName} className={classes} html={text} />;
    if (!code) return null;
    // `Message` falls back to an empty text by default; passing the code keeps a missing text
    // visible.
    const message = { code, fallBack: code, messageParams, tagName };
    return <Message {...message} className={classes} />;
  }),
);
