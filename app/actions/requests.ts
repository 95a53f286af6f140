import { showError, showErrorInTurn } from "@app/actions/showError";
import type { RootState } from "@app/reducer/reducers";
import { createRequests, type RequestThunk } from "@core/requests/createRequests";

export type AppRequest<Answer = unknown> = RequestThunk<RootState, Answer>;

/** How the app's actions ask the back end. */
export const { read, readCached, write, tellingEnd, outdate, outdateAll, whenEnded } =
  createRequests<RootState>(
    (failure, hasLeft) => () => (hasLeft ? showErrorInTurn : showError)(null, failure),
    ({ title, text }) =>
      (_dispatch, getState) =>
        showErrorInTurn(title, getState().locale.getMessage(text)),
  );
