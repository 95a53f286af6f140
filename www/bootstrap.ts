import "./environment";
import { dressPage } from "./dressPage";
import { sendFirstRequests } from "./firstRequests";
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
  const shop = await import("./openShop");
  shop.openShop(tables, answers);
}
