/*
 * Offers payment through a bank the customer picks. If the orchestration service supplies a
 * localized form, the chosen bank is validated there before the operation is sent and the step
 * posted. Otherwise a plain list of the shop's own institutes is shown and the choice is posted
 * directly. In both cases the post carries the bank as the institute and opens the summary.
 */
import { getOptileForm, sendOptileValidation, setOptilePaymentOption } from "@app/actions/checkout/optile";
import { showError } from "@app/actions/showError";
import { checkoutContentSelector, getCheckoutInitPaymentModes } from "@app/selectors/payment";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import type { FormInstance } from "@core/forms/formInstance";
import type { Choice } from "@core/locale/locale";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import { useMemo, useState } from "react";
import { chosenBic, OptileTrustPayForm } from "./OptileTrustPayForm";
import type { OptionSetting, PaymentOption } from "./PaymentOption";
import { TrustPayForm } from "./TrustPayForm";
import { linksOf } from "./useOptileNetworks";
import { useRoad } from "./useRoad";
import { useSendStepData } from "./useSendStepData";

export function useTrustPayOption({ mode, networks, isOpen }: OptionSetting): PaymentOption | undefined {
  const { locale } = useAppContext();
  const dispatch = useAppDispatch();
  const { selectedTrustPayInstituteCode } = useAppSelector(checkoutContentSelector);
  const checkoutInitPaymentModes = useAppSelector(getCheckoutInitPaymentModes);
  const optileForm = useAppSelector(({ checkout }) => checkout.optileForm);
  const [trustPayForm, setTrustPayForm] = useState<FormInstance | null>(null);
  const selected = selectedTrustPayInstituteCode ?? "";
  // Keyed on the code alone, so the form gets new initial data only when the stored institute
  // changes.
  const initialFormData = useMemo(() => ({ trustPayInstitute: selected }), [selected]);
  const sendStepData = useSendStepData();
  const { take, isWanted } = useRoad(isOpen);
  const links = linksOf(mode, networks);
  const { localizedForm, validation, operation } = links ?? {};
  // Asked for only while the store holds no form and the service names an address for one.
  useLoad(!optileForm && localizedForm ? getOptileForm(localizedForm) : false, localizedForm);

  const sendBank = (trustPayInstitute: string) =>
    sendStepData({ paymentMethod: "trustpay", trustPayInstitute });

  const trustPaySubmit = ({ trustPayInstitute }: FieldValues) => sendBank(textOf(trustPayInstitute));

  /** The summary follows the post, whatever the service answers. */
  function trustPaySendPayment(link: string, bic: string) {
    // Sent without waiting, so the post starts at once; the same code serves as the service's
    // account and the shop's institute.
    void dispatch(setOptilePaymentOption(link, { account: { bic } }));
    return sendBank(bic);
  }

  async function trustPayOptileSubmit({ trustPayInstitute }: FieldValues) {
    // The bank chosen in the service's form comes first; the value from our own form state stands
    // in when that is empty.
    const bic = chosenBic() || textOf(trustPayInstitute);
    // Without a validation address nothing is sent, and the choice counts as not valid.
    const isValid = validation && (await dispatch(sendOptileValidation(validation, { bic }))).answer?.valid;
    // The customer may have left or opened another option during the validation; then neither an
    // error nor a post may follow.
    if (!isWanted()) return;
    // With no bank picked, the error also says that one must be chosen. With a bank that was
    // refused, or with no operation address, it stays general.
    if (!isValid || !operation) {
      return showError(
        "error.title.default",
        bic ? "" : locale.getMessage("validationPresenceTrustPayInstitute"),
      );
    }
    await trustPaySendPayment(operation, bic);
  }

  const institutes =
    checkoutInitPaymentModes?.find(({ code }) => code === "trustpay")?.trustPayInstitutes ?? [];
  // Links are enough, even empty ones, as are institutes. A mode with neither would show a list
  // with nothing to pick and is not offered.
  if (!mode || (!links && institutes.length === 0)) return undefined;

  // The first entry has an empty code and serves as the placeholder, matching the empty string
  // that stands for no stored institute.
  const choices: Choice[] = [
    ["", locale.getMessage("form.placeholder.trustPayInstitute")],
    ...institutes.map(({ code, name }): Choice => [code, name]),
  ];
  const content = (
    <>
      {mode.description && <div className="trustpay-subtext">{mode.description}</div>}
      {localizedForm ? (
        <OptileTrustPayForm
          formName="trustpay"
          fieldset={optileForm}
          selected={selected}
          formRef={setTrustPayForm}
          onSubmit={(values) => take(() => trustPayOptileSubmit(values))}
        />
      ) : (
        <TrustPayForm
          formName="trustpay"
          trustPayInstitutes={choices}
          initialFormData={initialFormData}
          formRef={setTrustPayForm}
          onSubmit={trustPaySubmit}
        />
      )}
    </>
  );
  // Does nothing until the mounted form has handed over its instance through formRef.
  return { mode, content, hasFields: true, submit: () => trustPayForm?.submit() };
}
