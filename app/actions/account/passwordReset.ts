/*
 * Builds the requests of a password reset: asking for the mail, checking the token of its link,
 * and setting the new password. The check is a read and leaves the password alone; the other two
 * are writes that show their failure at the form and a notice on success. A reset by code goes
 * through `account`, one by token through `users`.
 */
import { type AppRequest, read } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { account, type ResetByCode } from "@app/api/account";
import { type ResetByToken, users } from "@app/api/users";
import type { PasswordResetToken } from "@core/account/types";
import { nameFields } from "@shared/api/nameFields";

/** The mail carries a code to type into the phone app, or a link with a token. */
export type ResetMode = "code" | "token";

export function forgotPassword(
  request: { email: string },
  mode: ResetMode = "token",
): AppRequest<{ userid?: string }> {
  return write({
    type: actiontypes.FORGOT_PASSWORD,
    entry: request,
    // Both APIs take the same request, and a rejection of either passes through `nameFields`.
    send: ({ config }) =>
      (mode === "code" ? account : users)(config).forgotPassword(request).catch(nameFields),
    failureShownBy: "form",
    successNotice: {
      title: "account.passwordforgot.title",
      text: "account.forgotpassword.confirmation.title",
    },
  });
}

export function validatePasswordResetToken(token: PasswordResetToken): AppRequest<{ email: string }> {
  return read({
    type: actiontypes.VALIDATE_PASSWORD_RESET_TOKEN,
    send: ({ config }) => users(config).validatePasswordResetToken(token),
  });
}

/**
 * One tuple type ties the request to its mode: once `mode === "code"` is checked, TypeScript knows
 * `request` as a `ResetByCode`. Two separate parameters would lose that.
 */
export function resetPassword(
  ...[request, mode]: [ResetByCode, "code"] | [ResetByToken, "token"]
): AppRequest {
  return write({
    type: actiontypes.RESET_PASSWORD,
    entry: request,
    send: ({ config }) =>
      mode === "code"
        ? account(config).resetPassword(request)
        : users(config).resetPassword(request).catch(nameFields),
    failureShownBy: "form",
    successNotice:
      mode === "code"
        ? { title: "status.forgotpassword.success.title", text: "status.forgotpassword.success.text" }
        : { title: "changepassword.success.title", text: "changepassword.success.message" },
  });
}
