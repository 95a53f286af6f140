import { actiontypes } from "@app/actiontypes";
import { payloadOf, type Reducer } from "@core/store/action";
import { errorReducer, requestReducers } from "@core/store/reducerFactories";
import type { ErrorDetails } from "@core/transport/types";
import { get } from "es-toolkit/compat";

/** An error that forms map onto their fields carries `type` "server". */
export type StoredError = ErrorDetails & { type?: "server" };

/** One entry of a per-id cache, with the cache's name in front of its first three members. */
export type RequestCacheEntry<Name extends string = string, Data = unknown> = {
  [Key in `${Name}Data`]: Data | null;
} & { [Key in `${Name}Loading`]: boolean } & { [Key in `${Name}Error`]: unknown } & {
  /** The cache's request counter at the time of the request. */
  cacheIndex: number;
  /** Milliseconds since 1970 at the last success. */
  fetchTime?: number;
};

export type RequestCache<Name extends string = string, Data = unknown> = Record<
  string,
  RequestCacheEntry<Name, Data>
>;

const { familyOf, lastAnswerFactory, loadingFactory, successFactory } = requestReducers(actiontypes, true);

export { lastAnswerFactory, loadingFactory, successFactory };

export function errorFactory(name: string, options: { type?: "server" } = {}): Reducer<StoredError | null> {
  return errorReducer<StoredError>(familyOf(name), (action) => {
    const failure = payloadOf<ErrorDetails | undefined>(action);
    return options.type ? { ...failure, type: options.type } : (failure ?? null);
  });
}

const cacheSizes: Record<string, number> = { common: 10, productcell: 10, product: 20 };
const DEFAULT_CACHE_SIZE = 10;

/** A cache of answers by id; the oldest requests make room for new ones. */
export function cacheFactory<Name extends string, Data = unknown>(
  name: Name,
  requestName: string,
  sizeKey: string = name,
): Reducer<RequestCache<Name, Data>> {
  const { request, success, failure } = familyOf(requestName);
  const limit = cacheSizes[sizeKey] ?? DEFAULT_CACHE_SIZE;
  const loadingKey = `${name}Loading` as const;
  let requestCount = 0;

  return (state = {}, action) => {
    if (action.type !== request && action.type !== success && action.type !== failure) return state;
    const {
      cacheId,
      data = null,
      error = null,
    } = payloadOf<{ cacheId: string; data?: Data; error?: unknown }>(action);

    const withEntry = (answer: Data | null, loading: boolean, reason: unknown, others: object) => {
      const members = { [`${name}Data`]: answer, [loadingKey]: loading, [`${name}Error`]: reason };
      // The compiler can't follow names that are put together.
      const entry = { ...others, ...members } as RequestCacheEntry<Name, Data>;
      return { ...state, [cacheId]: entry };
    };
    if (action.type === success) {
      return withEntry(data, false, null, { ...state[cacheId], fetchTime: Date.now() });
    }
    if (action.type === failure) return withEntry(null, false, error, { ...state[cacheId] });

    const cache = withEntry(null, true, null, { cacheIndex: requestCount });
    const newestDropped = requestCount - limit;
    requestCount += 1;
    if (Object.keys(cache).length < limit) return cache;
    const kept = Object.entries(cache).filter(
      ([, entry]) => entry[loadingKey] || entry.cacheIndex > newestDropped,
    );
    return Object.fromEntries(kept);
  };
}

export interface CachedRequest<Data = unknown> {
  cachedDataState?: Data | null;
  cachedLoadingState?: boolean;
}

/** What a cache holds for an id; empty when the last request for it failed, so that it is asked again. */
export function getStateFromCache<State extends object>(
  getState: () => State,
  cacheId: string,
  sliceKey: keyof State,
  name: string,
): CachedRequest {
  const entry: RequestCacheEntry | undefined = get(getState(), [sliceKey, `${name}States`, cacheId]);
  if (!entry || entry[`${name}Error`]) return {};
  return { cachedDataState: entry[`${name}Data`], cachedLoadingState: entry[`${name}Loading`] };
}
