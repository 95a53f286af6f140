import { type AppRequest, read } from "@app/actions/requests";
import { tellingEnd } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { tarifo } from "@app/api/tarifo";
import type { AppThunk } from "@app/reducer/reducers";
import type { TarifoData } from "@core/tarifo/types";
import { storeCard } from "./storedCard";

/** The shop also logs cards in by itself, so the newest login counts and its failure is the caller's to show. */
export function loginTarifo(card: TarifoData): AppRequest<TarifoData> {
  return read({
    type: actiontypes.REQUEST_LOGINTARIFO,
    async send({ config }) {
      await tarifo(config).login(card);
      return card;
    },
    beforeSuccess: storeCard,
  });
}

/**
 * The account's card, whenever the shop learns of it. One that is in use already stays as it is: its holder may be
 * at the till, or about to change their name.
 */
export function loginLinkedTarifo(card: TarifoData): AppThunk {
  return (dispatch, getState) => {
    const { loggedIn, tarifoData } = getState().tarifo;
    const isInUse = loggedIn && String(tarifoData.tfNr) === String(card.tfNr);
    if (!isInUse) void dispatch(loginTarifo(card));
  };
}

/** The same by the customer's own hand; the card's page shows a failure to whoever is still there. */
export const enterTarifo = (card: TarifoData) => tellingEnd(loginTarifo(card), { failureShownBy: "screen" });
