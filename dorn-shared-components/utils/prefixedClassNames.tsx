import clsx, { type ClassValue } from "clsx";
import { cloneElement, isValidElement, type ReactNode } from "react";

const PACKAGE_NAME = "sc";
const PREFIXED = "sc__";

/** Puts a prefix in front of every class that does not carry the package's own yet: "button" gives "sc__button". */
export function prefixedClassNames(prefix: string, ...classes: ClassValue[]): string {
  return clsx(classes)
    .split(/\s+/)
    .filter(Boolean)
    .map((name) => (name.startsWith(PREFIXED) ? name : `${prefix}__${name}`))
    .join(" ");
}

/**
 * Every component of this package is made by `ClassNamePrefix(function Name(props) { ... })` and writes plain class
 * names. What it draws comes out prefixed, elements that were handed to it included, and its root also carries the
 * caller's `className` as it stands. The component's hooks work as ever: it is called as part of the new one.
 */
export function ClassNamePrefix<Props extends object>(
  draw: (props: Props & { className?: string }) => ReactNode,
  defaultClassName?: string,
) {
  function Prefixed(props: Props & { className?: string }): ReactNode {
    const isDefault = props.className === undefined && defaultClassName !== undefined;
    const received = isDefault ? { ...props, className: defaultClassName } : props;
    return transformWithPrefix(draw(received), received.className);
  }
  Prefixed.displayName = `Prefixed(${draw.name})`;
  return Prefixed;
}

interface ElementProps {
  className?: string;
  /** The header's class of a collapsible panel. */
  headerClass?: string;
  children?: ReactNode;
  [name: string]: unknown;
}

function transformWithPrefix(node: ReactNode, ownClassName = ""): ReactNode {
  if (!isValidElement<ElementProps>(node)) return node;
  const { className, headerClass, children, ...others } = node.props;

  const changes: Partial<ElementProps> = typeof node.type === "string" ? {} : transformElementProps(others);
  const prefix = (names: string) => `${prefixedClassNames(PACKAGE_NAME, names)} ${ownClassName}`.trim();
  const names = className || headerClass;
  // What has its prefix already stays the same element: React would want keys for a copied list of children.
  if (names && prefix(names) !== names) changes[className ? "className" : "headerClass"] = prefix(names);

  const content = prefixedContent(children);
  if (content === children) return Object.keys(changes).length > 0 ? cloneElement(node, changes) : node;
  // Handed over one by one, so that children without a key keep their place.
  return Array.isArray(content)
    ? cloneElement(node, changes, ...content)
    : cloneElement(node, changes, content);
}

/** Of the properties of a component, those that are elements and have changed. */
function transformElementProps(properties: Record<string, unknown>): Partial<ElementProps> {
  const elements = Object.entries(properties).flatMap(([name, value]) => {
    if (!isValidElement(value)) return [];
    const prefixed = transformWithPrefix(value);
    return prefixed === value ? [] : [[name, prefixed]];
  });
  return Object.fromEntries(elements);
}

function prefixedContent(content: ReactNode): ReactNode {
  if (!Array.isArray(content)) return transformWithPrefix(content);
  const prefixed = content.map(prefixedContent);
  return prefixed.some((child, position) => child !== content[position]) ? prefixed : content;
}
