import { currentVisit } from "@core/history/currentVisit";
import type { NewRating } from "@core/product/ratings";
import { useAppContext } from "@core/react/AppContext";
import { useSubmit } from "@core/requests/hooks";
import type { Failure, Outcome } from "@core/requests/outcome";
import { clearFormData } from "@shared/actions/forms";
import { createRating } from "@shared/actions/ratings";
import type { SharedDispatch } from "@shared/reducers/reducers";
import type { ServerErrors } from "@shared/utils/reducerFactories";
import { useEffect, useState } from "react";
import { useDispatch } from "react-redux";

const FORM_NAME = "ratingForm";

/** What a host of the rating form sends for it. An order shows many hosts; each hears only of its own request. */
export function useRatingSubmit(productCode: string) {
  const { config } = useAppContext();
  const dispatch = useDispatch<SharedDispatch>();
  const [visit] = useState(currentVisit);
  const { submit, isRunning } = useSubmit(createRating);
  const [error, setError] = useState<ServerErrors | null>(null);

  useEffect(() => () => dispatch(clearFormData(FORM_NAME)), [dispatch]);

  function send(rating: NewRating, failureShownBy?: "screen" | "caller"): Promise<Outcome> {
    setError(null);
    return submit(productCode, rating, failureShownBy);
  }

  const showFailure = ({ errors }: Failure) => setError({ type: "server", errors });

  async function sendRating(values: NewRating): Promise<Outcome> {
    const captcha = config.get("captcha.nativeToken") || values.captcha;
    // The captcha's check may have ended after the customer has gone on.
    const outcome = await send({ ...values, captcha }, visit === currentVisit() ? "screen" : undefined);
    if (outcome.state === "failed") showFailure(outcome.failure);
    return outcome;
  }

  /**
   * Tells whether a guest may rate under this alias and address. The back end has no question for that: it gets a
   * rating without stars and texts, and refuses it either for these or for the author.
   */
  async function sendAuthor({ alias, email }: NewRating): Promise<boolean> {
    const { state, failure } = await send({ alias, email }, "caller");
    if (state !== "failed") return state === "done";
    const hasOtherReason = failure.errors.some(({ type }) => type && type !== "ValidationError");
    const isRefused = hasOtherReason || concernsAuthor(failure);
    if (isRefused) showFailure({ errors: failure.errors.filter(({ field }) => !field || isOfAuthor(field)) });
    return !isRefused;
  }

  return { form: { formName: FORM_NAME, error, loading: isRunning }, sendRating, sendAuthor };
}

export const concernsAuthor = ({ errors }: Failure) => errors.some(({ field }) => isOfAuthor(field));

const isOfAuthor = (field?: string) => field === "alias" || field === "email";
