/*
 * Draws the form for a voucher code, with a second input for a card number or a PIN when the
 * parent asks for one through extraField. createForm supplies the fields and the submit handler,
 * and the parent decides what a submit does. When the code is emptied, the view has the parent
 * reset the form and drop the extra field.
 */
import { Button } from "@app/components/common/Button";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import { useAppContext } from "@core/react/AppContext";
import { useNewRecord } from "@core/react/useNewRecord";
import clsx from "clsx";
import { useRef } from "react";

/**
 * The keys are also names of form fields, so a new kind of proof needs an entry here and in the
 * field list at the end.
 */
const extraLabels = { bonuscard: "form.label.tarifoNumberShort", pin: "form.label.couponPin" };

/** What some codes are valid with only. */
export type ExtraField = keyof typeof extraLabels;

interface VoucherFormProps {
  extraField?: ExtraField;
  resetVoucherForm: () => void;
}

type FieldName = "voucherCode" | ExtraField;

function VoucherFormView({
  fields,
  onSubmit,
  extraField,
  resetVoucherForm,
}: VoucherFormProps & FormViewProps<FieldName>) {
  const { config } = useAppContext();
  const form = useRef<HTMLFormElement>(null);
  const hasCode = Boolean(fields.voucherCode.value);

  // Resets only on the way from filled to empty; the first character typed changes hasCode too,
  // but ends at the left side of the `||`.
  useNewRecord(hasCode, () => hasCode || resetVoucherForm());
  // Nothing else says that the press was taken.
  useNewRecord(extraField, () => form.current?.querySelector<HTMLElement>(`[name=${extraField}]`)?.focus());

  return (
    <form ref={form} data-tracking-scope="VoucherForm" noValidate onSubmit={onSubmit}>
      <LocalizableField
        type="text"
        label="form.label.couponCode"
        autoComplete="off"
        field={fields.voucherCode}
      />
      {hasCode && extraField && (
        <LocalizableField
          type="text"
          label={extraLabels[extraField]}
          autoComplete="off"
          field={fields[extraField]}
        />
      )}
      <Button
        className={clsx("btn btn--full", !config.isVok && "btn--tertiary", !hasCode && "btn--disabled")}
        text="checkout.payment.coupon.redeem"
        useATag={false}
        disabled={!hasCode}
        dataTrackingScope="apply"
        onClick={onSubmit}
      />
    </form>
  );
}

/** Only the back end knows which codes are valid, so there are no rules. */
export const VoucherForm = createForm<FieldName>({ fields: ["voucherCode", "bonuscard", "pin"] })(
  VoucherFormView,
);
