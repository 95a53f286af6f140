import { showError } from "@app/actions/showError";
import type { RootState } from "@app/reducer/reducers";
import { createRequests, type RequestThunk } from "@core/requests/createRequests";

export type AppRequest<Answer = unknown> = RequestThunk<RootState, Answer>;

/** How the app's actions ask the back end. */
export const { read, readCached, write, tellingEnd, outdate, outdateAll, whenEnded } =
  createRequests<RootState>(
    (failure) => () => showError(null, failure),
    ({ title, text }) =>
      (_dispatch, getState) =>
        showError(title, getState().locale.getMessage(text)),
  );
