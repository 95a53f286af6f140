import type { ContactCenterData } from "@core/contact/types";
import type { EnhancedHistory } from "@core/history/types";
import { useAppContext } from "@core/react/AppContext";
import { useSubmit } from "@core/requests/hooks";
import { useLoad } from "@core/requests/useLoad";
import { useIsCurrent } from "@core/router/useIsCurrent";
import type { Subsidiary } from "@core/stores/Subsidiary";
import {
  CONTACT_FORM,
  keepChangedMessage,
  MESSAGE_FORM,
  sendContactRequest,
  setContactType,
} from "@shared/actions/contactcenter";
import { openNotice } from "@shared/actions/openNotice";
import type { SharedRequest } from "@shared/actions/requests";
import { getSubsidiaries } from "@shared/actions/subsidiaries";
import { LoadingIndicator } from "@shared/components/common/LoadingIndicator";
import { ContactCenterForm } from "@shared/components/contactcenter/ContactCenterForm";
import { ContactOptions } from "@shared/components/contactcenter/ContactOptions";
import { FaqComponent } from "@shared/components/contactcenter/FaqComponent";
import { Progressbar } from "@shared/components/contactcenter/Progressbar";
import { ErrorMessageList } from "@shared/components/error/ErrorMessageList";
import { Headline } from "@shared/components/text/Headline";
import { useServerErrors } from "@shared/forms/useServerErrors";
import type { SharedDispatch, SharedState } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { useEffect, useLayoutEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import { ContactCenterFrame } from "./ContactCenterFrame";
import { urlForm } from "./useFaqAnswers";

/** Asks how and whom the customer service shall answer, and sends the request. */
export const ContactTypePage = ClassNamePrefix(function ContactTypePage() {
  const { history } = useAppContext();
  const dispatch = useDispatch<SharedDispatch>();
  const contactType = useSelector((state: SharedState) => state.sharedContactCenter.contactType);
  const request = useSelector((state: SharedState) => state.sharedContactCenter.contactCenterData);
  const customer = useSelector((state: SharedState) => state.sharedAccount.currentUserData);
  const subsidiaries = useSelector((state: SharedState) => state.sharedSubsidiaries.subsidiaries);
  const cmsComponents = useSelector((state: SharedState) => state.sharedCms.components);
  const storeList = useLoad(getSubsidiaries());
  const { submit, outcome, isRunning } = useSubmit((values: ContactCenterData) =>
    sendAndTell(values, history),
  );
  // Not of this page's own sending: the customer may have left the page meanwhile and come back.
  const stage = useSelector((state: SharedState) => state.sharedContactCenter.requestStage);
  const contactCenterLoading = isRunning || stage === "sending";
  const errors = useServerErrors(outcome.failure);
  const isCurrent = useIsCurrent();

  // The page of the message keeps it when it goes, which is after this one has come.
  const typedMessage = useSelector((state: SharedState) => state.sharedForms[MESSAGE_FORM]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the action reads it from the store
  useEffect(() => {
    if (isCurrent()) dispatch(keepChangedMessage());
  }, [typedMessage, isCurrent, dispatch]);

  // The thanks take the form's place, so that no way back leads to a request that could be sent once more.
  useLayoutEffect(() => {
    if (stage === "sent" && isCurrent()) history.replace(urlThanks);
  }, [stage, isCurrent, history]);

  function onSubmit(values: ContactCenterData) {
    // The page still has the focus while it leaves, and hears a second Enter.
    if (isCurrent() && !contactCenterLoading) void submit(values);
  }

  return (
    <ContactCenterFrame
      scopes={{ body: "ContactCenterContactType", page: "contactForm" }}
      contentClass="contactcenter-type _pos-relative"
    >
      <LoadingIndicator type="fill" loading={contactCenterLoading} />
      <Headline tagName="h1" size="headline2" className="_ta-center" code="shared.contactcenter.form.title" />
      <Progressbar activeNode="form" />
      <FaqComponent components={cmsComponents} />
      <div className="_m-auto">
        <ContactOptions selectedOption={contactType} onChange={(type) => dispatch(setContactType(type))} />
        {contactType === "SUBSIDIARY" && <ErrorMessageList errors={storeList.failure?.errors} />}
        <ContactCenterForm
          formName={CONTACT_FORM}
          selectedForm={contactType}
          subsidiaries={convertSubsidiariesToOptions(subsidiaries)}
          initialFormData={{ ...customer, ...request }}
          prefillFromReducer
          storeInReducer
          error={errors}
          onSubmit={onSubmit}
        />
      </div>
    </ContactCenterFrame>
  );
});

const urlThanks = "/kontaktcenter/danke";
const thanks = { title: "shared.contactcenter.thankyou", text: "shared.contactcenter.thankyou.text" };

/**
 * The form leads on to the thanks, maybe before this goes on. Whoever has left it, or has written another message
 * meanwhile, reads them in a dialog.
 */
function sendAndTell(values: ContactCenterData, history: EnhancedHistory): SharedRequest {
  return async (dispatch, getState) => {
    const outcome = await dispatch(sendContactRequest(values));
    const { requestStage } = getState().sharedContactCenter;
    const isThere = [urlForm, urlThanks].includes(history.location.pathname);
    const isThanked = isThere && requestStage === "sent";
    // The thanks would be taken for those for a newer message, whose turn has come.
    const isFollowed = requestStage === "sending";
    if (outcome.state === "done" && !isThanked && !isFollowed) void dispatch(openNotice(thanks));
    return outcome;
  };
}

function convertSubsidiariesToOptions(subsidiaries: Subsidiary[]) {
  return subsidiaries.map(({ code, name }) => ({ value: code, label: name }));
}
