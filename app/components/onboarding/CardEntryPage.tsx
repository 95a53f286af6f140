/*
 * Takes a name and a card number and sends them with whatever request the calling step supplies.
 * The number can be typed, or scanned through the phone bridge, which writes it into the form's
 * field. On success the customer moves on to the next step; on failure the caller's handler runs,
 * or else a dialog about the pair. The page shows as loading while its caller loads or the request
 * is under way.
 */
import type { AppRequest } from "@app/actions/requests";
import Message from "@app/components/common/Message";
import { showPairFailure } from "@app/components/tarifo/cardDialogs";
import { cardPairOf } from "@app/components/tarifo/forms/cardPair";
import { useSending } from "@app/components/tarifo/useSending";
import type { FieldValues } from "@core/forms/fieldState";
import type { FormInstance } from "@core/forms/formInstance";
import { phoneBridge } from "@core/phoneBridge";
import { useAppContext } from "@core/react/AppContext";
import type { Failure } from "@core/requests/outcome";
import type { TarifoData } from "@core/tarifo/types";
import { useState } from "react";
import { OnboardingPage, type OnboardingPageProps } from "./OnboardingPage";
import { OnboardingTarifoEnterForm } from "./OnboardingTarifoEnterForm";
import { WideButton } from "./WideButton";

interface CardEntryPageProps extends Pick<OnboardingPageProps, "title" | "bodyScope" | "loading"> {
  /** What is done with the card. */
  request: (card: TarifoData) => AppRequest;
  /** Unless given, name and number are said not to match. */
  onFailed?: (failure: Failure) => void;
  nextPath: string;
  initialFormData?: FieldValues;
  scanButtonLook?: "secondary" | "tertiary";
}

/** Takes a card that the customer holds, typed or scanned. */
export function CardEntryPage({
  request,
  onFailed,
  nextPath,
  initialFormData,
  scanButtonLook = "secondary",
  loading,
  ...page
}: CardEntryPageProps) {
  const { locale, history } = useAppContext();
  // The form hands out its instance through this setter. Until then it is null, and a scan result
  // would be dropped.
  const [form, setForm] = useState<FormInstance | null>(null);
  const { send: handleActivate, isRunning } = useSending({
    // Only the card pair made from the form's values goes to the caller's request, not the values
    // themselves.
    request: (values: FieldValues) => request(cardPairOf(values)),
    onDone: () => history.push(nextPath),
    onFailed: onFailed ?? ((failure) => showPairFailure(locale, failure)),
  });

  // Without a bridge or a scanner the whole chain, including the catch, is skipped and yields
  // undefined, as does a scan that fails. So the handler doesn't reject for either reason, and the
  // form stays as it was.
  async function onBarcodeScan() {
    // The scanner tells of its own failures, and the number can still be typed.
    const scan = await phoneBridge()
      ?.scanner?.scan()
      .catch(() => undefined);
    // A cancelled scan may still carry a text: "0815" with cancelled set leaves a typed number
    // alone. The field is filled but not submitted, so the customer can check it first.
    if (scan?.text && !scan.cancelled) form?.setFieldValue("tfNr", scan.text);
  }

  return (
    <OnboardingPage {...page} heading="onboarding.tarifoenter.heading" loading={loading || isRunning}>
      <div className="contentbox">
        <div className="onboarding__scan" />
        <WideButton
          look={scanButtonLook}
          text="onboarding.tarifoenter.codescanbutton.text"
          onClick={onBarcodeScan}
        />
      </div>
      <div className="contentbox">
        <Message tagName="p" code="onboarding.tarifoenter.scantext" />
        <OnboardingTarifoEnterForm
          formName="onboardingTarifoEnterForm"
          formRef={setForm}
          initialFormData={initialFormData}
          onSubmit={handleActivate}
        />
      </div>
    </OnboardingPage>
  );
}
