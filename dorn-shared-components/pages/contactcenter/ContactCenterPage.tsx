/*
 * Leads the customer through a tree of questions, one address per question, down to a form for a
 * message. The question code comes from the address and the tree from the store, where it is
 * loaded if it is still empty. A question with children shows them as a list; one without shows
 * its answers and the form. Submitting keeps the message in the store and goes on to the page that
 * asks for the contact type, which reads it from there.
 */
import type { ContactCenterData } from "@core/contact/types";
import { useAppContext } from "@core/react/AppContext";
import { useNewRecord } from "@core/react/useNewRecord";
import { useLoad } from "@core/requests/useLoad";
import type { RouteProperties } from "@core/router/RouterContext";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { isEmpty } from "@core/values/isEmpty";
import {
  getContactCenterQuestions,
  keepMessage,
  MESSAGE_FORM,
  setContactType,
} from "@shared/actions/contactcenter";
import { showErrors } from "@shared/actions/errors";
import { LoadingIndicator } from "@shared/components/common/LoadingIndicator";
import { ContactCenterMessageFileUpload } from "@shared/components/contactcenter/ContactCenterMessageFileUpload";
import { offeredContactTypes } from "@shared/components/contactcenter/contactTypes";
import { FaqComponent } from "@shared/components/contactcenter/FaqComponent";
import { Progressbar } from "@shared/components/contactcenter/Progressbar";
import { QuestionList } from "@shared/components/contactcenter/QuestionList";
import {
  childrenOf,
  findQuestion,
  hasChildren,
  questionOrRoot,
  questionPath,
  ROOT,
} from "@shared/components/contactcenter/questionTree";
import { Button } from "@shared/components/link/Button";
import { Headline } from "@shared/components/text/Headline";
import Message from "@shared/components/text/Message";
import type { SharedDispatch, SharedState } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { parseUrlQuery } from "@shared/utils/queryStrings";
import { useDispatch, useSelector } from "react-redux";
import { ContactCenterFrame } from "./ContactCenterFrame";
import { urlForm, useFaqAnswers } from "./useFaqAnswers";

/** One question of the tree: those below it, or at the end of a branch its answers and the form for a message. */
export const ContactCenterPage = ClassNamePrefix(function ContactCenterPage({
  match,
}: Pick<RouteProperties, "match">) {
  // An address without a code stands for the root, so `/` plus no parameter and the top of the
  // tree are handled alike below.
  const code = match.params.code ?? ROOT;
  // The hook comes first because both lookups below need the tree it returns.
  const { questions, contactCenterLoading } = useQuestions();
  const question = questionOrRoot(questions, code);
  // As long as the lookup finds no question there is no component code either, and `useFaqAnswers`
  // requests nothing.
  const { cmsComponents, cmsLoading } = useFaqAnswers(findQuestion(questions, code));
  // Judged from whatever tree the store holds at the moment, which is why the message form below
  // also waits until the loading has ended.
  const isLeaf = !hasChildren(question);
  useLinkedContactType();

  return (
    <ContactCenterFrame
      scopes={{ body: "ContactCenter", page: "contactCenter", content: "Question" }}
      trackingCode={code}
      contentClass="_pos-relative"
    >
      <Headline tagName="h1" size="headline1" className="_ta-center" code="shared.contactcenter.pageTitle" />
      <Progressbar currentQuestionCode={code} />
      <LoadingIndicator type="placeholder" loading={contactCenterLoading || cmsLoading} />
      {code === ROOT && (
        <Message code="shared.contactcenter.introText" tagName="p" className="_hidden-sm-up" />
      )}
      {isLeaf && <FaqComponent components={cmsComponents} />}
      <Headline tagName="h2" size="headline3" className="_ta-center" text={question?.headline} />
      {isLeaf && !contactCenterLoading && <MessageStep questionCode={match.params.code} />}
      {!isLeaf && <QuestionList questions={childrenOf(questions, question)} />}
      {!isLeaf && question?.parentCode && <BackToQuestion code={question.parentCode} />}
    </ContactCenterFrame>
  );
});

