import { PlainContainer } from "@app/components/app/PlainContainer";
import { type OnboardingHook, OnboardingRoute } from "@app/routing/OnboardingRoute";
import type { RouteProperties } from "@core/router/RouterContext";
import { Switch } from "@core/router/Switch";
import type { FunctionComponent } from "react";
import { OnboardingIntro } from "./intro/OnboardingIntro";
import { OnboardingLogin } from "./login/OnboardingLogin";
import { OnboardingLoginTarifoEnter } from "./login/OnboardingLoginTarifoEnter";
import { OnboardingLoginTarifoRegister } from "./login/OnboardingLoginTarifoRegister";
import { OnboardingLoginThankYou } from "./login/OnboardingLoginThankYou";
import { OnboardingLoginWelcome } from "./login/OnboardingLoginWelcome";
import OnboardingPasswordForgot from "./login/OnboardingPasswordForgot";
import OnboardingPasswordReset from "./login/OnboardingPasswordReset";
import OnboardingPasswordResetSuccess from "./login/OnboardingPasswordResetSuccess";
import { OnboardingRegister } from "./register/OnboardingRegister";
import { OnboardingRegisterExistingTarifo } from "./register/OnboardingRegisterExistingTarifo";
import { OnboardingRegisterThankYou } from "./register/OnboardingRegisterThankYou";
import { OnboardingTarifoEnter } from "./register/OnboardingTarifoEnter";
import { OnboardingTarifoLost } from "./register/OnboardingTarifoLost";
import { OnboardingTarifoRegister } from "./register/OnboardingTarifoRegister";

const steps: [path: string, screen: FunctionComponent, hook?: OnboardingHook][] = [
  ["", OnboardingIntro],
  // For customers who have an account.
  ["/login", OnboardingLogin],
  ["/login/passwordforgot", OnboardingPasswordForgot],
  ["/login/passwordreset", OnboardingPasswordReset],
  ["/login/passwordresetsuccess", OnboardingPasswordResetSuccess],
  ["/login/welcome", OnboardingLoginWelcome, "requireOnboardingLogin"],
  ["/login/tarifoenter", OnboardingLoginTarifoEnter, "requireOnboardingLogin"],
  ["/login/registertarifo", OnboardingLoginTarifoRegister, "requireOnboardingLogin"],
  ["/login/thankyou", OnboardingLoginThankYou, "requireOnboardingLogin"],
  // For those who get one with their price card.
  ["/register", OnboardingRegister],
  ["/register/notarifo", OnboardingTarifoRegister],
  ["/register/tarifoenter", OnboardingTarifoEnter],
  ["/register/existingtarifo", OnboardingRegisterExistingTarifo, "requireEnterTarifo"],
  ["/register/tarifolost", OnboardingTarifoLost],
  ["/register/thankyou", OnboardingRegisterThankYou],
];

/** What a device shows on its first start, outside of the shop's frame. */
export default function OnboardingRoutes({ location, history }: RouteProperties) {
  return (
    <PlainContainer location={location} history={history}>
      <Switch location={location}>
        {steps.map(([path, screen, hook = "requireOnboarding"]) => (
          <OnboardingRoute key={path} exact path={`/onboarding${path}`} component={screen} hook={hook} />
        ))}
      </Switch>
    </PlainContainer>
  );
}
