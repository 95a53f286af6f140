import type { ContactCenterQuestion, QuestionMap } from "@core/contact/types";
import { safeEncode } from "@core/urls/safeEncode";

export const ROOT = "root";

/** The codes come from the address, where "constructor" is a code like any other. */
export function findQuestion(questions: QuestionMap, code?: string): ContactCenterQuestion | undefined {
  return code !== undefined && Object.hasOwn(questions, code) ? questions[code] : undefined;
}

/** The root stands in for a question that the tree lacks. */
export function questionOrRoot(questions: QuestionMap, code?: string): ContactCenterQuestion | undefined {
  return findQuestion(questions, code) ?? findQuestion(questions, ROOT);
}

export function hasChildren(question?: ContactCenterQuestion): boolean {
  return Boolean(question?.childrenCodes?.length);
}

/** A code without a question would be a button without a label, and is left out. */
export function childrenOf(
  questions: QuestionMap,
  question?: ContactCenterQuestion,
): ContactCenterQuestion[] {
  return (question?.childrenCodes ?? []).flatMap((code) => findQuestion(questions, code) ?? []);
}

/** The questions with children on the way from the root, which is not among them, down to this one. */
export function getNodes(questions: QuestionMap, code?: string): ContactCenterQuestion[] {
  const way: ContactCenterQuestion[] = [];
  let question = code === ROOT ? undefined : questionOrRoot(questions, code);
  // Editors can make a question its own ancestor.
  while (question?.parentCode && !way.includes(question)) {
    way.unshift(question);
    question = questionOrRoot(questions, question.parentCode);
  }
  return way.filter(hasChildren);
}

export function questionPath(code?: string): string {
  return code ? `/kontaktcenter/${safeEncode(code)}` : "/kontaktcenter";
}
