/*
 * Frames one wizard step: its question as a centred headline, its own content below. The frame is
 * tracked under the scope "step", and `trackingCode` tells which step it is.
 */
import { Headline } from "@shared/components/text/Headline";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import type { ReactNode } from "react";

interface StepBoxProps {
  trackingCode: string;
  /** Message code of the question that the step asks. */
  headline: string;
  children: ReactNode;
}

export const StepBox = ClassNamePrefix(function StepBox({ trackingCode, headline, children }: StepBoxProps) {
  return (
    <div className="timendo-step-wrapper" data-tracking-scope="step" data-tracking-code={trackingCode}>
      <Headline tagName="h2" size="headline2" className="_ta-center" code={headline} />
      {children}
    </div>
  );
});
