import { TimendoWizard, type TimendoWizardProps } from "@shared/components/timendo/TimendoWizard";
import { SharedGate } from "./SharedGate";

/** The appointment wizard without a frame; its host gives it one. */
export function SharedTimendoWizard(properties: TimendoWizardProps) {
  return (
    <SharedGate>
      <TimendoWizard {...properties} />
    </SharedGate>
  );
}
