/** The record dispatched to the store; `data` is the payload, or the error of a failure. */
export interface Action<Data = unknown> {
  type: string;
  data?: Data;
}

/** An asynchronous action creator's function: the store runs it and returns its result. */
export type Thunk<State, Result = void> = (dispatch: Dispatch<State>, getState: () => State) => Result;

export interface Dispatch<State> {
  <Result>(thunk: Thunk<State, Result>): Result;
  <Dispatched extends Action>(action: Dispatched): Dispatched;
}

export type Reducer<State> = (state: State | undefined, action: Action) => State;

/**
 * The payload of an action as its reducer knows it. Actions travel through the store untyped; the creator
 * that dispatches a type and the reducer that answers it agree on the payload, and this is where it is named.
 */
export function payloadOf<Data>(action: Action): Data {
  return action.data as Data;
}

/** A reducer map's state record. */
export type StateOf<Reducers> = {
  [Key in keyof Reducers]: Reducers[Key] extends Reducer<infer State> ? State : never;
};
