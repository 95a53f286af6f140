import "./environment";
import { dressPage } from "./dressPage";
import { ensureToken, sendFirstRequests } from "./firstRequests";
import { hideResetLink } from "./hideResetLink";
import { configurationTables, readHostSettings } from "./hostSettings";
import { pageIsStyled } from "./pageIsStyled";

hideResetLink();
const hostSettings = readHostSettings();
const tables = configurationTables(hostSettings);
dressPage(hostSettings);
void openShop();

async function openShop() {
  const { isNative, isSSRClient } = globalThis.vokCore.Env;
  // The phone app waits for the phone first, and a page from the server has its data already.
  const startsEarly = !isNative && !isSSRClient;
  const answers = startsEarly ? await sendFirstRequests(...tables) : {};
  if (startsEarly) await pageIsStyled();
  if (isSSRClient) void ensureToken(...tables);
  const shop = await import("./openShop").catch(startAnew);
  shop?.openShop(tables, answers);
}

/** A release may have taken the shop's script away after the page had set out; a second failure has another cause. */
function startAnew(reason: unknown): undefined {
  console.error(reason);
  const [visit] = performance.getEntriesByType("navigation");
  const isSecondTry = visit instanceof PerformanceNavigationTiming && visit.type === "reload";
  if (navigator.onLine && !isSecondTry) location.reload();
}
