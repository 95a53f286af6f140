/*
 * Offers payment by invoice, either with a form for the date of birth or as a plain submit,
 * depending on the invoice state in the checkout content. The form's date is posted with the step
 * first. If the mode has links to the orchestration service, validation and then operation follow,
 * and the summary opens only when both agree; without links the post itself leads there.
 */
import { sendOptileValidation, setOptilePaymentOption } from "@app/actions/checkout/optile";
import { showError } from "@app/actions/showError";
import Message from "@app/components/common/Message";
import { checkoutContentSelector } from "@app/selectors/payment";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { formatCalendarDate } from "@core/dates/formatCalendarDate";
import { parseDate } from "@core/dates/parseDate";
import type { FieldValues } from "@core/forms/fieldState";
import type { FormInstance } from "@core/forms/formInstance";
import { useAppContext } from "@core/react/AppContext";
import { useMemo, useState } from "react";
import { InvoiceForm } from "./InvoiceForm";
import type { OptionSetting, PaymentOption } from "./PaymentOption";
import { linksOf, type NetworkLinks } from "./useOptileNetworks";
import { useRoad } from "./useRoad";
import { useSendStepData } from "./useSendStepData";

export function useInvoiceOption({ mode, networks, isOpen }: OptionSetting): PaymentOption | undefined {
  const { locale, history } = useAppContext();
  const dispatch = useAppDispatch();
  const { invoiceState, dateOfBirth, miniCart } = useAppSelector(checkoutContentSelector);
  const [invoiceForm, setInvoiceForm] = useState<FormInstance | null>(null);
  // The same object is kept while the stored date stays the same, so a mere render hands the form
  // no new initial data. A date that can't be parsed becomes an empty field.
  const initialFormData = useMemo(
    () => (dateOfBirth ? { dateofbirth: parseDate(dateOfBirth) ?? "" } : null),
    [dateOfBirth],
  );
  const sendStepData = useSendStepData();
  const { take, isWanted } = useRoad(isOpen);
  const links = linksOf(mode, networks);

  async function invoiceSubmit({ dateofbirth }: FieldValues) {
    const date = dateofbirth instanceof Date ? dateofbirth : undefined;
    const step = { paymentMethod: "invoice", dateOfBirth: date ? formatCalendarDate(locale, date) : null };
    // The post may navigate only when there are no links. A mode of the service whose network
    // isn't listed gets an empty links object, which still counts: the post stays here, and the
    // call below returns false for want of addresses.
    const { state } = await sendStepData(step, !links);
    if (state !== "done" || !links) return;

    // With a company in the payment address all three birth fields go out as null, even if the
    // form held a date.
    const optileInvoiceData = accountOf(miniCart?.paymentAddress?.company ? undefined : date);
    const isGranted = await invoiceOptileCall(links, optileInvoiceData);
    if (!isWanted()) return;
    if (isGranted) history.push("/checkout/summary");
    else showError("error.title.checkoutStart");
  }

  async function invoiceOptileCall(
    { validation, operation }: NetworkLinks,
    account: object,
  ): Promise<boolean> {
    if (!validation || !operation) return false;
    const checked = await dispatch(sendOptileValidation(validation, account));
    // A customer who has chosen another way during the validation must not have the invoice set
    // for them. The false then shows no error, because the caller asks isWanted before it reads
    // the result.
    if (!checked.answer?.valid || !isWanted()) return false;
    const { answer } = await dispatch(setOptilePaymentOption(operation, { account }));
    return answer?.interaction?.code === "PROCEED" && answer.interaction.reason === "OK";
  }

  /** Nothing waits for the service here, and its answer changes nothing. */
  async function submitWithoutForm() {
    const { state } = await sendStepData({ paymentMethod: "invoice" });
    if (state === "done" && links?.validation) void dispatch(sendOptileValidation(links.validation, {}));
  }

  if (!mode) return undefined;
  if (invoiceState !== "dateofbirth") {
    const content =
      invoiceState === "disabled" ? <Message code="checkout.payment.invoice.disabled.info" /> : undefined;
    return { mode, content, submit: submitWithoutForm };
  }
  return {
    mode,
    content: (
      <InvoiceForm
        formName="invoice"
        initialFormData={initialFormData}
        formRef={setInvoiceForm}
        onSubmit={(values) => take(() => invoiceSubmit(values))}
      />
    ),
    hasFields: true,
    submit: () => invoiceForm?.submit(),
  };
}

/**
 * getMonth counts from 0, hence the added 1: 5 March 1980 gives 5, 3 and 1980. Without a date the
 * three fields are null.
 */
function accountOf(birthday?: Date) {
  return {
    optIn: true,
    customerBirthDay: birthday?.getDate() ?? null,
    customerBirthMonth: birthday ? birthday.getMonth() + 1 : null,
    customerBirthYear: birthday?.getFullYear() ?? null,
  };
}
