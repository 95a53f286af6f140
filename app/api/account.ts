/*
 * Gathers the account's calls in one object that is bound to the config it was made with. Each
 * method names a path below `/account` and passes its data on; the methods of the session are
 * spread in first, so one of the same name here would replace them. The type parameters only state
 * what shape a caller may expect, and nothing here checks an answer against them.
 */
import type {
  AccountAddressBook,
  DefaultAddressChange,
  PersonalDataAnswer,
  RegistrationData,
  StoredAddress,
} from "@core/account/types";
import type { Config } from "@core/configuration/configuration";
import type { FieldValues } from "@core/forms/fieldState";
import { safeEncode } from "@core/urls/safeEncode";
import type { Credentials } from "@shared/api/oauth";
import { accountSession } from "./accountSession";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** An address as a form hands it over; a flag whose box was never clicked is the empty text. */
export interface AddressRequest {
  address: FieldValues;
  defaultPaymentAddress: unknown;
  defaultShippingAddress: unknown;
  defaultTarifcardAddress?: unknown;
}

export interface PasswordChange {
  password: string;
  passwordConfirmation: string;
}

export interface ResetByCode {
  email?: string;
  /** The code from the mail. */
  randomStr: string;
}

export function account(config: Config) {
  const api = createApiForEndpoint("/account", config);
  return {
    ...accountSession(config),
    login: (data: Credentials) => api.post("login", { data }),
    registration: (data: RegistrationData) => api.post("registration", { data }),
    // The order's code travels in the query and the form in the body. Encoding keeps a character
    // such as "&" in the code from starting another parameter.
    registrationByOrder: (data: RegistrationData, code: string) =>
      api.post(`registrationbyorder?code=${safeEncode(code)}`, { data }),

    getPersonalData: () => api.get<PersonalDataAnswer>("addresses/defaultAddress"),
    getAddresses: () => api.get<AccountAddressBook>("addresses"),
    addAddress: (data: AddressRequest) => api.post("addresses/add", { data }),
    // One path serves two kinds of change: a whole address together with its id, or just a
    // different default address.
    updateAddress: (data: (AddressRequest & { id: unknown }) | DefaultAddressChange) =>
      api.post<StoredAddress & PersonalDataAnswer>("addresses/edit", { data }),

    // Takes the bare text and wraps it as `userid`, unlike its neighbours, which expect the
    // finished data object.
    changeEmail: (userid: string) => api.post("changemail", { data: { userid } }),
    changePassword: (data: PasswordChange) => api.post("editpassword", { data }),
    changeUserAlias: (data: { alias: string }) => api.post("changealias", { data }),
    // The answer's `userid` is optional, so callers have to do without it at times.
    forgotPassword: (data: { email: string }) => api.post<{ userid?: string }>("forgotPassword", { data }),
    // Sends the mailed code, with an e-mail address if there is one, but no new password.
    resetPassword: (data: ResetByCode) => api.post("resetPassword", { data }),
  };
}
