import type { Locale } from "@core/locale/locale";
import type {
  Action,
  CachedAnswer,
  CachedRequestType,
  RequestType,
  SuccessData,
  Thunk,
  WithData,
} from "@core/store/action";
import { type Outcome, outcomeOf } from "./outcome";

/** An action that asks the back end. It resolves, also after a failure, when the store knows how that went. */
export type RequestThunk<State, Answer = unknown> = Thunk<State, Promise<Outcome<Answer>>>;

export interface Request<State, Type, Answer> {
  /** Dispatched first; then the same name with "_SUCCESS" and the answer, or with "_FAILURE" and the failure. */
  type: Type;
  /** Asks, and converts the answer. Whatever it throws is the request's failure. */
  send: (state: State) => Promise<Answer>;
  /** Requests of one type with different keys have nothing to do with each other. */
  key?: string;
  /** What the customer has entered. Only the same once more is a second press. */
  entry?: unknown;
  /** A step between the answer and the success action; not taken for an outdated answer. */
  beforeSuccess?: (answer: NoInfer<Answer>) => void;
}

interface Read<State, Type, Answer> extends Request<State, Type, Answer> {
  /** One of the same type, key and entry that is on its way is not sent again: its outcome is this one's too. */
  joins?: boolean;
}

interface CachedRead<State, Type, Answer> extends Pick<Request<State, Type, Answer>, "type" | "send"> {
  cacheId: string;
}

/** The ways to ask the back end for something, for a package with its state. */
export function createRequests<State extends { locale: Locale }>() {
  /** The newest request wins: the store never hears the answer of one that it has overtaken. */
  function read<Type extends Exclude<RequestType, CachedRequestType>, Answer extends SuccessData<Type>>(
    request: Read<State, Type, Answer> & WithData<Type>,
  ): RequestThunk<State, Answer> {
    return request.joins ? joinOrStart(request) : start(request);
  }

  /** Loads one entry of a cache. Who asks for an id that is on its way gets the outcome of that request. */
  function readCached<Type extends CachedRequestType, Answer extends CachedAnswer<Type>>({
    type,
    cacheId,
    send,
  }: CachedRead<State, Type, Answer>): RequestThunk<State, Answer> {
    return joinOrStart({ type, send, key: cacheId, data: { cacheId } }, { cacheId });
  }

  /** Gives up a running request, for an action that clears its place. That action lowers the loading flag. */
  function outdate(type: RequestType, key?: string): Thunk<State> {
    return (_dispatch, getState) => void runningRequests(getState).delete(nameOf({ type, key }));
  }

  /** The same for every request of these types, whatever its key. */
  function outdateAll(types: readonly RequestType[]): Thunk<State> {
    return (_dispatch, getState) => {
      for (const [name] of requestsOf(types, getState)) runningRequests(getState).delete(name);
    };
  }

  /** Resolves when none of these is running any more, and tells whether there was one to wait for. */
  function whenEnded(types: readonly RequestType[]): Thunk<State, Promise<boolean>> {
    return async (_dispatch, getState) => {
      const running = requestsOf(types, getState);
      await Promise.all(running.map(([, { outcome }]) => outcome));
      return running.length > 0;
    };
  }

  return { read, readCached, outdate, outdateAll, whenEnded };
}

interface Place {
  /** Of the cache's entry that the answer is for. */
  cacheId?: string;
  /** Whether no newer entry waits for the end of this one. */
  isLast?: () => boolean;
}

function joinOrStart<State extends { locale: Locale }, Answer>(
  request: Request<State, string, Answer> & { data?: unknown },
  place?: Place,
): RequestThunk<State, Answer> {
  return (dispatch, getState) => {
    const running = runningRequests(getState).get(nameOf(request));
    if (!running || running.entry !== entryOf(request)) return dispatch(start(request, place));
    // One type and one key: the same kind of answer.
    return running.outcome as Promise<Outcome<Answer>>;
  };
}

export function start<State extends { locale: Locale }, Answer>(
  request: Request<State, string, Answer> & { data?: unknown },
  { cacheId, isLast = () => true }: Place = {},
): RequestThunk<State, Answer> {
  return (dispatch, getState) => {
    const { type, send, beforeSuccess } = request;
    const name = nameOf(request);
    const requests = runningRequests(getState);
    const isNewest = () => requests.get(name) === running;
    // The compiler has checked names and data where the request was described.
    const tellStore = (step: string, data: unknown) => dispatch({ type: `${type}${step}`, data } as Action);

    async function ask() {
      const answer = await send(getState());
      if (isNewest()) beforeSuccess?.(answer);
      return answer;
    }

    function end(outcome: Outcome<Answer>) {
      if (!isNewest()) return outdatedBy(running.successor);
      requests.delete(name);
      const { answer, failure } = outcome;
      // The form that has sent the newer entry would show what was wrong with this one.
      if (failure && !isLast()) return outcome;
      if (failure) tellStore("_FAILURE", cacheId === undefined ? failure : { cacheId, error: failure });
      else tellStore("_SUCCESS", cacheId === undefined ? answer : { cacheId, data: answer });
      return outcome;
    }

    tellStore("", request.data);
    // The end lies outside of what can fail: a fault in handling a success is no failure of the request.
    const outcome = outcomeOf(ask, getState().locale).then(end);
    const running: Running = { outcome, entry: entryOf(request) };
    const overtaken = requests.get(name);
    if (overtaken) overtaken.successor = running;
    requests.set(name, running);
    return outcome;
  };
}

export interface Running {
  outcome: Promise<Outcome>;
  /** As text. It may hold a password, so it goes when the request ends. */
  entry?: string;
  /** The request that has overtaken this one. */
  successor?: Running;
}

/** By store, so that two pages that a server renders never meet. */
const requestsOfStores = new WeakMap<object, Map<string, Running>>();

export function runningRequests(getState: () => unknown): Map<string, Running> {
  const requests = requestsOfStores.get(getState) ?? new Map<string, Running>();
  requestsOfStores.set(getState, requests);
  return requests;
}

/** Whatever their keys. */
const requestsOf = (types: readonly string[], getState: () => unknown) =>
  [...runningRequests(getState)].filter(([name]) => types.some((type) => name.startsWith(nameOf({ type }))));

export const nameOf = ({ type, key = "" }: { type: string; key?: string }) => `${type} ${key}`;

export const entryOf = ({ entry }: { entry?: unknown }): string | undefined => JSON.stringify(entry);

export async function outdatedBy(other?: Running): Promise<Outcome<never>> {
  return { state: "outdated", failure: (await other?.outcome)?.failure };
}
