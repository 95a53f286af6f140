/*
 * Draws a headline and a text area for the order's comment; it holds no state, as the value
 * belongs to the form that passes in `field`.
 */
import { Headline } from "@app/components/common/Headline";
import { LocalizableField } from "@app/forms/LocalizableField";
import type { FieldState } from "@core/forms/fieldState";

export function CommentBox({ field }: { field: FieldState }) {
  return (
    <div className="contentbox contentbox--noborder">
      <Headline type="h2" code="checkout.comment" />
      <LocalizableField
        type="textarea"
        label="form.label.comment"
        placeholder="checkout.comment.placeholder"
        field={field}
      />
    </div>
  );
}
