import { getCMSComponentsAction } from "@app/actions/cms";
import { CmsHeaderComponent } from "@app/components/cms/text/CmsHeaderComponent";
import { Button } from "@app/components/common/Button";
import type { CmsComponent } from "@core/cms/types";
import { useAppContext } from "@core/react/AppContext";
import { Head } from "@core/react/Head";
import { useLoad } from "@core/requests/useLoad";
import { OnboardingHeader } from "../OnboardingHeader";
import { useStepView } from "../useStepView";

const TITLE = "onboarding.registration.title";

/** Asks whether the new customer has a price card already. */
export function OnboardingRegister() {
  const { config, locale } = useAppContext();
  const code = config.get("cms.onboardingRegisterOverview");
  const { answer } = useLoad(code ? getCMSComponentsAction([code]) : undefined);

  useStepView(TITLE);

  return (
    <>
      <Head title={locale.getMessage(TITLE)} />
      <OnboardingRegisterOverview cmsComponents={answer?.components} />
    </>
  );
}

function OnboardingRegisterOverview({ cmsComponents }: { cmsComponents?: CmsComponent[] }) {
  const header = cmsComponents?.[0];

  return (
    <div className="onboarding-poster">
      <OnboardingHeader back close />
      {header && <CmsHeaderComponent component={header} />}
      <div className="onboarding-poster__buttons">
        <Button
          className="btn btn--action btn--full"
          text="onboarding.registration.existingtarifo.button.text"
          target="/onboarding/register/tarifoenter"
        />
        <Button
          className="btn btn--outlined btn--full"
          text="onboarding.registration.notarifo.button.text"
          target="/onboarding/register/notarifo"
        />
      </div>
    </div>
  );
}
