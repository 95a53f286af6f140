/*
 * Shows the loading indicators of the app and of the shared package, permanently switched on. No
 * state ends the waiting, so they can be looked at for as long as needed.
 */
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { LoadingIndicator as SharedLoadingIndicator } from "@shared/components/common/LoadingIndicator";
import { Specimen } from "../Specimen";

export function Waiting() {
  // Some indicators share a box with a line of text, to show how they sit with content that is
  // being reloaded. The "sizeable" one is given its measures instead.
  return (
    <div className="showcase__states">
      <Specimen name="over a screen">
        <div className="showcase__room">
          <p>Ein Text, der gerade neu geladen wird.</p>
          <LoadingIndicator loading />
        </div>
      </Specimen>
      <Specimen name="in a list">
        <LoadingIndicator loading type="sizeable" width="100%" height={200} />
      </Specimen>
      {(["default", "placeholder", "fill"] as const).map((type) => (
        <Specimen key={type} name={`the shared package's, ${type}`}>
          <div className="showcase__room">
            <p>Ein Text, der gerade neu geladen wird.</p>
            <SharedLoadingIndicator loading type={type} />
          </div>
        </Specimen>
      ))}
      <Specimen name="dots">
        <SharedLoadingIndicator loading appearance="dots" />
      </Specimen>
    </div>
  );
}
