/*
 * Draws the bar at the top of an onboarding step with a back and a close button, each shown only
 * on request. Back stays within the onboarding, while close leaves it through a shared hook.
 */
import { Button } from "@app/components/common/Button";
import { redirectBack } from "@app/utils/historyutils";
import { useAppContext } from "@core/react/AppContext";
import { useLeaveOnboarding } from "./useLeaveOnboarding";

/** Stands where the shop has its title bar. */
export function OnboardingHeader({ back = false, close = false }: { back?: boolean; close?: boolean }) {
  const { history } = useAppContext();
  const handleClose = useLeaveOnboarding();
  // Passes "/onboarding", the beginning of the onboarding, along as the place to go back to.
  const handleBack = () => redirectBack(history, "/onboarding");
  return (
    <div className="subheader">
      <div className="titlebar">
        {back && (
          <Button
            className="subheader__button subheader__button--back"
            text="onboarding.header.button.back"
            useATag={false}
            onClick={handleBack}
          />
        )}
        <div className="spacer" />
        {close && (
          <Button
            className="subheader__button subheader__button--right"
            text="onboarding.header.button.close"
            useATag={false}
            onClick={handleClose}
          />
        )}
      </div>
    </div>
  );
}
