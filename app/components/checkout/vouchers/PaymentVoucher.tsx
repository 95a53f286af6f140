/*
 * Lets the customer redeem and remove vouchers. Both run through `change`, which dispatches the
 * request, shows its error and fetches the cart again after a failure; the list itself comes from
 * the store. Redeeming can take two rounds: a code that needs a card number or a PIN first brings
 * up the extra field, and the next submit sends both.
 */
import { getCartAction } from "@app/actions/cart/getCartAction";
import { addVoucher, removeVoucher } from "@app/actions/cart/vouchers";
import type { AppRequest } from "@app/actions/requests";
import { Headline } from "@app/components/common/Headline";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { isBonusCardRequired, isPinRequired } from "@app/utils/voucherutils";
import type { Basket } from "@core/basket/Basket";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import type { FormInstance } from "@core/forms/formInstance";
import { useAppContext } from "@core/react/AppContext";
import { useNewRecord } from "@core/react/useNewRecord";
import { useState } from "react";
import { showStepError } from "../payment/showStepError";
import { PaymentVoucherList } from "./PaymentVoucherList";
import { type ExtraField, VoucherForm } from "./VoucherForm";
import "./PaymentVoucher.css";

/** The vouchers of the cart, and the form that redeems another. */
export function PaymentVoucher() {
  const { config } = useAppContext();
  const dispatch = useAppDispatch();
  const vouchers = useAppSelector(({ checkout }) => checkout.voucherData?.vouchers) ?? [];
  const isBusy = useAppSelector(
    ({ checkout }) => checkout.addVoucherLoading || checkout.removeVoucherLoading,
  );
  const [extraField, setExtraField] = useState<ExtraField>();
  // Set by the form through formRef and null until then, hence the optional call in
  // resetVoucherForm.
  const [form, setForm] = useState<FormInstance | null>(null);

  function resetVoucherForm() {
    form?.resetFormFields();
    setExtraField(undefined);
  }
  // A new count means that a voucher came or went: from 1 to 2 the form is emptied for the next
  // code. The array itself would not do, as its fallback is a new one on each render.
  useNewRecord(vouchers.length, resetVoucherForm);

  async function change(request: AppRequest<Basket>) {
    const outcome = await dispatch(request);
    showStepError(outcome);
    // It may have been made though its answer was lost, and is refused from then on.
    if (outcome.state === "failed") void dispatch(getCartAction());
  }

  async function handleSubmit(values: FieldValues) {
    const code = textOf(values.voucherCode);
    const proof = { pin: textOf(values.pin), bonuscardNumber: textOf(values.bonuscard) };
    if (isBusy || !code) return;
    // A proof that was entered is sent without asking again; tested later, this would bring up the
    // same field on each submit. For a code that needs a PIN, the first submit only sets
    // extraField to "pin", and the second sends code and PIN together.
    if (proof.pin || proof.bonuscardNumber) await change(addVoucher({ code, ...proof }));
    else if (isBonusCardRequired(config, code)) setExtraField("bonuscard");
    else if (isPinRequired(config, code)) setExtraField("pin");
    else await change(addVoucher({ code }));
  }

  return (
    <div
      className="contentbox contentbox--noborder payment-voucher"
      data-tracking-scope="PaymentMode"
      data-tracking-code="voucher"
    >
      <Headline type={config.isSndr ? "h1" : "h2"} code="checkout.payment.coupon.title" />
      <PaymentVoucherList vouchers={vouchers} onVoucherRemove={(code) => change(removeVoucher(code))} />
      <VoucherForm
        formName="voucher"
        formRef={setForm}
        extraField={extraField}
        resetVoucherForm={resetVoucherForm}
        onSubmit={handleSubmit}
      />
    </div>
  );
}
