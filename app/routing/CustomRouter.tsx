import { setPublicMethods } from "@app/start/publicMethods";
import type { ShopStore } from "@app/store/configureStore";
import { environment } from "@core/environment";
import { createHistory } from "@core/history/createHistory";
import { actionTypeEnhancer } from "@core/history/enhancedHistory";
import type { EnhancedHistory } from "@core/history/types";
import { Router } from "@core/router/Router";
import type { StaticContext } from "@core/router/RouterContext";
import { type ReactNode, useState } from "react";

interface CustomRouterProps {
  store: ShopStore;
  /** The requested address; on the server only. */
  location?: string;
  /** Takes what the screens report to the server. */
  context?: StaticContext;
  children?: ReactNode;
}

/** Gives the page its one history and draws the screens under it. */
export function CustomRouter({ store, location, context, children }: CustomRouterProps) {
  const [history] = useState(() => openHistory(store, location));
  return (
    <Router history={history} staticContext={context}>
      {children}
    </Router>
  );
}

function openHistory(store: ShopStore, requestedAddress?: string): EnhancedHistory {
  const history = actionTypeEnhancer(createHistory(requestedAddress));
  globalThis.vokCore.History = history;
  if (!environment().isSSR) history.listen(({ location }) => followSiteCache(history, location.pathname));
  setPublicMethods(store, history);
  return history;
}

/** The paths whose cached answers belong to the page; a replaced address adds to it, a new page starts anew. */
function followSiteCache(history: EnhancedHistory, path: string) {
  const cache = globalThis.vokCore.Cache;
  if (history.getLastAction() === "replace") {
    cache?.addSiteCacheUrl(path);
    cache?.addSiteVarnishUrl(path);
  } else {
    cache?.clearSiteCacheUrls();
    cache?.clearSiteVarnishUrls();
  }
}
