import { CmsModal, type CmsModalHandle } from "@app/components/modal/CmsModal";
import { type PlainPageProps, ScrollingContainer } from "@app/components/page/ScrollingContainer";
import { linkedPageOf } from "@core/markup/linkedPageOf";
import { isPlainClick } from "@core/router/Link";
import { type MouseEvent, useRef } from "react";
import { CheckoutProgressBar } from "./CheckoutProgressBar";

/** The frame of the three steps. */
export function CheckoutProgressBarContainer(page: PlainPageProps) {
  const cmsModal = useRef<CmsModalHandle>(null);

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
        <ScrollingContainer {...page} />
      </div>
      <CmsModal ref={cmsModal} />
    </>
  );
}
