import { isInIframe } from "@shared/utils/common";

/* What the wizard tells a page that shows it in a frame. It listens to nothing. */

const OWN_ORIGIN = "/";
const ANY_ORIGIN = "*";

export function requestFrameResize() {
  // Asking for a height makes the browser lay the page out.
  if (!isInIframe()) return;
  tellParent("timendoFrameResize", OWN_ORIGIN);
  tellParent(`timendoHeight=${neededHeight()}`, ANY_ORIGIN);
}

/** Down to the end of the wizard. The body is no measure: it is as high as the frame, and its content scrolls. */
function neededHeight(): number {
  // The page that is being left comes first.
  let box: Element | null = [...document.querySelectorAll(".sc__timendo")].at(-1) ?? null;
  let height = box instanceof HTMLElement ? box.offsetHeight : 0;
  for (; box instanceof HTMLElement; box = box.offsetParent) height += box.offsetTop;
  return height;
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
