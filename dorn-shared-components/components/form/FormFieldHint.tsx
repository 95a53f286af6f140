import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { memo } from "react";

/** A line of help beside a field, given by its message code. */
export const FormFieldHint = memo(
  ClassNamePrefix(function FormFieldHint({ code }: { code: string }) {
    return (
      <div className="form-field-hint">
        <Message tagName="div" code={code} className="label -light" />
      </div>
    );
  }),
);
