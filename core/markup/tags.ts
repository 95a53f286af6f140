export interface Attribute {
  name: string;
  /** Only of a quoted value, as it is written. */
  value?: string;
  /** The whole attribute as it stands in the tag. */
  text: string;
}

/** Rewrites the attributes of every opening tag of a name; what only looks like a tag inside a value stays. */
export function replaceTags(
  markup: string,
  tagName: string,
  rewrite: (attributes: Attribute[]) => Attribute[],
): string {
  return markup.replace(
    /<([a-z][^\s/>]*)((?:=\s*"[^"]*"|=\s*'[^']*'|=(?!\s*["'])|[^=>])*)>/gi,
    (tag: string, name: string, written: string) => {
      if (name.toLowerCase() !== tagName) return tag;
      const attributes = readAttributes(written);
      const rewritten = rewrite(attributes);
      return rewritten === attributes ? tag : `<${[name, ...rewritten.map(({ text }) => text)].join(" ")}>`;
    },
  );
}

function readAttributes(written: string): Attribute[] {
  const attributes = written.matchAll(/([^\s"'>/=]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|[^\s"'>]+))?/g);
  return Array.from(attributes, ([text, name = "", doubleQuoted, singleQuoted]) => ({
    name,
    value: doubleQuoted ?? singleQuoted,
    text,
  }));
}

export function attribute(name: string, value: string): Attribute {
  return { name, value, text: `${name}="${value.replaceAll('"', "&quot;")}"` };
}

export function without(attributes: Attribute[], name: string): Attribute[] {
  return attributes.filter((entry) => entry.name !== name);
}

/** Removes comments, also those across lines. */
export function stripHtmlComments(markup: string): string {
  return markup.replace(/<!--[\s\S]*?-->/g, "");
}
