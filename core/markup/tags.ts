export interface Attribute {
  name: string;
  /** As it is written, without its quotes. */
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
  const attributes = written.matchAll(/([^\s"'>/=]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+)))?/g);
  return Array.from(attributes, ([text, name = "", doubleQuoted, singleQuoted, unquoted]) => ({
    name: name.toLowerCase(),
    value: doubleQuoted ?? singleQuoted ?? unquoted,
    text,
  }));
}

export function attribute(name: string, value: string): Attribute {
  return { name, value, text: `${name}="${value.replaceAll('"', "&quot;")}"` };
}

export function without(attributes: Attribute[], ...names: string[]): Attribute[] {
  return attributes.filter(({ name }) => !names.includes(name));
}

/** Removes comments, also those across lines. */
export function stripHtmlComments(markup: string): string {
  return markup.replace(/<!--[\s\S]*?-->/g, "");
}
