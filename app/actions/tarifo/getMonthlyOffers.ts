/*
 * Loads the offers of a month for the store.
 */
import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { tarifo } from "@app/api/tarifo";
import { readableFailure } from "@core/requests/outcome";
import type { OfferMonth } from "@core/tarifo/types";

/** Without a month the back end gives the present one. */
export function getMonthlyOffers(month?: OfferMonth): AppRequest {
  return read({
    type: actiontypes.REQUEST_MONTHLYOFFERS,
    // Success and failure both carry the month that was asked for, so the outcome can be assigned
    // to it. The rejection has to be rebuilt for this, since the reason alone does not name the
    // month.
    send: ({ config, locale }) =>
      tarifo(config)
        .getMonthlyOffers(month)
        .then(
          ({ offers }) => ({ offers, month }),
          (reason) => Promise.reject({ ...readableFailure(reason, locale), month }),
        ),
  });
}
