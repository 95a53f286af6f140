import { Headline } from "@app/components/common/Headline";
import { ScrollingContainer } from "@app/components/page/ScrollingContainer";
import type { ReactNode } from "react";
import { OnboardingHeader } from "./OnboardingHeader";
import { useStepView } from "./useStepView";
import "./onboarding.css";

export interface OnboardingPageProps {
  /** Message codes: the title names the page view, the heading is shown. */
  title: string;
  heading: string;
  /** The page view has the title as its second level too. */
  hasSecondLevel?: boolean;
  bodyScope: string;
  loading?: boolean;
  /** Off after a step that can't be taken back. */
  back?: boolean;
  /** The other way on, at the lower end of the screen. */
  bottom?: ReactNode;
  children: ReactNode;
}

/** The frame of a step. All of them scroll, for a small phone or an open keyboard leaves little room. */
export function OnboardingPage({
  title,
  heading,
  hasSecondLevel,
  bodyScope,
  loading,
  back = true,
  bottom,
  children,
}: OnboardingPageProps) {
  useStepView(title, hasSecondLevel);
  return (
    <ScrollingContainer loading={loading} metaData={{ bodyScope }}>
      <div className="onboarding">
        <OnboardingHeader back={back} close />
        <div className="onboarding__page">
          <Headline type="h1" code={heading} />
          {children}
          {bottom && <div className="contentbox onboarding__bottom">{bottom}</div>}
        </div>
      </div>
    </ScrollingContainer>
  );
}
