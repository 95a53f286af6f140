import { isMobileSetting } from "./isMobileSetting";
import type { GetMessage, LocaleData, Message, MessageParameters } from "./locale";

export const MOBILE_PREFIX = "mobile.";

/** The code under which a text is stored in this setting. */
export function effectiveMessageCode(code: string): string {
  const hasOwnPrefix = code.startsWith(MOBILE_PREFIX) || code.startsWith("shared");
  return isMobileSetting() && !hasOwnPrefix ? MOBILE_PREFIX + code : code;
}

/**
 * The lookup in a text record. The second argument is the fallback, or the parameters when no third is given;
 * a missing text without fallback shows as its code in brackets.
 */
export function messagesOf(data: LocaleData): GetMessage {
  const getMessage = (
    code: string,
    fallbackOrParameters?: string | MessageParameters | null,
    parameters?: MessageParameters,
  ): Message => {
    // Read anew each time: the choice lists of the forms join the texts later.
    if (!data.messages) return "";

    const isFallback = typeof fallbackOrParameters !== "object";
    const fallback = isFallback ? fallbackOrParameters : null;
    const filledIn = parameters ?? (isFallback ? null : fallbackOrParameters);

    const text = findText(data.messages, effectiveMessageCode(code), fallback);
    if (filledIn && !Array.isArray(text)) return fillPlaceholders(text ?? "", filledIn);
    // The start keeps an empty text as null, which only those expect who take null for an answer.
    return text ?? (fallback === null ? null : "");
  };
  // What comes back follows from the arguments, as the type's call signatures say.
  return getMessage as GetMessage;
}

function findText(
  messages: Record<string, Message>,
  effectiveCode: string,
  fallback?: string | null,
): Message | undefined {
  if (Object.hasOwn(messages, effectiveCode)) return messages[effectiveCode];
  return fallback === undefined ? `[${effectiveCode}]` : fallback;
}

/** Replaces every `{name}`; a name without parameter gives the empty text. */
function fillPlaceholders(text: string, parameters: MessageParameters): string {
  return text.replace(/\{([^}]*)\}/g, (_, name: string) => String(parameters[name.trim()] ?? ""));
}
