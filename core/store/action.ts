import type { Failure } from "@core/requests/outcome";

/** The names of a request: its start, and how it has ended. */
export type Steps<Name extends string> = Name | `${Name}_SUCCESS` | `${Name}_FAILURE`;

/** The tables of action names; the app and the shared package each add theirs. */
// biome-ignore lint/suspicious/noEmptyInterface: filled where the tables stand
export interface ActionTables {}

/**
 * The `data` of actions, by name. The file of the reducer that reads it adds the line:
 *
 *     declare module "@core/store/action" {
 *       interface ActionData {
 *         GET_NAVIGATION_SUCCESS: CategoryNode[];
 *       }
 *     }
 *
 * Without a line a failure action carries its `Failure`, and any other action nothing.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled where the reducers stand
export interface ActionData {}

/** The success data of a request whose answers are kept by id; its request and failure name the id too. */
export interface Cached<Answer> {
  cacheId: string;
  data: Answer;
}

export type ActionType = { [Table in keyof ActionTables]: keyof ActionTables[Table] }[keyof ActionTables];

/** The names that begin a request: those that have a failure action. */
export type RequestType<Type = ActionType> = Type extends `${infer Name extends ActionType}_FAILURE`
  ? Name
  : never;

/** The requests whose answers are kept by id. */
export type CachedRequestType = {
  [Type in RequestType]: SuccessData<Type> extends Cached<unknown> ? Type : never;
}[RequestType];

/** What a request must succeed with; anything, while no reducer reads it. */
export type SuccessData<Type extends string> = `${Type}_SUCCESS` extends keyof ActionData
  ? ActionData[`${Type}_SUCCESS`]
  : unknown;

export type CachedAnswer<Type extends string> =
  SuccessData<Type> extends Cached<infer Answer> ? Answer : never;

type DataOf<Type> = Type extends keyof ActionData
  ? ActionData[Type]
  : Type extends CachedRequestType
    ? { cacheId: string }
    : Type extends `${CachedRequestType}_FAILURE`
      ? { cacheId: string; error: Failure }
      : Type extends `${string}_FAILURE`
        ? Failure
        : undefined;

/** The record dispatched to the store. A look at `type` tells the compiler what `data` is. */
export type Action<Type = ActionType> = Type extends unknown ? { type: Type } & WithData<Type> : never;

export type WithData<Type> =
  undefined extends DataOf<Type> ? { data?: DataOf<Type> } : { data: DataOf<Type> };

/** An asynchronous action creator's function: the store runs it and returns its result. */
export type Thunk<State, Result = void> = (dispatch: Dispatch<State>, getState: () => State) => Result;

export interface Dispatch<State> {
  <Result>(thunk: Thunk<State, Result>): Result;
  <Type extends ActionType>(action: { type: Type } & WithData<NoInfer<Type>>): unknown;
}

export type Reducer<State> = (state: State | undefined, action: Action) => State;

/** A reducer map's state record. */
export type StateOf<Reducers> = {
  [Key in keyof Reducers]: Reducers[Key] extends Reducer<infer State> ? State : never;
};
