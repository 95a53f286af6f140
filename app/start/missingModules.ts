import { showErrorMessage } from "@app/actions/errorActions";
import { staticText } from "@app/components/error/staticErrorMessages";
import type { ShopStore } from "@app/store/configureStore";
import { forgetReload, reloadOnce } from "@app/utils/reloadOnce";
import { isDrawnByServer } from "@core/environment";
import { whenModuleIsMissing } from "@core/loadModule";
import { storage } from "@core/storage/storage";

/** A page that has stood for so long did not need another reload. */
const RECOVERED_AFTER = 60_000;

/** From now on a page that lacks a module reloads once, or says that the shop can't be reached. */
export function recoverMissingModules(store: ShopStore): void {
  whenModuleIsMissing(async () => {
    if (!(await reloadOnce(storage))) openUnreachableDialog(store);
  });
  // One that has not come alive yet still waits for its modules.
  setTimeout(() => !isDrawnByServer() && forgetReload(storage), RECOVERED_AFTER);
}

/** In the words of the page that the customer sees while the shop is down. */
function openUnreachableDialog({ dispatch, getState }: ShopStore) {
  const { config, locale } = getState();
  const text = (code: string) => locale.getMessage(code, staticText(config, code));
  dispatch(
    showErrorMessage(
      text("error.500.headLine1"),
      `${text("error.500.subHeader1")}<br/>${text("error.500.subHeader2")}`,
    ),
  );
}
