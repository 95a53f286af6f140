import type { Failure } from "@core/requests/outcome";
import type { Action, ActionType, Reducer, RequestType, SuccessData } from "./action";

type Step = "request" | "success" | "failure" | "reset";

/** One step of a request as its reducers see it. */
type RequestStep<Answer, Failed, Asked> =
  | { step: "request"; data: Asked }
  | { step: "reset" | undefined }
  | { step: "success"; data: Answer }
  | { step: "failure"; data: Failed };

/** The factories for the fields that follow the requests of one action table. */
export function requestReducers<Table extends Readonly<Record<string, string>>>(
  table: Table,
  answersReset: boolean,
) {
  type Name = RequestType<keyof Table>;

  /** Tells which step of this request an action is. */
  function stepReader<Answer, Failed = Failure, Asked = unknown>(name: string) {
    const steps = new Map<string | undefined, Step>([
      [table[name], "request"],
      [table[`${name}_SUCCESS`], "success"],
      [table[`${name}_FAILURE`], "failure"],
      [answersReset ? table[`${name}_RESET`] : undefined, "reset"],
    ]);
    // The compiler can't follow names that are put together.
    return ({ type, data }: Action) =>
      ({ step: steps.get(type), data }) as RequestStep<Answer, Failed, Asked>;
  }

  /** True while any of the requests runs; the end of one ends it for all. */
  function loadingFactory(...names: Name[]): Reducer<boolean> {
    const readers = names.map((name) => stepReader(name));
    return (state = false, action) => {
      const step = readers.map((read) => read(action).step).find(Boolean);
      return step ? step === "request" : state;
    };
  }

  /** Whether the last request has succeeded, or with `data` its answer. */
  function successFactory(name: Name): Reducer<boolean>;
  function successFactory<Type extends Name>(
    name: Type,
    options: { data: true },
  ): Reducer<NonNullable<SuccessData<Type>> | null>;
  function successFactory(name: Name, options?: { data: true }): unknown {
    const read = stepReader(name);
    const none = options ? null : false;
    return (state: unknown = none, action: Action) => {
      const current = read(action);
      if (current.step === "success") return options ? (current.data ?? null) : true;
      return current.step ? none : state;
    };
  }

  /** Keeps the last answer also while a new one is on its way. */
  function lastAnswerFactory<Type extends Name>(name: Type): Reducer<NonNullable<SuccessData<Type>> | null> {
    const read = stepReader<SuccessData<Type>>(name);
    return (state = null, action) => {
      const current = read(action);
      if (current.step === "success") return current.data ?? null;
      return current.step === "failure" ? null : state;
    };
  }

  /** What `keep` makes of the last failure, until the next step of the request. */
  function errorReducer<Kept>(
    name: Name,
    keep: (failure: Failure) => Kept,
    clearedBy?: ActionType,
  ): Reducer<Kept | null> {
    const read = stepReader(name);
    return (state = null, action) => {
      const current = read(action);
      if (current.step === "failure") return keep(current.data);
      return current.step || action.type === clearedBy ? null : state;
    };
  }

  return { stepReader, loadingFactory, successFactory, lastAnswerFactory, errorReducer };
}
