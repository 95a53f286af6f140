import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import type { Message } from "@core/locale/locale";
import { hasLinkToFill } from "@core/markup/fillMarkup";
import { replaceATags } from "@core/markup/replaceATags";

export function isNumber(value: unknown): boolean {
  return !Number.isNaN(Number.parseFloat(String(value))) && Number.isFinite(Number(value));
}

export function isCountry(config: Config, countryCodes: string[]): boolean {
  return countryCodes.includes(config.get("countryCode") ?? "");
}

/** What stands between a label and the text behind it. */
export function addSpaceIfNeeded(text: string): "\u00a0" | null {
  return text.startsWith(" ") ? null : "\u00a0";
}

/** Lets the resource paths in a text lead to where this setting keeps its files. */
export function replaceResources(config: Config, text: string): string {
  const { isNative, isSSR, isSSRClient } = environment();
  if (isNative) return text.replace(/(\/resources\/)+/g, "resources/");
  if (isSSR || isSSRClient) {
    return text.replace(/(\/resources\/images)+/g, `/resources/images/${config.get("rail")}`);
  }
  return text;
}

/** Texts of check boxes, whose screens take the links from them. */
const codesWithPlainLinks = [
  "mobile.form.label.acceptTermsTarifoLost",
  "mobile.pass.acceptAGB",
  "mobile.form.label.acceptTerms",
  "mobile.form.label.acceptTermsTarifo",
];

/** Prepares the back end's texts, in place, before the shop shows them. */
export function transformMessages<Messages extends Record<string, Message> | undefined>(
  config: Config,
  messages: Messages,
): Messages {
  for (const [code, message] of Object.entries(messages ?? {})) {
    if (messages && typeof message === "string") messages[code] = prepareText(config, code, message);
  }
  return messages;
}

function prepareText(config: Config, code: string, message: string): string | null {
  const text = replaceResources(config, message);
  const keepsLinks = codesWithPlainLinks.includes(code) || hasLinkToFill(text);
  return keepsLinks ? text : replaceATags(config, text);
}
