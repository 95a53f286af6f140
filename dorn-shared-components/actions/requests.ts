import { loadInBackground } from "@core/loadModule";
import { createRequests, type RequestThunk } from "@core/requests/createRequests";
import type { SharedState } from "@shared/reducers/reducers";
import { showErrors } from "./errors";

export type SharedRequest<Answer = unknown> = RequestThunk<SharedState, Answer>;

/** How the shared package's actions ask the back end. */
export const { read, readCached, write, outdate, outdateAll } = createRequests<SharedState>(
  ({ errors }) =>
    // The list leaves out what names a field, and here no form shows it.
    showErrors({ errors: errors.map(({ field: _field, ...error }) => error) }),
  (notice) => (dispatch) =>
    void loadInBackground(() => import("./openNotice")).then(
      (module) => module && dispatch(module.openNotice(notice)),
    ),
);
