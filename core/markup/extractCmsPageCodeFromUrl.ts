/** The code of the content page that an address names, with all that follows it. */
export function extractCmsPageCodeFromUrl(url = ""): string | undefined {
  return url.match(/.*(?:\/c\/|(?:#!|#\/!|\/)cmspage\/code\/)(.*)$/)?.[1];
}
