/** What `npm run build` has made. */
export const webBuild = new URL("../../dist/web/", import.meta.url);
export const serverBundle = new URL("../../dist/server/server.js", import.meta.url);
