import { type AppRequest, write } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { tarifo } from "@app/api/tarifo";
import type { TarifoData } from "@core/tarifo/types";

/** Asks whether number and name belong together, without logging the card in. */
export function checkTarifo(card: TarifoData): AppRequest<TarifoData> {
  return write({
    type: actiontypes.TARIFO_CHECK,
    async send({ config }) {
      await tarifo(config).checkData(card);
      return card;
    },
    failureShownBy: "screen",
  });
}
