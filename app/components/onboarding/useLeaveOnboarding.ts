import { setOnboardingSkip } from "@app/actions/onboarding/setOnboardingSkip";
import { useAppDispatch } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";

/** Ends the onboarding for good and opens a page of the shop. */
export function useLeaveOnboarding(path = "/"): () => void {
  const { history } = useAppContext();
  const dispatch = useAppDispatch();
  return () => {
    dispatch(setOnboardingSkip(true));
    history.push(path);
  };
}
