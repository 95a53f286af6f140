/** How the customer service answers: through a store, by e-mail, or with a call back. */
export type ContactType = "SUBSIDIARY" | "EMAIL" | "PHONE";

/** A topic of the contact center. One without children is written about. */
export interface ContactCenterQuestion {
  code: string;
  title?: string;
  /** Markup. */
  headline?: string;
  /** The root has none. */
  parentCode?: string;
  childrenCodes?: string[];
  /** The content component with the answers that may spare the message. */
  cmsFaqComponentCode?: string;
}

/** The questions by their codes; the tree begins at "root". */
export type QuestionMap = Partial<Record<string, ContactCenterQuestion>>;

export interface QuestionsAnswer {
  questionMap?: QuestionMap;
}

/** The request as its steps put it together: first the message, then who has written it. */
export interface ContactCenterData {
  message?: string;
  orderCode?: string;
  contactCenterQuestionCode?: string;
  title?: string;
  firstname?: string;
  lastname?: string;
  postalcode?: string;
  town?: string;
  phone1?: string;
  email?: string;
  subsidiaryCode?: string;
}
