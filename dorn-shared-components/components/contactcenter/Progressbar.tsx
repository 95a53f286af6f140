/*
 * Draws the customer's way as a row of steps: the start, the questions on the path, the message,
 * the contact type and the thanks. The question tree and the stored request come from the store,
 * and the active question together with activeNode decides which step is visited or current. Each
 * Step turns these flags into classes and, if it has a link, into navigation through the history.
 * Once the request is finished, the links are dead.
 */
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import Message from "@shared/components/text/Message";
import type { SharedState } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import type { ReactNode } from "react";
import { useSelector } from "react-redux";
import { getNodes, hasChildren, questionOrRoot, questionPath, ROOT } from "./questionTree";
import "./Progressbar.css";

interface ProgressbarProps {
  /** Absent while the customer is in the question tree. */
  activeNode?: "form" | "thankyou";
  /** Unless given, the question that the message was written for. */
  currentQuestionCode?: string;
}

/** Where the customer stands between the first question and the thanks; earlier steps lead back. */
export const Progressbar = ClassNamePrefix(function Progressbar({
  activeNode,
  currentQuestionCode,
}: ProgressbarProps) {
  const questions = useSelector((state: SharedState) => state.sharedContactCenter.contactCenterQuestions);
  const request = useSelector((state: SharedState) => state.sharedContactCenter.contactCenterData);
  const activeQuestioncode = currentQuestionCode ?? request.contactCenterQuestionCode;
  const activeQuestion = questionOrRoot(questions, activeQuestioncode);
  // Compares the code, not the question found, so a code that is not ROOT counts as past the start
  // whatever questionOrRoot returns for it.
  const isRootQuestion = activeQuestioncode === ROOT;
  const isFinished = activeNode === "thankyou";
  // A question with children still leads to further questions, so the message step hides its
  // label. Without children and without an activeNode, the message step is the current one. With
  // "form" it is visited, and the contact type becomes current.
  const isInner = hasChildren(activeQuestion);

  return (
    <div className={clsx("progressbar", isFinished && "-finished")} data-tracking-scope="progressBar">
      <Step
        label={labelOf("question")}
        isVisited={!isRootQuestion}
        isCurrent={isRootQuestion && isInner}
        isFinished={isFinished}
        link={{ path: questionPath(), trackingCode: "kontaktcenter" }}
      />
      {getNodes(questions, activeQuestioncode).map((question) => (
        <Step
          key={question.code}
          label={question.title}
          isVisited={question !== activeQuestion}
          isCurrent={question === activeQuestion}
          isFinished={isFinished}
          link={{ path: questionPath(question.code), trackingCode: question.code }}
        />
      ))}
      <Step
        label={labelOf("message")}
        hidesLabel={isInner}
        isVisited={activeNode !== undefined}
        isCurrent={!activeNode && !isInner}
        isFinished={isFinished}
        link={{ path: questionPath(activeQuestioncode), trackingCode: activeQuestioncode }}
      />
      <Step
        label={labelOf("contacttype")}
        hidesLabel={!activeNode}
        isVisited={isFinished}
        isCurrent={activeNode === "form"}
        isFinished={isFinished}
      />
      <div className={clsx("step -last", isFinished && "-active")} aria-current={isFinished && "step"}>
        <div className={clsx("dot -last -inner", isFinished && "-finished")} />
        <div className="message-container">{labelOf("thanks")}</div>
      </div>
    </div>
  );
});

/**
 * For "thanks" the message code is "shared.contactcenter.progressbar.thanks". Being a const below
 * its user is fine, as it is called during rendering, after the module has loaded.
 */
const labelOf = (step: string) => <Message code={`shared.contactcenter.progressbar.${step}`} />;

interface StepProps {
  label: ReactNode;
  /**
   * Puts the class "hide" on the whole step, not just on its label.
   */
  hidesLabel?: boolean;
  /**
   * Marks the step and also the line behind it.
   */
  isVisited: boolean;
  isCurrent: boolean;
  /** The request has been sent, and no step leads anywhere. */
  isFinished: boolean;
  /**
   * A step without it can't be pressed and carries no tracking scope, as with the contact type.
   */
  link?: { path: string; trackingCode?: string };
}

/** A step and the line behind it. */
const Step = ClassNamePrefix(function Step({
  label,
  hidesLabel,
  isVisited,
  isCurrent,
  isFinished,
  link,
}: StepProps) {
  const { history } = useAppContext();
  // The role comes after the spread so that it wins over one set by pressable: the step navigates,
  // so it is announced as a link. Without a link, or when finished, the step gets no handlers.
  const control = link && !isFinished && { ...pressable(() => history.push(link.path)), role: "link" };
  return (
    <>
      <div
        className={clsx("step", isVisited && "-visited", hidesLabel && "hide")}
        aria-current={isCurrent && "step"}
        data-tracking-scope={link && "ContactCenterQuestion"}
        data-tracking-code={link?.trackingCode}
        {...(control || undefined)}
      >
        <div className={clsx("dot", isFinished && "-finished")} />
        <div className="message-container">{label}</div>
      </div>
      <div className={clsx("step line", isVisited && "-visited", isFinished && "-finished")} />
    </>
  );
});
