import { escapeHtml } from "@core/markup/escapeHtml";
import { type MailTexts, textFor } from "@sandbox/texts/text";
import type { Upload } from "./bodies";
import type { Call, Family } from "./endpoints";
import { FailedAnswer } from "./failures";
import { shopMemory } from "./memory";
import { fileAnswer, pageAnswer } from "./rawAnswers";
import { sandboxPage } from "./sandboxPage";
import type { Shop } from "./shop";

/** What would leave the shop: a mail to a customer, or a customer's message to its service. */
export interface Mail {
  to: string;
  subject: string;
  /** Plain text; addresses in it become links. */
  text: string;
  attachments?: Omit<Upload, "field">[];
}

/** A mail as tests read it. */
export type MailRecord = Omit<Mail, "attachments"> & {
  attachments: { name: string; size: number; url: string }[];
};

const outbox = shopMemory((): Mail[] => []);

export function sendMail(shop: Shop, sent: Mail) {
  outbox(shop).push(sent);
}

/** A mail in the country's language; its text names the values as {0}, {1} and so on. */
export function mailTo({ shop, country }: Call, to: string, mail: MailTexts, ...values: string[]) {
  const text = textFor(country, mail.text).replace(/\{(\d)\}/g, (_, place) => values[Number(place)] ?? "");
  sendMail(shop, { to, subject: textFor(country, mail.subject), text });
}

/** Nothing is really sent: /sandbox/mail shows it, newest first. */
export const mail: Family = ({ plain }) => {
  plain.get("/sandbox/mail", ({ shop }) => {
    const articles = recordsOf(shop).map(article).join("");
    return pageAnswer(sandboxPage("What the shop has sent", articles || "<p>Nothing yet.</p>"));
  });

  plain.get<MailRecord[]>("/sandbox/mail/records", ({ shop }) => recordsOf(shop));

  plain.get("/sandbox/mail/:mail/:file", ({ shop, params }) => {
    const file = outbox(shop)[Number(params.mail)]?.attachments?.[Number(params.file)];
    if (!file) throw new FailedAnswer(404);
    return fileAnswer(file.type || "application/octet-stream", file.content, file.name);
  });
};

function recordsOf(shop: Shop): MailRecord[] {
  const records = outbox(shop).map(({ attachments = [], ...sent }, mailIndex) => ({
    ...sent,
    attachments: attachments.map(({ name, content }, fileIndex) => ({
      name,
      size: content.length,
      url: `/sandbox/mail/${mailIndex}/${fileIndex}`,
    })),
  }));
  return records.toReversed();
}

function article({ to, subject, text, attachments }: MailRecord): string {
  const files = attachments.map(
    ({ name, size, url }) => `<li><a href="${url}">${escapeHtml(name)}</a> <small>${size} bytes</small>`,
  );
  return `<article><h2>${escapeHtml(subject)}</h2><small>to ${escapeHtml(to)}</small>
<pre>${withLinks(text)}</pre>${files.length > 0 ? `<ul>${files.join("")}</ul>` : ""}</article>`;
}

/** Splitting at a group puts the addresses at the odd places. */
const withLinks = (text: string) =>
  text
    .split(/(https?:\/\/\S+)/)
    .map(escapeHtml)
    .map((piece, place) => (place % 2 ? `<a href="${piece}">${piece}</a>` : piece))
    .join("");
