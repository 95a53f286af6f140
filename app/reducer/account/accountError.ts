import { actiontypes } from "@app/actiontypes";
import type { StoredError } from "@app/utils/reducerFactories";
import { type Action, payloadOf, type Reducer } from "@core/store/action";
import type { ErrorDetails, ServerError } from "@core/transport/types";

const clearingTypes: string[] = [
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

const failureTypes: string[] = [
  actiontypes.REQUEST_LOGOUT_FAILURE,
  actiontypes.REQUEST_PERSONAL_DATA_FAILURE,
  actiontypes.UPDATE_PERSONAL_DATA_FAILURE,
  actiontypes.REQUEST_CURRENT_USER_FAILURE,
  actiontypes.CHANGE_EMAIL_FAILURE,
  actiontypes.CHANGE_PASSWORD_FAILURE,
  actiontypes.RESET_PASSWORD_FAILURE,
  actiontypes.CHANGE_USER_ALIAS_FAILURE,
];

const loginFailureTypes: string[] = [
  actiontypes.REQUEST_LOGIN_FAILURE,
  actiontypes.CHECK_SESSION_FAILURE,
  actiontypes.REQUEST_REGISTRATION_FAILURE,
];

/** The last failure of any account request, as the forms of the account map it onto their fields. */
export const error: Reducer<StoredError | null> = (state = null, action) => {
  if (clearingTypes.includes(action.type)) return null;
  if (failureTypes.includes(action.type)) return serverError(action);
  if (loginFailureTypes.includes(action.type)) return loginError(action);
  return state;
};

function serverError(action: Action): StoredError {
  return { ...payloadOf<ErrorDetails | undefined>(action), type: "server" };
}

function loginError(action: Action): StoredError {
  const { errors, ...others } = serverError(action);
  return errors ? { ...others, errors: errors.map(toLoginField) } : others;
}

/** The login forms name the field of the user name after what it holds. */
function toLoginField(error: ServerError): ServerError {
  const isUserName = error.field === "userid" || error.field === "username";
  return {
    ...error,
    ...(isUserName && { field: "email" }),
    ...(error.message && { message: error.message.replace("<br>", " ") }),
  };
}
