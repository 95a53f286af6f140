import { type AppRequest, read, tellingEnd } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { tarifo } from "@app/api/tarifo";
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

/** The same by the customer's own hand; the card's page shows a failure to whoever is still there. */
export const enterTarifo = (card: TarifoData) => tellingEnd(loginTarifo(card), { failureShownBy: "screen" });
