import { Markup } from "@core/markup/Markup";
import { sanitizeMessage } from "@core/markup/sanitizeMessage";
import { useAppContext } from "@core/react/AppContext";
import { Headline } from "@shared/components/text/Headline";
import type { ListedError } from "@shared/reducers/errors";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { createElement, memo } from "react";

/** Errors that belong to no form field, one under the other. */
export const ErrorMessageList = memo(
  ClassNamePrefix(function ErrorMessageList({ errors }: { errors?: ListedError[] | null }) {
    if (!errors?.length) return null;
    return (
      <div className="shared-bootstrap" role="alert">
        {errors.map((error, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a new failure brings a whole new list
          <div key={position}>
            <ErrorMessage error={error} />
            {position < errors.length - 1 && <div className="dialog-separator _m-s2-y" />}
          </div>
        ))}
      </div>
    );
  }),
);

const ErrorMessage = memo(
  ClassNamePrefix(function ErrorMessage({ error }: { error: ListedError }) {
    const { locale } = useAppContext();
    const { title, titleKey, message = "", messageKey } = error;
    const ownTitle = titleKey === undefined && title !== undefined;
    const titleText = ownTitle ? sanitizeMessage(title) : locale.getMessage(titleKey ?? "shared.error");
    const outsideText = sanitizeMessage(message);
    const text = messageKey ? locale.getMessage(messageKey, outsideText) : outsideText;
    const shownText = text || locale.getMessage("error.message.default");
    return (
      <>
        <div className="title _flex -items-center">
          {createElement("icon", { className: "icon -error-indicator -size-lg _m-s1" })}
          <Headline size="headline3" className="_flex-item _word-break-all _bold m-0" text={titleText} />
        </div>
        <div className="message _m-s1">
          <span>
            <Markup className="_m-s1-t" html={shownText} />
          </span>
        </div>
      </>
    );
  }),
);
