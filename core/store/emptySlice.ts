import type { Reducer } from "./action";

/** The state of a feature that the shop does not have yet. */
export const emptySlice: Reducer<Record<string, never>> = (state = {}) => state;
