/*
 * Checks how path, parameters and hash of a link form one path of the app: a lone "#" stays
 * single, and a password reset loses its parameters.
 */
import { expect, it } from "vitest";
import { universalLinkPath } from "./phoneStart";

it.each([
  [{ path: "/p/123", params: {}, hash: "" }, "/p/123"],
  [{ path: "/p/123", params: { a: "1", b: "2" }, hash: "top" }, "/p/123?a=1&b=2#top"],
  [{ path: "/p/123", params: {}, hash: "#" }, "/p/123#"],
  [
    { path: "/account/resetPassword", params: { token: "secret", tokenId: "7" }, hash: "" },
    "/account/resetPassword",
  ],
])("opens the link %j at %s", (link, path) => {
  expect(universalLinkPath(link)).toBe(path);
});
