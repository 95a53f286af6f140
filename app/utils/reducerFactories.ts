import { actiontypes } from "@app/actiontypes";
import type { Failure } from "@core/requests/outcome";
import type { Cached, CachedAnswer, CachedRequestType, Reducer, RequestType } from "@core/store/action";
import { requestReducers } from "@core/store/reducerFactories";
import type { ErrorDetails } from "@core/transport/types";

/** An error that forms map onto their fields carries `type` "server". */
export type StoredError = ErrorDetails & Pick<Failure, "unanswered"> & { type?: "server" };

/** One entry of a per-id cache, with the cache's name in front of its first three members. */
export type RequestCacheEntry<Name extends string = string, Data = unknown> = {
  [Key in `${Name}Data`]: Data | null;
} & { [Key in `${Name}Loading`]: boolean } & { [Key in `${Name}Error`]: Failure | null } & {
  /** The cache's request counter at the time of the request. */
  cacheIndex: number;
  /** Milliseconds since 1970 at the last success. */
  fetchTime?: number;
};

export type RequestCache<Name extends string = string, Data = unknown> = Record<
  string,
  RequestCacheEntry<Name, Data>
>;

const { stepReader, errorReducer, lastAnswerFactory, loadingFactory, successFactory } = requestReducers(
  actiontypes,
  true,
);

export { lastAnswerFactory, loadingFactory, successFactory };

export function errorFactory(
  name: RequestType<keyof typeof actiontypes>,
  options: { type?: "server" } = {},
): Reducer<(Failure & StoredError) | null> {
  return errorReducer(name, (failure) => (options.type ? { ...failure, type: options.type } : failure));
}

/** Whether the last request has failed, until the next one starts. */
export function failedFactory(name: RequestType<keyof typeof actiontypes>): Reducer<boolean> {
  const read = stepReader(name);
  return (state = false, action) => {
    const { step } = read(action);
    return step ? step === "failure" : state;
  };
}

/** Whether the last request that ended has succeeded; unlike a success flag it stays while the next one runs. */
export function hasSucceeded(name: RequestType<keyof typeof actiontypes>): Reducer<boolean> {
  const read = stepReader(name);
  return (state = false, action) => {
    const { step } = read(action);
    return step === "success" || (state && step !== "failure");
  };
}

const cacheSizes: Record<string, number> = { common: 10, productcell: 10, product: 20 };
const DEFAULT_CACHE_SIZE = 10;

/** A cache of answers by id; the oldest requests make room for new ones. */
export function cacheFactory<Name extends string, Type extends CachedRequestType>(
  name: Name,
  requestName: Type,
  sizeKey: string = name,
): Reducer<RequestCache<Name, CachedAnswer<Type>>> {
  type Data = CachedAnswer<Type>;
  const read = stepReader<Cached<Data>, { cacheId: string; error: Failure }, { cacheId: string }>(
    requestName,
  );
  const limit = cacheSizes[sizeKey] ?? DEFAULT_CACHE_SIZE;
  const loadingKey = `${name}Loading` as const;

  function entryOf(data: Data | null, loading: boolean, error: Failure | null, others?: object) {
    const members = { [`${name}Data`]: data, [loadingKey]: loading, [`${name}Error`]: error };
    // The compiler can't follow names that are put together.
    return { ...others, ...members } as RequestCacheEntry<Name, Data>;
  }

  function withRequest(cache: RequestCache<Name, Data>, cacheId: string) {
    // Counted from the entries, so that every store has its own count, also one that a server has filled.
    const cacheIndex = Math.max(-1, ...Object.values(cache).map((entry) => entry.cacheIndex)) + 1;
    const entries = Object.entries({ ...cache, [cacheId]: entryOf(null, true, null, { cacheIndex }) });
    const hasRoom = entries.length < limit;
    return Object.fromEntries(
      entries.filter(([, entry]) => hasRoom || entry[loadingKey] || entry.cacheIndex > cacheIndex - limit),
    );
  }

  return (state = {}, action) => {
    const current = read(action);
    switch (current.step) {
      case "request":
        return withRequest(state, current.data.cacheId);
      case "success": {
        const { cacheId, data } = current.data;
        return {
          ...state,
          [cacheId]: entryOf(data, false, null, { ...state[cacheId], fetchTime: Date.now() }),
        };
      }
      case "failure": {
        const { cacheId, error } = current.data;
        return { ...state, [cacheId]: entryOf(null, false, error, state[cacheId]) };
      }
      default:
        return state;
    }
  };
}
