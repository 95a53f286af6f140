import { isMobileSetting } from "./isMobileSetting";
import type { LocaleData, Message, MessageParameters } from "./locale";

export const MOBILE_PREFIX = "mobile.";

/** The code under which a text is stored in this setting. */
export function effectiveMessageCode(code: string): string {
  const hasOwnPrefix = code.startsWith(MOBILE_PREFIX) || code.startsWith("shared");
  return isMobileSetting() && !hasOwnPrefix ? MOBILE_PREFIX + code : code;
}

/**
 * The text of a message code. The second argument is the fallback, or the parameters when no third is given;
 * a missing text without fallback shows as its code in brackets.
 */
export function lookUpMessage(
  { messages }: LocaleData,
  code: string,
  fallbackOrParameters?: string | MessageParameters | null,
  parameters?: MessageParameters,
): Message {
  const effectiveCode = effectiveMessageCode(code);
  if (!messages) return "";

  const isParameters = typeof fallbackOrParameters === "object" && parameters === undefined;
  const fallback = isParameters ? null : (fallbackOrParameters as string | null | undefined);
  const filled = isParameters ? fallbackOrParameters : parameters;

  const stored = Object.hasOwn(messages, effectiveCode) ? messages[effectiveCode] : undefined;
  const text =
    stored ?? (stored === undefined ? (fallback === undefined ? `[${effectiveCode}]` : fallback) : null);
  return filled && !Array.isArray(text) ? fillPlaceholders(text, filled) : text;
}

/** Replaces every `{name}`; a name without parameter gives the empty text. */
function fillPlaceholders(text: string | null, parameters: MessageParameters): string {
  return (text ?? "").replace(/\{([^}]*)\}/g, (_, name: string) => {
    const value = parameters[name.trim()];
    return value === null || value === undefined ? "" : String(value);
  });
}
