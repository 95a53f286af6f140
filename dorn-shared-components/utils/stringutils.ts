/** Lets the lines of a text run on, with a blank in place of each line-break tag. */
export function removeBreakLine(text?: string | null): string {
  return text?.replace(/<\/*br(?: ?\/)?>/g, " ") ?? "";
}

export function containsCaseInsensitive(text?: string | null, part?: string | null): boolean {
  return !!text && !!part && text.toLowerCase().includes(part.toLowerCase());
}
