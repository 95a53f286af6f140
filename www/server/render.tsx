import "./pageGlobals";
import { App } from "@app/components/app/App";
import { createRoutes } from "@app/routes";
import { CustomRouter } from "@app/routing/CustomRouter";
import { fetchScreens } from "@app/routing/fetchScreens";
import { appTags, iconVersion, rootAttributes, sharingTags } from "@app/start/hostPage";
import { configureStore } from "@app/store/configureStore";
import { transformMessages } from "@app/utils/commonutils";
import { Cache } from "@core/Cache";
import type { StaticContext } from "@core/router/RouterContext";
import { getAppData } from "@shared/actions/appData";
import { initConfig, setConfig } from "@shared/actions/config";
import { renderToString } from "react-dom/server";
import { Provider } from "react-redux";
import { configurationTables, type HostSettings } from "../hostSettings";
import { BackEndFailure } from "./BackEndFailure";
import { sourceOf } from "./moduleSources";
import { pageState } from "./pageState";

export interface PageRequest {
  /** One of those that the server was given. */
  hostname: string;
  /** Path and query. */
  url: string;
  hostSettings: HostSettings;
}

export interface RenderedPage {
  status: number;
  redirect?: string;
  title: string;
  /** Of the page's root element. */
  attributes: Record<string, string>;
  /** Contents of the sharing tags by property. */
  sharingTags: Record<string, string>;
  appTags: ReturnType<typeof appTags>;
  iconVersion: string;
  /** Tags that the screens add to the page's head. */
  head: string;
  markup: string;
  /** The source files that the browser loads late: the shop itself, and the screens that come on demand. */
  sources: string[];
  /** The store as JSON, for the browser to go on with. */
  state: string;
}

/** React writes the tags that belong into the page's head in front of the markup. */
const headTags = /^(?:<(?:meta|link)[^>]*>|<title>[^<]*<\/title>)*/;

/** The page's main picture, or else its first, goes ahead of the scripts, which are larger and less urgent. */
function firstPicture(markup: string): string {
  const main = markup.slice(Math.max(0, markup.indexOf("data-main-picture")));
  const [, sources, type] = main.match(/<source srcSet="([^"]*)" type="([^"]*)"/) ?? [];
  if (!sources) return "";
  const attribute = /\dx$/.test(sources) ? "imagesrcset" : "href";
  return `<link rel="preload" as="image" ${attribute}="${sources}" type="${type}" fetchpriority="high"/>`;
}

/** Draws one page, among globals of its own. */
export async function render({ hostname, url, hostSettings }: PageRequest): Promise<RenderedPage> {
  const store = configureStore();
  globalThis.reduxStore = store;
  await store.dispatch(initConfig(...configurationTables(hostSettings), hostname));
  // That has taken the host for the back end.
  store.dispatch(setConfig({ baseUrl: hostSettings.settings?.baseUrl }));
  const { config } = store.getState();
  globalThis.vokCore.Cache = new Cache(config);
  await store.dispatch(getAppData(transformMessages)).catch(({ message }: Error) => {
    throw new BackEndFailure(message);
  });
  globalThis.vokCore.isReady = true;
  const screens = await fetchScreens(store, createRoutes(config), url);

  const context: StaticContext = {};
  const drawn = renderToString(
    <Provider store={store}>
      <CustomRouter store={store} location={url} context={context}>
        <App />
      </CustomRouter>
    </Provider>,
  );
  const failures = screens.flatMap(({ outcomes }) => outcomes.flatMap(({ failure }) => failure ?? []));
  const [trouble] = failures.filter(({ unanswered }) => unanswered);
  // An address that has moved leads on all the same.
  if (trouble && !context.url) throw new BackEndFailure(`It lacks an answer (${trouble.message})`);
  const [head = ""] = drawn.match(headTags) ?? [];
  return {
    status: context.status ?? 200,
    redirect: context.url,
    title: config.get("title") ?? "",
    attributes: rootAttributes(config),
    sharingTags: sharingTags(config),
    appTags: appTags(config),
    iconVersion: iconVersion(config),
    head: firstPicture(drawn) + head,
    markup: drawn.slice(head.length),
    sources: ["openShop.ts", ...screens.flatMap(({ screen }) => sourceOf(screen) ?? [])],
    state: pageState(store.getState()),
  };
}
