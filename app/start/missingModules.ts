import { showErrorMessage } from "@app/actions/errorActions";
import { staticText } from "@app/components/error/Maintenance";
import type { ShopStore } from "@app/store/configureStore";
import { forgetReload, reloadOnce } from "@app/utils/reloadOnce";
import { environment } from "@core/environment";
import { whenModuleIsMissing } from "@core/loadModule";
import { storage } from "@core/storage/storage";
import { changesEnded } from "@core/transport/send";

/** A page that has stood for so long did not need another reload. */
const RECOVERED_AFTER = 60_000;
const LONGEST_WAIT = 5000;

/** From now on a page that lacks a module reloads once, or says that the shop can't be reached. */
export function recoverMissingModules(store: ShopStore): void {
  whenModuleIsMissing(async () => {
    // Without the shop a reload would leave the customer with nothing at all.
    if (await isShopThere()) {
      await changesEnded();
      if (reloadOnce(storage)) return;
    }
    tellUnreachable(store);
  });
  setTimeout(() => forgetReload(storage), RECOVERED_AFTER);
}

/** The phone app has its files with it. */
async function isShopThere(): Promise<boolean> {
  if (environment().isNative) return true;
  const options = { method: "HEAD", cache: "no-store", signal: AbortSignal.timeout(LONGEST_WAIT) } as const;
  return fetch("/version.json", options).then(
    ({ ok }) => ok,
    () => false,
  );
}

/** In the words of the page that the customer sees while the shop is down. */
function tellUnreachable({ dispatch, getState }: ShopStore) {
  const { config, locale } = getState();
  const text = (code: string) => locale.getMessage(code, staticText(config, code));
  dispatch(
    showErrorMessage(
      text("error.500.headLine1"),
      `${text("error.500.subHeader1")}<br/>${text("error.500.subHeader2")}`,
    ),
  );
}
