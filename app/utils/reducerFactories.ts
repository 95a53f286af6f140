import { actiontypes } from "@app/actiontypes";
import { payloadOf, type Reducer } from "@core/store/action";
import {
  answerReducer,
  errorReducer,
  loadingReducer,
  requestFamily,
  successReducer,
} from "@core/store/reducerFactories";
import type { ErrorDetails } from "@core/transport/types";

/** An error that forms map onto their fields carries `type` "server". */
export type StoredError = ErrorDetails & { type?: "server" };

type CacheIds = Record<string, unknown>;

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

const familyOf = (name: string) => requestFamily(actiontypes, name, true);

export const loadingFactory = (name: string): Reducer<boolean> => loadingReducer(familyOf(name));

export function errorFactory(name: string, options: { type?: "server" } = {}): Reducer<StoredError | null> {
  return errorReducer<StoredError>(familyOf(name), (action) => {
    const failure = payloadOf<ErrorDetails | undefined>(action);
    return options.type ? { ...failure, type: options.type } : (failure ?? null);
  });
}

export function successFactory(name: string): Reducer<boolean>;
export function successFactory<Data>(name: string, options: { data: true }): Reducer<Data | null>;
export function successFactory<Data>(
  name: string,
  options: { data?: boolean } = {},
): Reducer<boolean> | Reducer<Data | null> {
  return options.data ? answerReducer<Data>(familyOf(name)) : successReducer(familyOf(name));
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
  let requestCount = 0;

  const entry = (data: unknown, loading: boolean, error: unknown) => ({
    [`${name}Data`]: data,
    [`${name}Loading`]: loading,
    [`${name}Error`]: error,
  });

  return (state = {}, action) => {
    if (action.type !== request && action.type !== success && action.type !== failure) return state;
    const {
      cacheId,
      data = null,
      error = null,
    } = payloadOf<{ cacheId: string; data?: Data; error?: unknown }>(action);

    const next: CacheIds = { ...state };
    if (action.type === request) {
      next[cacheId] = { ...entry(null, true, null), cacheIndex: requestCount };
      if (Object.keys(next).length >= limit) dropOldEntries(next, requestCount - limit);
      requestCount += 1;
    } else if (action.type === success) {
      next[cacheId] = { ...state[cacheId], ...entry(data, false, null), fetchTime: Date.now() };
    } else {
      next[cacheId] = { ...state[cacheId], ...entry(null, false, error) };
    }
    return next as RequestCache<Name, Data>;
  };

  function dropOldEntries(cache: CacheIds, newestDropped: number) {
    for (const [cacheId, value] of Object.entries(cache)) {
      const { cacheIndex, [`${name}Loading` as `${string}Loading`]: loading } = value as RequestCacheEntry;
      if (!loading && cacheIndex <= newestDropped) delete cache[cacheId];
    }
  }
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
  const slice = getState()[sliceKey] as Record<string, RequestCache | undefined>;
  const entry = slice[`${name}States`]?.[cacheId];
  if (!entry || entry[`${name}Error`]) return {};
  return { cachedDataState: entry[`${name}Data`], cachedLoadingState: entry[`${name}Loading`] };
}
