import { messagesOf } from "@core/locale/getMessage";
import { outcomeOf } from "@core/requests/outcome";
import { getInitialData } from "./appData";
import type { SharedRequest } from "./requests";

/**
 * The values of a text editor's form: the text as it was written. The locale's texts are rewritten for this setting,
 * and one that was saved like that would be wrong in every other.
 */
export function getWrittenText(code: string): SharedRequest<{ messageValue: string }> {
  return (dispatch, getState) =>
    outcomeOf(async () => {
      const { answer, failure } = await dispatch(getInitialData());
      // An empty field in place of an unknown text would be saved over it.
      if (!answer?.messages) throw failure ?? new Error("The answer holds no texts.");
      return { messageValue: messagesOf(answer)(code) };
    }, getState().locale);
}
