import { Headline } from "@app/components/common/Headline";
import { LoadFailure } from "@app/components/common/LoadFailure";
import { CmsModal, type CmsModalHandle } from "@app/components/modal/CmsModal";
import { type PlainPageProps, ScrollingContainer } from "@app/components/page/ScrollingContainer";
import { linkedPageOf } from "@core/markup/linkedPageOf";
import { isPlainClick } from "@core/router/Link";
import { type MouseEvent, useContext, useRef } from "react";
import { CheckoutProgressBar } from "./CheckoutProgressBar";
import { ContentRetry } from "./ContentRetry";

interface StepPageProps extends PlainPageProps {
  /** Asks again for what only this step shows, while nobody has answered for it. */
  onRetry?: () => void;
}

/** The frame of the three steps. A step that lacks what it shows gives way to the offer to ask again. */
export function CheckoutProgressBarContainer({ onRetry, children, ...page }: StepPageProps) {
  const loadContentAgain = useContext(ContentRetry);
  const cmsModal = useRef<CmsModalHandle>(null);

  function loadAgain() {
    loadContentAgain?.();
    onRetry?.();
  }

  /** Terms open over the step: whoever left it would lose what they typed, and their session at the express wallet. */
  function readHere(event: MouseEvent) {
    const link = event.target instanceof Element && event.target.closest("a");
    if (!link) return;
    // Links in texts have no address that the browser could open in another tab.
    const opensElsewhere = link.hasAttribute("href") && !isPlainClick(event);
    const pageCode = !opensElsewhere && linkedPageOf(link);
    if (!pageCode) return;
    event.preventDefault();
    event.stopPropagation();
    cmsModal.current?.openModal(pageCode);
  }

  return (
    <>
      <div className="checkoutprogressbar-container" onClickCapture={readHere}>
        <CheckoutProgressBar />
        <ScrollingContainer {...page}>
          {loadContentAgain || onRetry ? (
            <div className="checkout-column">
              <Headline type="h1" text={page.metaData?.title ?? ""} className="checkout-title" />
              <div className="contentbox contentbox--noborder">
                <LoadFailure className="checkout-note" onRetry={loadAgain} />
              </div>
            </div>
          ) : (
            children
          )}
        </ScrollingContainer>
      </div>
      <CmsModal ref={cmsModal} />
    </>
  );
}
