import type { RootState } from "@app/reducer/reducers";
import { REST_TIMEOUT_ERROR } from "@core/transport/types";

// Every answer holds the whole basket, so the last one that arrives must also be the last one that was made.

type BasketName = "cart" | "reservation" | "wishlist";

export interface Turn {
  /** The change as text. */
  name?: string;
  isRunning: boolean;
  /** Others have gone on without its answer, which may be old by the time it comes. */
  isOvertaken?: boolean;
  /** Resolves when the next one may start. */
  isOver: Promise<void>;
}

/** Milliseconds after which the others go on without a change that hangs. */
const PATIENCE = 10_000;
/** Milliseconds after which the customer is told, and may make it again. Some browsers wait for minutes. */
const LIMIT = 60_000;

/**
 * Makes a change when the one before it has ended. An answer that is old by then gives way to what `load` finds.
 * Rejects, and changes nothing, when the customer has gone before their turn.
 */
export async function takeTurn<Answer>(
  basket: BasketName,
  getState: () => RootState,
  change: (turn: Turn) => Promise<Answer>,
  { load, name }: { load?: () => Promise<Answer>; name?: string } = {},
): Promise<Answer> {
  const { customer } = getState().account;
  const turns = turnsOf(getState);
  const before = turns[basket];
  let end = () => {};
  const isOver = new Promise<void>((resolve) => {
    end = resolve;
  });
  const turn: Turn = { name, isRunning: true, isOver };
  turns[basket] = turn;

  let patience: ReturnType<typeof setTimeout> | undefined;
  try {
    if (before?.isRunning) {
      await before.isOver;
      before.isOvertaken = before.isRunning;
    }
    if (customer && customer !== getState().account.customer) throw new Error("The customer has gone.");
    patience = setTimeout(end, PATIENCE);
    const answer = await change(turn);
    return turn.isOvertaken && load ? await loadAfterChanges(basket, getState, load) : answer;
  } finally {
    clearTimeout(patience);
    turn.isRunning = false;
    end();
  }
}

/** The same for a change that is one request. */
export const sendInTurn = <Answer>(
  basket: BasketName,
  getState: () => RootState,
  send: () => Promise<Answer>,
  load: () => Promise<Answer>,
): Promise<Answer> => takeTurn(basket, getState, () => inTime(send()), { load });

/** Without an answer in time it fails as any request that has run out of time. */
export async function inTime<Answer>(answer: Promise<Answer>): Promise<Answer> {
  let limit: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_resolve, reject) => {
    limit = setTimeout(reject, LIMIT, REST_TIMEOUT_ERROR);
  });
  return Promise.race([answer, end]).finally(() => clearTimeout(limit));
}

/** The change that was asked for last, until it has ended. */
export function runningTurn(basket: BasketName, getState: () => RootState): Turn | undefined {
  const turn = turnsOf(getState)[basket];
  return turn?.isRunning ? turn : undefined;
}

/** Loads when the running changes have ended, and once more when another one has come in between. */
export async function loadAfterChanges<Answer>(
  basket: BasketName,
  getState: () => RootState,
  load: () => Promise<Answer>,
): Promise<Answer> {
  const turn = turnsOf(getState)[basket];
  if (turn?.isRunning) await turn.isOver;
  const wasRunning = turn?.isRunning;
  const answer = await load();
  const isNewest = turnsOf(getState)[basket] === turn && turn?.isRunning === wasRunning;
  return isNewest ? answer : loadAfterChanges(basket, getState, load);
}

const turnsOfStores = new WeakMap<object, Partial<Record<BasketName, Turn>>>();

function turnsOf(getState: () => RootState) {
  const turns = turnsOfStores.get(getState) ?? {};
  turnsOfStores.set(getState, turns);
  return turns;
}
