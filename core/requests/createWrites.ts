import { currentVisit } from "@core/history/currentVisit";
import type { Locale } from "@core/locale/locale";
import { newTask } from "@core/newTask";
import type { CachedRequestType, RequestType, SuccessData, Thunk, WithData } from "@core/store/action";
import {
  entryOf,
  nameOf,
  outdatedBy,
  type Request,
  type RequestThunk,
  type Running,
  runningRequests,
  start,
} from "./createRequests";
import { type Failure, namesField, type Outcome, outcomeOf } from "./outcome";

/** How the customer learns of the end. */
interface Telling {
  /**
   * Unless given, a failure opens the error dialog. "form": only when no error names a field. "screen": not while
   * the customer is on the page, which has a form of its own for it. "caller": never, for it opens its own dialog
   * wherever the customer is, or nobody waits for this request.
   */
  failureShownBy?: ShownBy;
  /** What a customer who has gone on must still learn of a success, or they would send it again. */
  successNotice?: Notice;
  /** Unless given, the newest entry stands for those before it, as of one password, and only its end is told. */
  eachCounts?: boolean;
}

type ShownBy = "form" | "screen" | "caller";

/** The codes of two texts. */
export interface Notice {
  title: string;
  text: string;
}

/** The way to change something at the back end, for a package with its state and its error dialog. */
export function createWrites<State extends { locale: Locale; sharedAccount: { formOwner: number } }>(
  showFailure: (failure: Failure, hasLeft: boolean) => Thunk<State>,
  showNotice: (notice: Notice) => Thunk<State>,
) {
  /**
   * Changes something at the back end. A second press while it runs sends nothing and ends as outdated. Another entry
   * waits for the end of the one before it, so that the back end keeps what was entered last.
   */
  function write<Type extends Exclude<RequestType, CachedRequestType>, Answer extends SuccessData<Type>>(
    request: Request<State, Type, Answer> & Telling & WithData<Type>,
  ): RequestThunk<State, Answer> {
    return async (dispatch, getState) => {
      const requests = runningRequests(getState);
      const name = nameOf(request);
      const lastName = `${name} last`;
      // The store hears first that a request has ended, and may have it sent again at once.
      const before = requests.has(name) ? requests.get(lastName) : undefined;
      const entry = entryOf(request);
      if (before && before.entry === entry) return outdatedBy(before);

      const isLast = () => requests.get(lastName) === turn;
      const { formOwner } = getState().sharedAccount;
      async function takeTurn(): Promise<Outcome<Answer>> {
        if (before) await before.outcome;
        const { sharedAccount, locale } = getState();
        // What one customer has entered must not reach the account of the next.
        if (formOwner !== sharedAccount.formOwner) return outcomeOf(() => Promise.reject(), locale);
        return dispatch(start(request, { isLast }));
      }
      const outcome = dispatch(tellingEnd(takeTurn, request, isLast, before));
      const turn: Running = { outcome, entry };
      requests.set(lastName, turn);
      return outcome.finally(() => isLast() && requests.delete(lastName));
    };
  }

  /** Opens the dialog that the end of a request needs, which depends on whether the customer is still there. */
  function tellingEnd<Answer>(
    request: RequestThunk<State, Answer>,
    { failureShownBy, successNotice, eachCounts }: Telling,
    isLast = () => true,
    before?: Running,
  ): RequestThunk<State, Answer> {
    return async (dispatch) => {
      const visit = currentVisit();
      const outcome = await dispatch(request);
      const isOlder = !isLast();
      // Its success would be taken for that of the newer entry, which tells it when it fails itself.
      if (isOlder && (outcome.state === "done" || !eachCounts)) return outcome;

      const hasLeft = isOlder || visit !== currentVisit();
      if (outcome.state === "done" && successNotice && hasLeft) dispatch(showNotice(successNotice));
      if (outcome.state === "failed") {
        const isInDialog = needsDialog(outcome.failure, failureShownBy, hasLeft);
        const silenced = (await before?.outcome)?.state === "done" && successNotice;
        if (silenced) {
          const tell = () => dispatch(showNotice(silenced));
          // After the dialog of this failure it would be taken for this entry's success.
          if (isInDialog) tell();
          else void newTask().then(tell);
        }
        if (isInDialog) dispatch(showFailure(outcome.failure, hasLeft || Boolean(silenced)));
      }
      return outcome;
    };
  }

  return { write, tellingEnd };
}

function needsDialog(failure: Failure, shownBy: ShownBy | undefined, hasLeft: boolean): boolean {
  if (!shownBy || (hasLeft && shownBy !== "caller")) return true;
  return shownBy === "form" && !namesField(failure);
}
