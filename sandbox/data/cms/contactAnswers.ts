/*
 * Builds lists of questions, keyed by code, which blocks spreads into its own record, so the codes
 * here share one set of names with the codes there. The components are made once, as the module
 * loads, and keep both languages until readable picks one for a reader. A question points to a
 * page by cmsPageCode, a plain string that comes through unchanged, so one code serves both
 * languages. The preview texts are markup, and links in them are written out by hand.
 */
import type { CmsComponent, CmsFaq } from "@core/cms/types";
import { component, type Written } from "./content";

/**
 * Supplies the component type and a common title, so that an entry gives just what sets it apart.
 * The fields are spread after the title: an entry with a title of its own would replace the
 * default, and even a title passed as undefined would wipe it out. For "faq-zahlung" the result
 * has the default title, two questions and the three theme fields, and component adds the restType
 * "CmsFaqComponent", the className "RESTCmsFaqComponentDTO" and a fresh uid.
 */
const answers = (fields: Written<CmsFaq>) =>
  component<CmsFaq>("CmsFaqComponent", {
    title: { de: "Vielleicht hilft das schon", en: "This may help already" },
    ...fields,
  });

/** What the contact center shows above the form for a message. */
export const contactAnswers: Record<string, Written<CmsComponent>> = {
  "faq-lieferung": answers({
    questions: [
      {
        question: { de: "Wie lange dauert die Lieferung?", en: "How long does delivery take?" },
        questionPreviewText: {
          de: "<p>Pakete sind in zwei bis vier Werktagen bei Ihnen. Für große Möbel vereinbaren wir einen Tag.</p>",
          en: "<p>Parcels reach you in two to four working days. For large furniture we agree on a day.</p>",
        },
        cmsPageCode: "hilfe-lieferung",
      },
      {
        question: { de: "Bauen Sie die Möbel auch auf?", en: "Do you assemble the furniture too?" },
        questionPreviewText: {
          de: "<p>Ja, wenn Sie im Warenkorb <b>Lieferung mit Aufbau</b> wählen.</p>",
          en: "<p>Yes, if you choose <b>delivery with assembly</b> in your cart.</p>",
        },
        cmsPageCode: "hilfe-aufbau",
      },
      {
        question: { de: "Tragen Sie alles in die Wohnung?", en: "Do you carry everything into my home?" },
        questionPreviewText: {
          de: "<p>Unsere Spedition trägt Ihre Möbel bis ins Zimmer.</p>",
          en: "<p>Our carriers bring your furniture to the room.</p>",
        },
        cmsPageCode: "hilfe-lieferung",
      },
      {
        question: { de: "Kann ich auch selbst abholen?", en: "Can I collect it myself?" },
        questionPreviewText: {
          de: "<p>Was in Ihrer Filiale vorrätig ist, halten wir zwei Tage für Sie bereit.</p>",
          en: "<p>What your store has in stock, we keep for you for two days.</p>",
        },
        cmsPageCode: "hilfe-reservierung",
      },
    ],
    showQuestionPreview: true,
    showQuestionPreviewButton: true,
    questionPreviewButtonText: { de: "Mehr dazu", en: "Read more" },
    initialShownQuestions: 2,
    showAllQuestionsButton: true,
    allQuestionsButtonText: { de: "Alle Fragen zeigen", en: "Show all questions" },
  }),
  "faq-rueckgabe": answers({
    questions: [
      {
        question: { de: "Kann ich zurückgeben, was nicht passt?", en: "Can I return what doesn't fit?" },
        questionPreviewText: {
          de: "<p>Ja, 30 Tage lang: in einer <a href='/subsidiaries'>Filiale</a>, oder wir holen es ab.</p>",
          en: "<p>Yes, for 30 days: in a <a href='/subsidiaries'>store</a>, or we collect it.</p>",
        },
        cmsPageCode: "hilfe-rueckgabe",
      },
    ],
    showQuestionPreview: true,
  }),
  "faq-zahlung": answers({
    questions: [
      { question: { de: "Wie kann ich bezahlen?", en: "How can I pay?" }, cmsPageCode: "hilfe-zahlung" },
      {
        question: { de: "Wann kann ich etwas zurückgeben?", en: "When can I return something?" },
        cmsPageCode: "hilfe-rueckgabe",
      },
    ],
    showThemeLink: true,
    themeLinkText: { de: "Zu Hilfe und Service", en: "To help and service" },
    themeCmsPageCode: "hilfe",
  }),
};
