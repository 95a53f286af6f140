/*
 * A tree of contact topics, with texts in German and English, that narrows down what a customer
 * wants to write about. A topic with `below` asks its headline as a question and offers the titles
 * of its children as replies, while a topic without `below` ends the path. The deepest path runs
 * from the root through "rueckgabe" and "mangel" to "beschaedigt" or "teil-fehlt".
 */
import type { Text } from "@sandbox/texts/text";

/** A topic that customers write about, or one that gathers others. */
export interface Topic {
  /**
   * Unique in the whole tree, not just among siblings; a new topic has to keep it so if a code
   * alone is to identify it.
   */
  code: string;
  /**
   * Absent only on the root, which is nobody's child and so is never offered as a reply.
   */
  title?: Text;
  headline?: Text;
  /** A block of `cms/contactAnswers.ts`. */
  answers?: string;
  /**
   * Absent on the topics that end a path; in this tree, no topic has both `below` and `answers`.
   */
  below?: Topic[];
}

const writeToUs: Text = { de: "Schreiben Sie uns", en: "Write to us" };
/**
 * Goes with topics that have `answers`, where writing is the second choice after reading;
 * `writeToUs` is for those that have none.
 */
const orWriteToUs: Text = {
  de: "Oder schreiben Sie uns",
  en: "Or write to us",
};

/**
 * Several topics may share one block of answers: "liefertermin" and "aufbau" both point to
 * "faq-lieferung".
 */
export const topics: Topic = {
  code: "root",
  headline: { de: "Worum geht es?", en: "What is it about?" },
  below: [
    {
      code: "lieferung",
      title: { de: "Lieferung und Aufbau", en: "Delivery and assembly" },
      headline: {
        de: "Was möchten Sie zur Lieferung wissen?",
        en: "What would you like to know about delivery?",
      },
      below: [
        {
          code: "liefertermin",
          title: { de: "Wann kommt meine Bestellung?", en: "When does my order arrive?" },
          headline: orWriteToUs,
          answers: "faq-lieferung",
        },
        {
          code: "aufbau",
          title: { de: "Ich brauche Hilfe beim Aufbau", en: "I need help with the assembly" },
          headline: orWriteToUs,
          answers: "faq-lieferung",
        },
      ],
    },
    {
      code: "rueckgabe",
      title: { de: "Rückgabe und Reklamation", en: "Returns and complaints" },
      headline: { de: "Was ist passiert?", en: "What has happened?" },
      below: [
        {
          code: "zurueckgeben",
          title: { de: "Ich möchte etwas zurückgeben", en: "I would like to return something" },
          headline: orWriteToUs,
          answers: "faq-rueckgabe",
        },
        {
          code: "mangel",
          title: { de: "Etwas ist nicht in Ordnung", en: "Something is wrong" },
          headline: { de: "Das tut uns leid. Was stimmt nicht?", en: "We are sorry. What is wrong?" },
          below: [
            {
              code: "beschaedigt",
              title: { de: "Mein Möbelstück ist beschädigt", en: "My furniture is damaged" },
              headline: {
                de: "Beschreiben Sie den Schaden, am besten mit Fotos",
                en: "Describe the damage, with photos if you can",
              },
            },
            {
              code: "teil-fehlt",
              title: { de: "Ein Teil fehlt", en: "A part is missing" },
              headline: { de: "Welches Teil fehlt?", en: "Which part is missing?" },
            },
          ],
        },
      ],
    },
    {
      code: "zahlung",
      title: { de: "Zahlung und Rechnung", en: "Payment and invoice" },
      headline: orWriteToUs,
      answers: "faq-zahlung",
    },
    { code: "lob", title: { de: "Lob und Anregungen", en: "Praise and suggestions" }, headline: writeToUs },
    { code: "anderes", title: { de: "Etwas anderes", en: "Something else" }, headline: writeToUs },
  ],
};
