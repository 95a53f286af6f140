/*
 * Keeps one error for all account requests, so a new failure replaces the one before it. Failures
 * are stored with the type "server", and those of login, session check and registration are first
 * rewritten to suit the fields of the login forms. The actions listed as clearing set the error
 * back to null, and everything else leaves it alone.
 */
import { actiontypes } from "@app/actiontypes";
import type { StoredError } from "@app/utils/reducerFactories";
import type { ActionType, Reducer } from "@core/store/action";
import type { ErrorDetails, ServerError } from "@core/transport/types";

/**
 * Not every request clears the error at its start: logout, for one, does so only on success, so an
 * older error stays while it runs.
 */
const clearingTypes: ActionType[] = [
  actiontypes.REQUEST_LOGIN,
  actiontypes.REQUEST_LOGIN_SUCCESS,
  actiontypes.CHECK_SESSION,
  actiontypes.CHECK_SESSION_SUCCESS,
  actiontypes.REQUEST_REGISTRATION,
  actiontypes.REQUEST_REGISTRATION_SUCCESS,
  actiontypes.REQUEST_LOGOUT_SUCCESS,
  actiontypes.REQUEST_PERSONAL_DATA_SUCCESS,
  actiontypes.UPDATE_PERSONAL_DATA_SUCCESS,
  actiontypes.REQUEST_CURRENT_USER_SUCCESS,
  actiontypes.CHANGE_EMAIL,
  actiontypes.CHANGE_EMAIL_SUCCESS,
  actiontypes.CHANGE_PASSWORD,
  actiontypes.RESET_PASSWORD,
  actiontypes.RESET_PASSWORD_SUCCESS,
  actiontypes.CHANGE_USER_ALIAS,
  actiontypes.CHANGE_USER_ALIAS_SUCCESS,
];

/** The last failure of any account request, as the forms of the account map it onto their fields. */
export const error: Reducer<StoredError | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_LOGOUT_FAILURE:
    case actiontypes.REQUEST_PERSONAL_DATA_FAILURE:
    case actiontypes.UPDATE_PERSONAL_DATA_FAILURE:
    case actiontypes.REQUEST_CURRENT_USER_FAILURE:
    case actiontypes.CHANGE_EMAIL_FAILURE:
    case actiontypes.CHANGE_PASSWORD_FAILURE:
    case actiontypes.RESET_PASSWORD_FAILURE:
    case actiontypes.CHANGE_USER_ALIAS_FAILURE:
      return serverError(action.data);
    case actiontypes.REQUEST_LOGIN_FAILURE:
    case actiontypes.CHECK_SESSION_FAILURE:
    case actiontypes.REQUEST_REGISTRATION_FAILURE:
      return loginError(action.data);
    default:
      return clearingTypes.includes(action.type) ? null : state;
  }
};

/**
 * The type comes last and so overrides one in the failure. Without a failure the result is just
 * the type, which still counts as an error.
 */
function serverError(failure?: ErrorDetails): StoredError {
  return { ...failure, type: "server" };
}

/**
 * A failure without a list of errors is stored without the key, not with an undefined one.
 */
function loginError(failure?: ErrorDetails): StoredError {
  const { errors, ...others } = serverError(failure);
  return errors ? { ...others, errors: errors.map(toLoginField) } : others;
}

/** The login forms name the field of the user name after what it holds. */
function toLoginField(error: ServerError): ServerError {
  // An error on "userid" is stored with the field "email", while one on "password" keeps its
  // field. The first break tag in a message becomes a space.
  const isUserName = error.field === "userid" || error.field === "username";
  return {
    ...error,
    ...(isUserName && { field: "email" }),
    ...(error.message && { message: error.message.replace("<br>", " ") }),
  };
}
