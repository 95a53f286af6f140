/*
 * Hands out the contact questions as a map by code and turns a customer's message into a mail for
 * the brand's service address. A message arrives as JSON text inside one field of the body; it is
 * parsed, then checked for blank fields and a malformed e-mail address, and mailed only if both
 * steps pass. The questions and the mail's subject come from the same flattened tree, so a code
 * taken from the map can be found again when the message is sent.
 */
import type { ContactCenterQuestion, QuestionsAnswer } from "@core/contact/types";
import { type Topic, topics } from "@sandbox/data/contactQuestions";
import type { CountryCode } from "@sandbox/data/countries";
import { formDataOf } from "@sandbox/data/formData";
import { findStore } from "@sandbox/data/stores";
import { refusals } from "@sandbox/texts/refusals";
import { textFor } from "@sandbox/texts/text";
import { keyBy } from "es-toolkit";
import { record } from "./bodies";
import { type Call, type Family, text } from "./endpoints";
import { FailedAnswer } from "./failures";
import { type FieldError, isEmail, refuse } from "./fieldChecks";
import { sendMail } from "./mail";

/** By contact type, what a request needs beside message, name and e-mail address. */
const neededFields = { subsidiary: ["phone1", "subsidiaryCode"], email: [], phone: ["phone1"] };

/** The question tree, and the customers' messages, which arrive at /sandbox/mail. */
export const contactcenter: Family = ({ v2 }) => {
  v2.get<QuestionsAnswer>("/contactcenter", ({ country }) => ({
    questionMap: keyBy(questionsOf(country), ({ code }) => code),
  }));

  // The type names both the path and the field. "phone" makes POST /contactcenter/phone, which
  // reads phoneContactData and needs phone1 beside the four common fields.
  for (const [type, needed] of Object.entries(neededFields)) {
    v2.post(`/contactcenter/${type}`, (call) => {
      const request = requestOf(call, `${type}ContactData`);
      refuse(errorsOf(request, ["message", "firstname", "lastname", "email", ...needed]));
      passOn(call, type, request);
    });
  }
};

function questionsOf(
  country: CountryCode,
  topic: Topic = topics,
  parentCode?: string,
): ContactCenterQuestion[] {
  const { code, title, headline, answers, below = [] } = topic;
  const question = {
    code,
    title: title && textFor(country, title),
    headline: headline && textFor(country, headline),
    parentCode,
    childrenCodes: below.map((child) => child.code),
    cmsFaqComponentCode: answers,
  };
  // Depth first, a parent stands before its children, and each child gets this topic's code as its
  // parentCode. The root has none.
  return [question, ...below.flatMap((child) => questionsOf(country, child, code))];
}

function requestOf({ body }: Call, field: string): Record<string, unknown> {
  // A missing field becomes the empty text, which JSON.parse rejects too, so it ends in the same
  // 400 as broken JSON.
  try {
    return record(JSON.parse(text(body[field])));
  } catch {
    throw new FailedAnswer(400, { errors: [{ code: "BAD_REQUEST", message: `${field} is no JSON text` }] });
  }
}

function errorsOf(request: Record<string, unknown>, needed: string[]): FieldError[] {
  // Blanks, null and objects count as missing, while the number 0 becomes "0" and passes.
  const missing = needed.filter((field) => !text(request[field]).trim());
  // The form of the e-mail address is judged only once nothing is missing, so an empty address
  // gets one error and not two.
  if (missing.length > 0) return missing.map((field) => ({ field, message: refusals.fieldMissing }));
  return isEmail(text(request.email)) ? [] : [{ field: "email", message: refusals.emailInvalid }];
}

function passOn({ shop, country, brand, files }: Call, type: string, request: Record<string, unknown>) {
  // Values that are no text drop out before joining, so without a title "Mia" and "Berg" give "Mia
  // Berg" with no leading blank.
  const words = (...values: unknown[]) => values.map(text).filter(Boolean).join(" ");
  const topic = questionsOf(country).find(({ code }) => code === request.contactCenterQuestionCode);
  const title = formDataOf(country).titles?.find(({ code }) => code === request.title);
  // An entry without a value becomes an empty list, which flatMap drops, so the mail has no line
  // with a bare label.
  const details = Object.entries({
    "Answer by": type,
    Store: findStore(country, text(request.subsidiaryCode))?.name,
    Name: words(title?.name, request.firstname, request.lastname),
    Town: words(request.postalcode, request.town),
    "E-mail": request.email,
    Phone: request.phone1,
    Order: request.orderCode,
  }).flatMap(([label, value]) => (value ? `${label}: ${value}` : []));

  sendMail(shop, {
    to: `service@${brand}.example`,
    subject: topic?.title ?? "Message without a topic",
    text: [request.message, "", ...details].join("\n"),
    // As in a real back end, of two parts with one name only the later is seen.
    attachments: Object.values(keyBy(files, ({ field }) => field)),
  });
}
