import { osUtils } from "./osUtils";

/** On iOS a page that is pulled past its end bounces as a whole, with every bar that stands still in it. */
export const overscrollBounce = {
  block: () => setOverscroll("none"),
  allow: () => setOverscroll(""),
};

function setOverscroll(behaviour: "none" | "") {
  if (!osUtils.is("iOS") || typeof document === "undefined") return;
  document.documentElement.style.overscrollBehaviorY = behaviour;
}

overscrollBounce.block();
