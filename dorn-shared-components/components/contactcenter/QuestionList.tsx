/*
 * Lists questions as full-width buttons, each leading to the path of its own question. Choosing
 * one is plain navigation, so no state is kept here.
 */
import type { ContactCenterQuestion } from "@core/contact/types";
import { Button } from "@shared/components/link/Button";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { questionPath } from "./questionTree";
import "./QuestionList.css";

export const QuestionList = ClassNamePrefix(function QuestionList({
  questions = [],
}: {
  /**
   * The default covers undefined but not null; an empty list renders an empty ul.
   */
  questions?: ContactCenterQuestion[];
}) {
  return (
    <ul className="question-list">
      {questions.map((question, position) => (
        <QuestionListItem key={question.code || position} contactCenterQuestion={question} />
      ))}
    </ul>
  );
});

const QuestionListItem = ClassNamePrefix(function QuestionListItem({
  contactCenterQuestion: { code, title },
}: {
  contactCenterQuestion: ContactCenterQuestion;
}) {
  return (
    <li>
      <Button
        className="button -full -outlined"
        title={title}
        href={questionPath(code)}
        trackingScope="ContactCenterQuestion"
        trackingCode={code}
      />
    </li>
  );
});
