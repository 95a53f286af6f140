import { isInIframe } from "@shared/utils/common";

/* What the wizard tells a page that shows it in a frame. It listens to nothing. */

const OWN_ORIGIN = "/";
const ANY_ORIGIN = "*";

export function requestFrameResize() {
  // Asking for a height makes the browser lay the page out.
  if (!isInIframe()) return;
  tellParent("timendoFrameResize", OWN_ORIGIN);
  tellParent(`timendoHeight=${document.body.offsetHeight}`, ANY_ORIGIN);
}

/** Whether closing the frame would lose something that the customer has typed. */
export function reportForm({ isPristine }: { isPristine: boolean }) {
  tellParent(isPristine ? "timendoFormPristine" : "timendoFormTouched", OWN_ORIGIN);
}

export function requestCloseOverlay() {
  tellParent("timendoRequestCloseOverlay", ANY_ORIGIN);
}

function tellParent(message: string, targetOrigin: string) {
  if (isInIframe()) window.parent.postMessage(message, targetOrigin);
}
