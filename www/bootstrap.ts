import "./environment";
import { tellUnreachable } from "@app/start/tellUnreachable";
import { reloadOnce } from "@app/utils/reloadOnce";
import type { Config } from "@core/configuration/configuration";
import { emptyConfig } from "@core/configuration/emptyConfig";
import { mergeTables } from "@core/configuration/mergeTables";
import { newTask } from "@core/newTask";
import { storage } from "@core/storage/storage";
import { dressPage } from "./dressPage";
import { ensureToken, sendFirstRequests } from "./firstRequests";
import { hideResetLink } from "./hideResetLink";
import { configurationTables, readHostSettings } from "./hostSettings";
import { pageIsStyled } from "./pageIsStyled";

hideResetLink();
const hostSettings = readHostSettings();
const tables = configurationTables(hostSettings);
const config: Config = { ...emptyConfig, ...mergeTables(...tables) };
dressPage(hostSettings);
void openShop();

async function openShop() {
  const { isNative, isSSRClient } = globalThis.vokCore.Env;
  // The phone app waits for the phone first, and a page from the server has its data already.
  const startsEarly = !isNative && !isSSRClient;
  const answers = startsEarly ? await sendFirstRequests(config) : {};
  if (startsEarly) await pageIsStyled();
  if (isSSRClient) await pageIsPainted();
  if (isSSRClient) void newTask().then(() => ensureToken(config));
  const shop = await import("./openShop").catch(startAnew);
  // Each step is a task of its own, so that taps and scrolling come in between.
  await newTask();
  if (isSSRClient) {
    globalThis.__PRELOADED_STATE__ = readServerState();
    await newTask();
  }
  shop?.openShop(tables, answers);
}

/**
 * What the server has drawn is shown before a script brings it to life. A page in the background is not painted, nor
 * is one in another site's frame while that is out of view.
 */
async function pageIsPainted() {
  const isInFrame = window !== window.top;
  if (!document.hidden && !isInFrame) await new Promise(requestAnimationFrame);
  await newTask();
}

/** Nothing where the page was cut off on its way. */
function readServerState() {
  try {
    return JSON.parse(document.getElementById("__PRELOADED_STATE__")?.textContent ?? "");
  } catch {
    return undefined;
  }
}

/** A release may have taken the shop's script away after the page had set out; a second failure has another cause. */
async function startAnew(reason: unknown): Promise<undefined> {
  console.error(reason);
  if (!(await reloadOnce(storage))) tellUnreachable(config);
}
