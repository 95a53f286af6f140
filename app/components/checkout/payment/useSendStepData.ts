/*
 * Posts the chosen way to pay as the payment step, shows a failure and, unless told otherwise,
 * opens the summary after a success. The outcome goes back to the caller in either case, so one
 * that has more requests to make can stop on anything but "done".
 */
import { useAppContext } from "@core/react/AppContext";
import type { Outcome } from "@core/requests/outcome";
import { useStepPost } from "../useStep";
import { showStepError } from "./showStepError";

export interface StepData {
  paymentMethod: string;
  /** "DD.MM.YYYY". */
  dateOfBirth?: string | null;
  trustPayInstitute?: string;
}

/** Tells its own failure. Without `navigate` the caller goes on from a success, else the summary follows. */
export type SendStepData = (step: StepData, navigate?: boolean) => Promise<Outcome>;

export function useSendStepData(): SendStepData {
  const { history } = useAppContext();
  const post = useStepPost();

  return async ({ paymentMethod, dateOfBirth, trustPayInstitute }, navigate = true) => {
    // The step's fields come after the content's and replace them; a date or institute left out
    // replaces the old one with undefined.
    const outcome = await post((content) => ({
      ...content,
      step: "payment",
      selectedPaymentOptionCode: paymentMethod,
      selectedTrustPayInstituteCode: trustPayInstitute,
      dateOfBirth,
    }));
    showStepError(outcome);
    if (outcome.state === "done" && navigate) history.push("/checkout/summary");
    return outcome;
  };
}
