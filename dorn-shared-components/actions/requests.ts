import { createRequests, type RequestThunk } from "@core/requests/createRequests";
import type { SharedState } from "@shared/reducers/reducers";

export type SharedRequest<Answer = unknown> = RequestThunk<SharedState, Answer>;

/** How the shared package's actions ask the back end for something. */
export const { read, readCached, outdate, outdateAll } = createRequests<SharedState>();
