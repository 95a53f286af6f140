import { showError, showErrorInTurn } from "@app/actions/showError";
import type { RootState } from "@app/reducer/reducers";
import { createWrites } from "@core/requests/createWrites";

// The first page changes nothing at the back end, so it takes its requests from there.
export { type AppRequest, outdate, outdateAll, read, readCached, whenEnded } from "./reads";

/** How the app's actions change something there. */
export const { write, tellingEnd } = createWrites<RootState>(
  (failure, hasLeft) => () => (hasLeft ? showErrorInTurn : showError)(null, failure),
  ({ title, text }) =>
    (_dispatch, getState) =>
      showErrorInTurn(title, getState().locale.getMessage(text)),
);
