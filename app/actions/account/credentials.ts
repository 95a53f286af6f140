/*
 * Changes the customer's e-mail address or password through write, each with its own success
 * notice. A new e-mail address is also the customer's new name, so it needs a second step that a
 * password does not.
 */
import type { AppRequest } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { account, type PasswordChange } from "@app/api/account";
import { oauth } from "@shared/api/oauth";
import { getCurrentUser } from "./currentUser";
import { forCustomer } from "./forCustomer";

export function changeEmail(email: string): AppRequest {
  return async (dispatch, getState) => {
    const { config } = getState();
    const outcome = await dispatch(
      forCustomer(
        write({
          type: actiontypes.CHANGE_EMAIL,
          entry: email,
          send: () => account(config).changeEmail(email),
          successNotice: { title: "changeemail.success.title", text: "changeemail.success.message" },
        }),
      ),
    );
    if (outcome.state === "done") {
      // The same customer goes on under another name.
      oauth(config).oAuthStorageHandler.removeTokenOwner();
      // getCurrentUser compares the user's name with the stored token owner, so the old owner has
      // to be removed first. The caller does not wait for this answer.
      void dispatch(getCurrentUser());
    }
    return outcome;
  };
}

export function changePassword(change: PasswordChange): AppRequest {
  return forCustomer(
    write({
      type: actiontypes.CHANGE_PASSWORD,
      entry: change,
      send: ({ config }) => account(config).changePassword(change),
      successNotice: { title: "changepassword.success.title", text: "changepassword.success.message" },
    }),
  );
}
