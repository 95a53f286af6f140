/*
 * Checks that the router keeps the list of cached paths in step with navigation: a replaced
 * address joins the list, a pushed one empties it.
 */
import { configureStore } from "@app/store/configureStore";
import { show, update } from "@core/testing/show";
import { expect, it } from "vitest";
import { CustomRouter } from "./CustomRouter";

it("keeps the cached paths of the page that is open", () => {
  window.history.replaceState(null, "", "/");
  let paths: string[] = [];
  globalThis.vokCore.Cache = {
    addSiteCacheUrl: (path) => paths.push(path),
    addSiteVarnishUrl: () => undefined,
    getSiteCacheUrls: () => paths,
    getSiteVarnishUrls: () => [],
    clearSiteCacheUrls: () => {
      paths = [];
    },
    clearSiteVarnishUrls: () => undefined,
  };
  show(<CustomRouter store={configureStore()} />);
  const history = globalThis.vokCore.History;

  // The listener hands on location.pathname alone, so ?x=1 does not reach the list.
  update(() => history?.replace("/p/sofa-1?x=1"));
  expect(paths).toEqual(["/p/sofa-1"]);
  update(() => history?.push("/cart"));
  expect(paths).toEqual([]);
});
