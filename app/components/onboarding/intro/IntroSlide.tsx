import { CmsHeaderComponent } from "@app/components/cms/text/CmsHeaderComponent";
import { Button } from "@app/components/common/Button";
import type { CmsHeader } from "@core/cms/types";
import clsx from "clsx";
import type { MouseEvent } from "react";
import { useLeaveOnboarding } from "../useLeaveOnboarding";

interface IntroSlideProps {
  header: CmsHeader;
  isLast: boolean;
  onProceed: () => void;
}

export function IntroSlide({ header, isLast, onProceed }: IntroSlideProps) {
  const handleClose = useLeaveOnboarding();

  function handleProceed({ currentTarget }: MouseEvent<HTMLElement>) {
    currentTarget.blur();
    onProceed();
  }

  return (
    <div className="onboarding-poster">
      <CmsHeaderComponent component={header} />
      <div className={clsx("onboarding-poster__buttons", isLast && "last-slide")}>
        {isLast && (
          <>
            <Button
              className="btn btn--action btn--full"
              text="onboarding.intro.loginbutton.text"
              target="/onboarding/login"
            />
            <Button
              className="btn btn--secondary btn--full"
              text="onboarding.intro.registerbutton.text"
              target="/onboarding/register"
            />
          </>
        )}
        <Button
          className="btn onboarding-intro__skip"
          text="onboarding.intro.skipbutton.text"
          useATag={false}
          onClick={handleClose}
        />
        {!isLast && (
          <Button
            className="btn btn--action"
            text="onboarding.intro.proceedbutton.text"
            useATag={false}
            onClick={handleProceed}
          />
        )}
      </div>
    </div>
  );
}
