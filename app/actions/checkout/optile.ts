/*
 * Talks to the payment service through `doOptileRequest`, each call as a read with its own action
 * type. No address is built here: callers pass in the list address or a link. Fetching the options
 * and the form uses "get", while validating and choosing a network post a body.
 */
import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { checkout } from "@app/api/checkout";
import type { NetworkListAnswer, OperationAnswer, ValidationAnswer } from "@core/checkout/PaymentNetwork";

export function getOptilePaymentOptions(listAddress: string): AppRequest<NetworkListAnswer> {
  return read({
    type: actiontypes.REQUEST_OPTILE_PAYMENTOPTIONS,
    send: ({ config }) => checkout(config).doOptileRequest<NetworkListAnswer>(listAddress, "get"),
  });
}

/** The fields that a network asks for, as markup. */
export function getOptileForm(link: string): AppRequest<string> {
  return read({
    type: actiontypes.REQUEST_OPTILE_FORM,
    async send({ config }) {
      const form = await checkout(config).doOptileRequest(link, "get");
      // A parsed object or a missing answer rejects here, so a success always carries a string,
      // though it may be empty.
      if (typeof form !== "string") throw new Error("The localized form is no text");
      return form;
    },
  });
}

export function sendOptileValidation(link: string, account: object): AppRequest<ValidationAnswer> {
  return read({
    type: actiontypes.REQUEST_OPTILE_VALIDATION,
    send: ({ config }) => checkout(config).doOptileRequest<ValidationAnswer>(link, "post", account),
  });
}

/** Tells the service which network pays. A later choice must get through while an earlier one is unanswered. */
export function setOptilePaymentOption(link: string, body?: object): AppRequest<OperationAnswer> {
  // Hence a `read`, although it posts.
  return read({
    type: actiontypes.REQUEST_PUT_OPTILE_PAYMENTOPTIONS,
    send: ({ config }) => checkout(config).doOptileRequest<OperationAnswer>(link, "post", body),
  });
}
