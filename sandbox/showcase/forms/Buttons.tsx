/*
 * Draws the app's and the shared package's buttons side by side, one for each set of classes, plus
 * a disabled one of each.
 */
import { Button as AppButton } from "@app/components/common/Button";
import { Button as SharedButton } from "@shared/components/link/Button";

/**
 * Each entry is added to the base class and is also the button's key and label. An entry may hold
 * two classes: the last gives one button with "btn btn--full btn--high".
 */
const appClasses = ["btn--action", "btn--secondary", "btn--outlined", "btn--tertiary", "btn--full btn--high"];
const sharedClasses = ["-action", "-outlined-secondary", "-outlined", "-outlined -tertiary", "-full"];

export function Buttons() {
  return (
    <div className="showcase__states">
      <div className="showcase__buttons">
        {appClasses.map((name) => (
          <AppButton key={name} className={`btn ${name}`} text={name} isRawText useATag={false} />
        ))}
        <AppButton className="btn btn--action" text="disabled" isRawText useATag={false} disabled />
      </div>
      <div className="showcase__buttons">
        {sharedClasses.map((name) => (
          <SharedButton key={name} className={`button ${name}`} title={name} />
        ))}
        <SharedButton className="button -action" title="disabled" disabled />
      </div>
    </div>
  );
}
