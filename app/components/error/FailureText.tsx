import { convertServerErrorsToMessage } from "@app/actions/showError";
import { Markup } from "@core/markup/Markup";
import { sanitizeMessage } from "@core/markup/sanitizeMessage";
import { useAppContext } from "@core/react/AppContext";
import type { Failure } from "@core/requests/outcome";

/** A failure as a paragraph, in the place of what could not be loaded. */
export function FailureText({ failure }: { failure: Partial<Failure> }) {
  const { locale } = useAppContext();
  const text = convertServerErrorsToMessage(failure, "").trim() || locale.getMessage("error.message.default");
  return <Markup tagName="p" role="alert" html={sanitizeMessage(text)} />;
}
