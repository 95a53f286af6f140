// A filter is one segment of a path. The browser shows "v_color-red-blue", the back end reads "red-blue-v_color".

/** A filter path of the browser, for a request. */
export function getRequestFacets(path: string): string {
  return path.replace(/(^|\/)(v_[^/-]*)-([^/]*)/gi, "$1$3-$2");
}
