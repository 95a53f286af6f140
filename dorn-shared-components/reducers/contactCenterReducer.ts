/*
 * Holds the state of the contact form: the chosen contact type, the data entered so far, the stage
 * of sending and the questions to offer. Data and attachment changes also act on the stage, since
 * the file actions handled by the file reducer are watched here too. The customer's own slices are
 * wrapped in forgetOnLogout.
 */
import type { ContactCenterData, ContactType, QuestionMap, QuestionsAnswer } from "@core/contact/types";
import type { Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";
import { forgetOnLogout } from "@shared/utils/forgetOnLogout";
import { errorFactory, loadingFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    SHARED_SET_CONTACT_TYPE: { contactType: ContactType };
    SHARED_MERGE_CONTACTCENTERQUESTIONS_DATA: ContactCenterData;
    SHARED_GET_CONTACTCENTERQUESTIONS_SUCCESS: QuestionsAnswer | undefined;
  }
}

const QUESTIONS = "SHARED_GET_CONTACTCENTERQUESTIONS";
const POST = "SHARED_POST_CONTACTCENTERDATA";

const contactType: Reducer<ContactType> = (state = "SUBSIDIARY", action) =>
  action.type === actionTypes.SHARED_SET_CONTACT_TYPE ? action.data.contactType : state;

/**
 * The merge is shallow: { a: 1, b: 2 } with { b: 3 } gives { a: 1, b: 3 }, and a nested object is
 * replaced as a whole.
 */
const contactCenterData: Reducer<ContactCenterData> = (state = {}, action) =>
  action.type === actionTypes.SHARED_MERGE_CONTACTCENTERQUESTIONS_DATA ? { ...state, ...action.data } : state;

/** A request that changes is a draft again, also while its earlier form is on the way. */
const requestStage: Reducer<"draft" | "sending" | "sent"> = (state = "draft", { type }) => {
  switch (type) {
    case actionTypes.SHARED_POST_CONTACTCENTERDATA:
      return "sending";
    case actionTypes.SHARED_POST_CONTACTCENTERDATA_SUCCESS:
      // Only a request still in the sending stage becomes sent. If the customer edits meanwhile,
      // the stage goes from sending to draft, and the success that follows leaves it at draft.
      return state === "sending" ? "sent" : state;
    case actionTypes.SHARED_POST_CONTACTCENTERDATA_FAILURE:
    case actionTypes.SHARED_MERGE_CONTACTCENTERQUESTIONS_DATA:
    case actionTypes.SHARED_ADD_FILE:
    case actionTypes.SHARED_REMOVE_FILE:
      return "draft";
    default:
      return state;
  }
};

const contactCenterQuestions: Reducer<QuestionMap> = (state = {}, action) => {
  if (action.type === actionTypes.SHARED_GET_CONTACTCENTERQUESTIONS_FAILURE) return {};
  if (action.type !== actionTypes.SHARED_GET_CONTACTCENTERQUESTIONS_SUCCESS) return state;
  // A missing map becomes an empty one, because combineReducers does not accept undefined as a
  // state.
  return action.data?.questionMap ?? {};
};

/** The questions are nobody's own: a page that shows them at a logout goes on showing them. */
export const contactCenterQuestionsReducer = combineReducers({
  contactType: forgetOnLogout(contactType),
  contactCenterData: forgetOnLogout(contactCenterData),
  requestStage: forgetOnLogout(requestStage),
  contactCenterQuestions,
  postContactCenterDataLoading: loadingFactory(POST),
  postContactCenterDataError: forgetOnLogout(errorFactory(POST, { type: "server" })),
  getContactCenterQuestionsLoading: loadingFactory(QUESTIONS),
  getContactCenterQuestionsError: errorFactory(QUESTIONS),
});
