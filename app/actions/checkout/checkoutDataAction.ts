import type { AppRequest } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { checkout } from "@app/api/checkout";
import { convertErrorDetails } from "@app/utils/checkoututils";
import type { CheckoutContent } from "@core/checkout/CheckoutContent";
import { readableFailure } from "@core/requests/outcome";

/** Posts the content as a step has changed it. The step shows a failure, and moves on after a success. */
export function checkoutDataAction(content: CheckoutContent): AppRequest<CheckoutContent> {
  return write({
    type: actiontypes.REQUEST_CHECKOUT_DATA,
    data: content,
    send: ({ config, locale }) =>
      checkout(config)
        .data(content)
        .catch((reason) => {
          const failure = readableFailure(reason, locale);
          throw { ...convertErrorDetails(failure), unanswered: failure.unanswered };
        }),
    failureShownBy: "screen",
  });
}
