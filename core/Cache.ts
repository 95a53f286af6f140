/*
 * Keeps two lists of paths, one for the site cache and one for Varnish. Loading code adds to them,
 * duplicates included, and the getters return each path once. Clearing does not empty a list but
 * refills it with its fixed paths and the page's current one.
 */
import type { Config } from "./configuration/configuration";
import { environment, type SiteCacheHook } from "./environment";

/** Collects what the current screen has loaded, so that an editor can refresh it in the back end's caches. */
export class Cache implements SiteCacheHook {
  /**
   * Built once from the config, then only copied.
   */
  private readonly alwaysShown: string[];
  private siteCacheUrls: string[] = [];
  private siteVarnishUrls: string[] = [];

  /**
   * The fixed paths must be set before the first clearing, which spreads them.
   */
  constructor(config: Config) {
    this.alwaysShown = pathsOfEveryScreen(config);
    this.clearSiteCacheUrls();
    this.clearSiteVarnishUrls();
  }

  addSiteCacheUrl(path: string) {
    this.siteCacheUrls.push(path);
  }

  addSiteVarnishUrl(path: string) {
    this.siteVarnishUrls.push(path);
  }

  /**
   * A `Set` keeps the order of first appearance, and callers get a new array.
   */
  getSiteCacheUrls(): string[] {
    return [...new Set(this.siteCacheUrls)];
  }

  getSiteVarnishUrls(): string[] {
    return [...new Set(this.siteVarnishUrls)];
  }

  /**
   * Reads the address at the moment of the call, so a new screen's path is included only after the
   * navigation.
   */
  clearSiteCacheUrls() {
    this.siteCacheUrls = [...this.alwaysShown, ...currentPath()];
  }

  clearSiteVarnishUrls() {
    this.siteVarnishUrls = ["/rest/mobile/v2/initialData", ...currentPath()];
  }
}

function pathsOfEveryScreen(config: Config): string[] {
  const country = config.get("countryCode");
  // Country `at` and root `_root` give `at_root`.
  const navigationRoot = `${country}${config.get("cms.navigationroot")}`;
  const mobile = `/m/mobile/${country}/v1`;
  return [
    `${mobile}/messages/?context=CLIENT_MOBILE`,
    `${mobile}/initialData`,
    `${mobile}/cms/page/mobile_addtocartpage`,
    `/api/v3/${config.get("baseSite")}/configuration/features`,
    `${mobile}/navigation/cms?id=${navigationRoot}`,
    `${mobile}/cms/component/special-offer-info-text`,
    `${mobile}/cms/page/mobile_footpage`,
    `${mobile}/navigation`,
  ];
}

function currentPath(): string[] {
  // There is no window to ask during server rendering.
  const path = environment().isSSR ? "" : window.location.pathname;
  return path ? [path] : [];
}
