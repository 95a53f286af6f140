import { getOptileForm, sendOptileValidation, setOptilePaymentOption } from "@app/actions/checkout/optile";
import { showError } from "@app/actions/showError";
import { checkoutContentSelector } from "@app/selectors/payment";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import type { FormInstance } from "@core/forms/formInstance";
import type { Choice } from "@core/locale/locale";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/hooks";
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
  const { paymentOptions, selectedTrustPayInstituteCode } = useAppSelector(checkoutContentSelector);
  const optileForm = useAppSelector(({ checkout }) => checkout.optileForm);
  const [trustPayForm, setTrustPayForm] = useState<FormInstance | null>(null);
  const selected = selectedTrustPayInstituteCode ?? "";
  const initialFormData = useMemo(() => ({ trustPayInstitute: selected }), [selected]);
  const sendStepData = useSendStepData();
  const { take, isWanted } = useRoad(isOpen);
  const links = linksOf(mode, networks);
  const { localizedForm, validation, operation } = links ?? {};
  useLoad(!optileForm && localizedForm ? getOptileForm(localizedForm) : false, localizedForm);

  const sendBank = (trustPayInstitute: string) =>
    sendStepData({ paymentMethod: "trustpay", trustPayInstitute });

  async function trustPayOptileSubmit({ trustPayInstitute }: FieldValues) {
    const bic = chosenBic() || textOf(trustPayInstitute);
    const isValid = validation && (await dispatch(sendOptileValidation(validation, { bic }))).answer?.valid;
    if (!isWanted()) return;
    if (!isValid || !operation) {
      return showError(
        "error.title.default",
        bic ? "" : locale.getMessage("validationPresenceTrustPayInstitute"),
      );
    }
    void dispatch(setOptilePaymentOption(operation, { account: { bic } }));
    await sendBank(bic);
  }

  const institutes = paymentOptions?.find(({ code }) => code === "trustpay")?.trustPayInstitutes ?? [];
  if (!mode || (!links && institutes.length === 0)) return undefined;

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
          onSubmit={({ trustPayInstitute }) => sendBank(textOf(trustPayInstitute))}
        />
      )}
    </>
  );
  return { mode, content, hasFields: true, submit: () => trustPayForm?.submit() };
}
