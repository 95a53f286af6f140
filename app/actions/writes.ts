import { showError, showErrorInTurn } from "@app/actions/showError";
import type { RootState } from "@app/reducer/reducers";
import { createWrites } from "@core/requests/createWrites";

/** How the app's actions change something at the back end. */
export const { write, tellingEnd } = createWrites<RootState>(
  (failure, hasLeft) => () => (hasLeft ? showErrorInTurn : showError)(null, failure),
  ({ title, text }) =>
    (_dispatch, getState) =>
      showErrorInTurn(title, getState().locale.getMessage(text)),
);
