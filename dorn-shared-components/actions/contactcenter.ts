import type { ContactCenterData, ContactType, QuestionsAnswer } from "@core/contact/types";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import { actionTypes } from "@shared/actionTypes";
import { contactcenter } from "@shared/api/contactcenter";
import type { SharedThunk } from "@shared/reducers/reducers";
import { byPartName } from "@shared/utils/fileupload";
import { isUndefined, omit, omitBy } from "es-toolkit";
import { clearFormData, setFormData } from "./forms";
import { read, type SharedRequest } from "./requests";
import { write } from "./writes";

/** Under these names the two forms keep what was typed while their page is not shown. */
export const MESSAGE_FORM = "contactCenterMessageForm";
export const CONTACT_FORM = "contactCenterForm";

export function getContactCenterQuestions(): SharedRequest<QuestionsAnswer | undefined> {
  return read({
    type: actionTypes.SHARED_GET_CONTACTCENTERQUESTIONS,
    send: ({ config }) => contactcenter(config).getContactCenterQuestions(),
  });
}

export function setContactType(contactType: ContactType): SharedThunk {
  return (dispatch) => void dispatch({ type: actionTypes.SHARED_SET_CONTACT_TYPE, data: { contactType } });
}

/** An absent value leaves the one that the request has; an empty text replaces it. */
export function mergeContactCenterData(values: ContactCenterData): SharedThunk {
  const data = omitBy(values, isUndefined);
  return (dispatch) => void dispatch({ type: actionTypes.SHARED_MERGE_CONTACTCENTERQUESTIONS_DATA, data });
}

/** Ends the first step. Both forms ask for the order number, and the one that was typed last counts. */
export function keepMessage(values: ContactCenterData): SharedThunk {
  return (dispatch, getState) => {
    const { sharedContactCenter, sharedForms } = getState();
    const { contactCenterData, requestStage } = sharedContactCenter;
    // Who has gone back while the same message is on its way waits for its end.
    if (requestStage === "sending" && !hasChanged({ ...values }, contactCenterData)) return;

    const { orderCode } = values;
    const contactForm = sharedForms[CONTACT_FORM];
    if (contactForm && orderCode !== contactCenterData.orderCode) {
      dispatch(setFormData(CONTACT_FORM, { ...contactForm, orderCode }));
    }
    dispatch(mergeContactCenterData(values));
  };
}

/** The same for whoever has gone back, changed the message, and come forward again without submitting it. */
export function keepChangedMessage(): SharedThunk {
  return (dispatch, getState) => {
    const { sharedForms, sharedContactCenter } = getState();
    const request = sharedContactCenter.contactCenterData;
    const typed = { ...request, ...sharedForms[MESSAGE_FORM] };
    const [message, orderCode] = [textOf(typed.message), textOf(typed.orderCode)];
    if (hasChanged(typed, request)) dispatch(keepMessage({ message, orderCode }));
  };
}

const messageFields = ["message", "orderCode", "contactCenterQuestionCode"] as const;

const hasChanged = (values: FieldValues, request: ContactCenterData) =>
  messageFields.some((name) => textOf(values[name]) !== textOf(request[name]));

/** Ends the second step: sends the message and its attachments with the customer's data. */
export function sendContactRequest(personalData: ContactCenterData): SharedRequest {
  return (dispatch, getState) => {
    dispatch(mergeContactCenterData(personalData));
    // From now on the message form starts from the request, whose order number may be a newer one.
    dispatch(clearFormData(MESSAGE_FORM));

    const { sharedContactCenter, sharedFiles } = getState();
    const { contactType, contactCenterData: data } = sharedContactCenter;
    const type = contactType.toLowerCase();
    const request = JSON.stringify(contactType === "SUBSIDIARY" ? data : omit(data, ["subsidiaryCode"]));
    return dispatch(postFormData(type, { [`${type}ContactData`]: request }, byPartName(sharedFiles.files)));
  };
}

export function postFormData(
  type: string,
  formData: Record<string, string>,
  files: Record<string, File> = {},
): SharedRequest {
  const attachments = Object.values(files).map(({ name, size, lastModified }) => [name, size, lastModified]);
  return write({
    type: actionTypes.SHARED_POST_CONTACTCENTERDATA,
    entry: [type, formData, attachments],
    send: ({ config }) => contactcenter(config).postFormData(type, formData, files),
    failureShownBy: "form",
  });
}
