/*
 * Shows a title and a phone number in small type. Both come from message codes, so either text can
 * change without a change to the component.
 */
import Message from "@shared/components/text/Message";
import { Text } from "@shared/components/text/Text";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";

/** The hotline. */
export const TimendoFooter = ClassNamePrefix(function TimendoFooter() {
  return (
    <Text tagName="div" type="C" className="timendo-footer">
      <Message tagName="div" code="shared.timendo.footer.title" />
      <div>
        <span className="icon -phone" /> <Message className="_bold" code="shared.timendo.footer.number" />
      </div>
    </Text>
  );
});
