import { environment } from "@core/environment";
import { Action, type History, type Update } from "history";
import { redirectTo } from "./redirectTo";
import type { EnhancedHistory } from "./types";

/** Gives the history its stack of visited paths. Its listener must be the first: all others read the stack. */
export function actionTypeEnhancer(history: History): EnhancedHistory {
  const stack = [history.location.pathname];
  const entries = browserEntries(history);
  let position = 0;
  let visits = 0;
  let visitedPage = history.location.pathname;
  let lastAction = "push";
  let skipsNextChange = false;
  let skipsThisChange = false;
  let backTarget: string | null = null;
  let browserBackTarget: string | null = null;

  history.listen((change) => {
    if (!environment().isSSR) document.getElementById("amazon-proxy-root")?.remove();
    // A skip holds for one change: what follows it in the same breath is drawn.
    skipsThisChange = skipsNextChange;
    skipsNextChange = false;
    entries.follow(change);
    if (change.action !== Action.Replace && change.location.pathname !== visitedPage) visits += 1;
    visitedPage = change.location.pathname;
    visit(currentPath(), change.action.toLowerCase());
    if (leadsOn(change)) browserBackTarget = null;
    followPendingRedirect(change.action);
  });

  return Object.assign(history, {
    getLastAction: () => lastAction,
    shouldRender() {
      const mayDraw = !skipsThisChange && !skipsNextChange;
      skipsThisChange = false;
      skipsNextChange = false;
      return mayDraw;
    },
    setSkipNextRender(skip: boolean) {
      skipsNextChange = skip;
      skipsThisChange = false;
    },
    redirectOnBack(path: string) {
      backTarget = path;
    },
    redirectOnBrowserBack(path: string) {
      browserBackTarget = path;
    },
    getCurrentPath: currentPath,
    getPreviousPath: () => stack[lastAction === "pop" ? position + 1 : position - 1] ?? null,
    getHistoryStack: () => stack,
    countVisits: () => visits,
    hasEarlierPage: () => entries.countBefore() > 0,
  });

  function currentPath() {
    return history.location.pathname + history.location.search;
  }

  function visit(path: string, action: string) {
    lastAction = action;
    if (stack[position - 1] === path) {
      position -= 1;
      if (lastAction !== "replace") lastAction = "pop";
    } else if (stack[position + 1] === path) {
      position += 1;
    } else if (stack[position] !== path) {
      if (lastAction !== "replace") position += 1;
      stack.splice(position, stack.length, path);
    }
  }

  function followPendingRedirect(action: Action) {
    if (action === Action.Pop && browserBackTarget !== null) {
      const target = browserBackTarget;
      browserBackTarget = null;
      goBackToUrlAndRemoveHistory(target);
    } else if (backTarget !== null) {
      const target = backTarget;
      backTarget = null;
      redirectTo(history, target);
    }
  }

  /**
   * Ends on the path as if nothing had been opened after it: steps back to the entry before it, from where the
   * path is pushed. Where no such entry exists, the path takes the place of the current location.
   */
  function goBackToUrlAndRemoveHistory(path: string): boolean {
    if (stack.lastIndexOf(path) === stack.length - 1) return false;

    const target = stack.lastIndexOf(path, position);
    const isFirst = target === 0;
    const steps = position - target + (isFirst ? 0 : 1);
    if (steps === 0) return false;

    if (target < 0 || steps > entries.countBefore()) {
      history.replace(path);
      return true;
    }
    skipsNextChange = true;
    if (!isFirst) backTarget = path;
    history.go(-steps);
    return true;
  }
}

/** A link from outside sets the app's address itself: that comes as a pop, but to an entry without a key of its own. */
const leadsOn = ({ action, location }: Update) => action === Action.Push || location.key === "default";

/**
 * Counts the entries that the browser really holds before the current one. The visited paths can't tell:
 * returning to the first address with its query, for example, counts there as a new visit.
 */
function browserEntries(history: History) {
  const keys = [history.location.key];
  let current = 0;
  return {
    countBefore: () => current,
    follow({ action, location: { key } }: Update) {
      if (action === Action.Pop && keys.includes(key)) {
        current = keys.indexOf(key);
        return;
      }
      // Stepping to an entry from before a reload: what lies behind it is unknown, so nothing is counted on.
      if (action === Action.Pop) current = 0;
      if (action === Action.Push) current += 1;
      // The entries after a replaced one stay.
      keys.splice(current, action === Action.Replace ? 1 : keys.length, key);
    },
  };
}
