import { correctProtocolRelativeUrl } from "./address";

/** A category can begin with the same word, but it ends with its code. */
const FILE = /^[/#!]*(medias\/[^?#]*(?:\.[a-z\d]{2,5}(?:[?#].*)?$|\?context=.*))/i;

/**
 * The address of a link as editors write it, in the form that the shop's rules know: without what browsers read over,
 * which is blanks around it, line breaks and tabs in it and capitals in its scheme. No screen leads to a file, for
 * files lie at the back end.
 */
export function writtenAddress(written: string, fileHost?: string): string {
  const address = written
    .trim()
    .replace(/[\t\n\r]/g, "")
    .replace(/^[a-z][a-z\d+.-]*:/i, (scheme) => scheme.toLowerCase());
  const [, file] = address.match(FILE) ?? [];
  return fileHost && file ? `${fileHost}/${file}` : correctProtocolRelativeUrl(address);
}
