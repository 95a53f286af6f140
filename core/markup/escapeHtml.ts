/** Makes outside text (names, search words, answers) safe to be joined with markup; `fillMarkup` does it by itself. */
export { escape as escapeHtml } from "es-toolkit";
