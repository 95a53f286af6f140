import type { RootState } from "@app/reducer/reducers";
import { createRequests, type RequestThunk } from "@core/requests/createRequests";

export type AppRequest<Answer = unknown> = RequestThunk<RootState, Answer>;

/** How the app's actions ask the back end for something. */
export const { read, readCached, outdate, outdateAll, whenEnded } = createRequests<RootState>();
