/*
 * Links a card to the customer's account and stores it on the device once the back end has agreed.
 */
import type { AppRequest } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { tarifo } from "@app/api/tarifo";
import type { TarifoData } from "@core/tarifo/types";
import { storeCard } from "./storedCard";

/** Links the card to the account of the customer who is logged in. */
export function assignTarifo(card: TarifoData): AppRequest<void> {
  return write({
    type: actiontypes.TARIFO_ASSIGN,
    entry: card,
    async send({ config }) {
      await tarifo(config).assign(card);
    },
    // send returns nothing, so the card to store is the one that was passed in, not one from the
    // answer.
    beforeSuccess: () => storeCard(card),
    failureShownBy: "screen",
    successNotice: { title: "tarifo.tarifoMerge.title", text: "tarifo.successMessage" },
  });
}
