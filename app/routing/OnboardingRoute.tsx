import { isOnboardingSkipped } from "@app/actions/onboarding/setOnboardingSkip";
import type { RootState } from "@app/reducer/reducers";
import { useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { Redirect } from "@core/router/Redirect";
import { Route } from "@core/router/Route";
import { isEmpty } from "@core/values/isEmpty";
import type { GuardProps } from "./GuardProps";

/** Each names the step that has to come first, while that is missing. */
const hooks = {
  requireOnboarding: () => undefined,
  // Also a guest has a record, which comes when a session has run out.
  requireOnboardingLogin: ({ account: { currentUser } }) =>
    isEmpty(currentUser) || currentUser?.anonymous ? "/onboarding/login" : undefined,
  requireEnterTarifo: ({ tarifo }) =>
    isEmpty(tarifo.tarifoData) ? "/onboarding/register/tarifoenter" : undefined,
} satisfies Record<string, (state: RootState) => string | undefined>;

export type OnboardingHook = keyof typeof hooks;

/** Opens a step of the onboarding until that is over; for those who edit its texts it never is. */
export function OnboardingRoute({ component, hook, ...route }: GuardProps & { hook: OnboardingHook }) {
  const { config } = useAppContext();
  const isEditor = useAppSelector(({ account }) => account.currentUser?.inlineEditEnabled);
  const missingStep = useAppSelector(hooks[hook]);
  const isOver = !config.supports("onboarding") || isOnboardingSkipped();

  const target = isOver && !isEditor ? "/" : missingStep;
  if (target) return <Route {...route} render={() => <Redirect to={target} />} />;
  return <Route {...route} component={component} />;
}
