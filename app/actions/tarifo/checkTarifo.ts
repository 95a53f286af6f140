import { type AppRequest, read } from "@app/actions/requests";
import { tellingEnd } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { tarifo } from "@app/api/tarifo";
import type { TarifoData } from "@core/tarifo/types";

/** Asks whether number and name belong together, without logging the card in. The newest card counts. */
export function checkTarifo(card: TarifoData): AppRequest<TarifoData> {
  const check = read({
    type: actiontypes.TARIFO_CHECK,
    entry: card,
    joins: true,
    async send({ config }) {
      await tarifo(config).checkData(card);
      return card;
    },
  });
  return tellingEnd(check, { failureShownBy: "screen" });
}
