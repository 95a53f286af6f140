/*
 * Carries the three requests of a password reset, in the order a customer meets them: a token is
 * requested for an email address, validated, then sent again with the new password.
 */
import type { PasswordResetToken } from "@core/account/types";
import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "@shared/api/createApiForEndpoint";

/**
 * Extends the token, so its fields must be kept after validation for the final request.
 */
export interface ResetByToken extends PasswordResetToken {
  password: string;
  repeatPassword: string;
}

/** The way to a new password through the link of a mail. */
export function users(config: Config) {
  const api = createApiForEndpoint("/users", "v3", config);
  return {
    forgotPassword: (data: { email: string }) => api.post<object>("/resetPassword/requestToken", { data }),
    validatePasswordResetToken: (data: PasswordResetToken) =>
      api.post<{ email: string }>("/resetPassword/validateToken", { data }),
    resetPassword: (data: ResetByToken) => api.post("/resetPassword/reset", { data }),
  };
}
