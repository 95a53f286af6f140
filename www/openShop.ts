import { getCmsPageAlone } from "@app/actions/cms";
import { appSetup } from "@app/app";
import type { ConfigurationTable } from "@core/configuration/configuration";
import type { RequestResult } from "@core/transport/types";
import { TrackingHelper } from "@core/utils/tracking";
import { UrlHelper } from "@core/utils/url";
import type { FirstAnswers } from "./firstRequests";

export function openShop(
  tables: [ConfigurationTable, ConfigurationTable],
  { startPage, screen }: FirstAnswers = {},
): void {
  globalThis.vokCore.Utils = { UrlHelper: new UrlHelper(), TrackingHelper: new TrackingHelper() };
  appSetup(...tables, screen);
  startPage?.then(takeStartPage);
}

/** Puts the start page into the store while texts and features may still be on their way. */
async function takeStartPage({ answer }: RequestResult) {
  const store = globalThis.reduxStore;
  // The screen takes the answer itself when it is drawn first.
  if (!store || !answer?.ok || globalThis.vokCore.isReady) return;
  const { config } = store.getState();
  await store.dispatch(getCmsPageAlone(config.get("cms.frontpage") ?? ""));
}
