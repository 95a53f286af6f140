import type { AppRequest } from "@app/actions/requests";
import { TarifoRegisterForm } from "@app/components/tarifo/forms/TarifoRegisterForm";
import { useSending } from "@app/components/tarifo/useSending";
import type { FieldValues } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import type { ComponentProps } from "react";
import { OnboardingPage, type OnboardingPageProps } from "./OnboardingPage";

interface HolderPageProps extends Pick<OnboardingPageProps, "bodyScope" | "loading"> {
  /** What the message codes of title and heading begin with. */
  texts: string;
  /** What is done with the holder's data. */
  request: (values: FieldValues) => AppRequest;
  form: ComponentProps<typeof TarifoRegisterForm>;
}

/** The last step for a new card, and for one that is activated. */
export function HolderPage({ texts, bodyScope, loading, request, form }: HolderPageProps) {
  const { history } = useAppContext();
  const { send, isRunning } = useSending({
    request,
    onDone: () => history.push("/onboarding/register/thankyou"),
  });
  return (
    <OnboardingPage
      title={`${texts}.title`}
      heading={`${texts}.heading`}
      bodyScope={bodyScope}
      loading={loading || isRunning}
    >
      <TarifoRegisterForm {...form} hasTrackingScopes={false} showNonFormErrors onSubmit={send} />
    </OnboardingPage>
  );
}