/**
 * The last step of a branch. It gets the code as it stands in the address, so a message written
 * without one carries `undefined` and not `ROOT`.
 */
function MessageStep({ questionCode }: { questionCode?: string }) {
  const { history } = useAppContext();
  const dispatch = useDispatch<SharedDispatch>();
  // What was kept earlier fills the form again when the customer comes back to this step.
  const request = useSelector((state: SharedState) => state.sharedContactCenter.contactCenterData);
  const isCurrent = useIsCurrent();

  function onSubmit(values: ContactCenterData) {
    // The page still has the focus while it leaves, and hears a second Enter.
    if (!isCurrent()) return;
    // The message has to be in the store before the address changes, since the next page builds
    // its form from the store. The question code is spread last and so replaces one kept from an
    // earlier question.
    dispatch(keepMessage({ ...values, contactCenterQuestionCode: questionCode }));
    history.push(urlForm);
  }

  return (
    <ContactCenterMessageFileUpload
      formName={MESSAGE_FORM}
      initialFormData={{ ...request }}
      prefillFromReducer
      storeInReducer
      onSubmit={onSubmit}
    />
  );
}

/**
 * Goes up one level by the parent's code and not by the browser's history, so it also works for a
 * customer who came straight to this question by a link.
 */
const BackToQuestion = ClassNamePrefix(function BackToQuestion({ code }: { code: string }) {
  // The root has no code in its address, so the path is built without one. Any other code, say
  // `12`, is tracked as `/12`.
  const isRoot = code === ROOT;
  return (
    <Button
      className="button -default -outlined"
      code="shared.contactcenter.backToPreviousQuestion"
      href={questionPath(isRoot ? undefined : code)}
      trackingScope="ContactCenterQuestion"
      trackingCode={isRoot ? "" : `/${code}`}
    />
  );
});

/** The tree is loaded once. Without it the customer is told so, and can still write. */
function useQuestions() {
  const dispatch = useDispatch<SharedDispatch>();
  const questions = useSelector((state: SharedState) => state.sharedContactCenter.contactCenterQuestions);
  // With a tree in the store `useLoad` gets `false` in place of a request, so going from question
  // to question doesn't load it again.
  const { state, failure } = useLoad(isEmpty(questions) && getContactCenterQuestions());
  const isCurrent = useIsCurrent();
  // `isCurrent` is asked when the failure arrives, not when the request starts: a customer who has
  // gone on meanwhile doesn't get the error on another page.
  useNewRecord(failure, () => failure && isCurrent() && dispatch(showErrors(failure)));
  // A failed load counts as finished too, which is what lets the form appear without a tree.
  return { questions, contactCenterLoading: state === "loading" };
}

/** A link may name the contact type. It is read when the features arrive, which say whether that type is offered. */
function useLinkedContactType() {
  const dispatch = useDispatch<SharedDispatch>();
  const { features, getAllFeaturesLoading } = useSelector((state: SharedState) => state.sharedConfiguration);
  useNewRecord(getAllFeaturesLoading, (featuresLoading) => {
    // Without features nothing can be said about which types are offered, so the address is left
    // unread.
    if (featuresLoading || isEmpty(features)) return;
    // Upper case makes the link's spelling irrelevant: `?contacttype=subsidiary` is compared as
    // `SUBSIDIARY`.
    const linked = parseUrlQuery(window.location.search, "contacttype")?.toUpperCase();
    // Searching the offered types, rather than taking the text of the address, means that an
    // unknown or unoffered name gives `undefined` and leaves the chosen type as it was.
    const contactType = offeredContactTypes(features).find((type) => type === linked);
    if (contactType) dispatch(setContactType(contactType));
  });
}
