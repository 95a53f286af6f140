import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { type ComponentProps, type ElementType, memo, type ReactNode } from "react";

/** What is given besides goes to the `Message` of the code. */
interface TextProps extends Omit<ComponentProps<typeof Message>, "code"> {
  /** Message code; takes the place of the children. */
  code?: string;
  children?: ReactNode;
  type?: "A" | "B" | "C";
  variant?: "normal" | "label";
}

/** A body text in one of the package's type styles. */
export const Text = memo(
  ClassNamePrefix(function Text({
    code,
    children,
    tagName = "span",
    type = "A",
    variant = "normal",
    className,
    ...message
  }: TextProps) {
    const classes = clsx("text", `-type${type}`, `-${variant}`, className);
    if (code) return <Message {...message} code={code} tagName={tagName} className={classes} />;
    const Element: ElementType = tagName;
    return <Element className={classes}>{children}</Element>;
  }),
);
