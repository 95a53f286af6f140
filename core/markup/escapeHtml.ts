/** Makes outside text (names, search words, answers) safe to be filled into a text that is shown as markup. */
export { escape as escapeHtml } from "es-toolkit";
