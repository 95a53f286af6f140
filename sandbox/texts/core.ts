/*
 * Gives the label of an e-mail address under two message codes, worded alike in both languages.
 */
import type { Texts } from "./text";

/**
 * The two codes are separate entries, so rewording one leaves the other as it was.
 */
export const core: Texts = {
  "form.label.email": { de: "E-Mail-Adresse", en: "E-mail address" },
  "shared.email": { de: "E-Mail-Adresse", en: "E-mail address" },
};
