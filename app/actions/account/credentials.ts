import { type AppRequest, write } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { account, type PasswordChange } from "@app/api/account";
import { forCustomer } from "./forCustomer";

export function changeEmail(email: string): AppRequest {
  return forCustomer(
    write({ type: actiontypes.CHANGE_EMAIL, send: ({ config }) => account(config).changeEmail(email) }),
  );
}

export function changePassword(change: PasswordChange): AppRequest {
  return forCustomer(
    write({
      type: actiontypes.CHANGE_PASSWORD,
      send: ({ config }) => account(config).changePassword(change),
    }),
  );
}
