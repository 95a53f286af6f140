import type { Action } from "./action";

/**
 * Tells the store how a request goes: its type first, then the type with "_SUCCESS" and the answer, or with
 * "_FAILURE" and the error. Resolves with the answer, or with nothing after a failure.
 */
export async function dispatchRequest<Answer>(
  dispatch: (action: Action) => unknown,
  type: string,
  send: () => Promise<Answer>,
): Promise<Answer | undefined> {
  dispatch({ type });
  let data: Answer;
  try {
    data = await send();
  } catch (error) {
    dispatch({ type: `${type}_FAILURE`, data: error });
    return undefined;
  }
  dispatch({ type: `${type}_SUCCESS`, data });
  return data;
}
