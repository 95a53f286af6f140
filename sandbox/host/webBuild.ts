/** What the build has made for browsers and phones. */
export const webBuild = new URL("../../dist/web/", import.meta.url);
