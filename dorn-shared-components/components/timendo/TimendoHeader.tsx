/*
 * Shows a centred headline with a text below it. The title arrives as finished markup but the
 * content as a message code, so the caller has to look up and fill the title itself.
 */
import { Headline } from "@shared/components/text/Headline";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";

interface TimendoHeaderProps {
  /** Markup. */
  title: string;
  /** Message code. */
  content: string;
  /** It thanks for a booking. */
  isDone?: boolean;
}

export const TimendoHeader = ClassNamePrefix(function TimendoHeader({
  title,
  content,
  isDone,
}: TimendoHeaderProps) {
  return (
    <div className={clsx("timendo-header", isDone && "done-mark")}>
      <Headline tagName="h3" size="headline4" className="timendo-headline _ta-center" text={title} />
      <Message tagName="div" className="timendo-header-content _ta-center" code={content} />
    </div>
  );
});
