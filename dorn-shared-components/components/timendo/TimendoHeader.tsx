import { Headline } from "@shared/components/text/Headline";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";

interface TimendoHeaderProps {
  /** Markup. */
  title: string;
  /** Message code. */
  content: string;
}

export const TimendoHeader = ClassNamePrefix(function TimendoHeader({ title, content }: TimendoHeaderProps) {
  return (
    <div className="timendo-header">
      <Headline tagName="h3" size="headline4" className="timendo-headline _ta-center" text={title} />
      <Message tagName="div" className="timendo-header-content _ta-center" code={content} />
    </div>
  );
});
