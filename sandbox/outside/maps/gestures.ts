/*
 * Translates pointer, wheel and key events on an element into panBy and zoomBy calls on a map. The
 * last position of each pressed pointer is kept, and every move is passed on as the difference
 * from it. Pinching and wheel turns are gathered until they are worth a whole zoom step.
 */
import type { Point } from "./geometry";

interface Movable {
  panBy(x: number, y: number): void;
  /** The point, measured from the map's middle, stays where it is. */
  zoomBy(steps: number, around?: Point): void;
}

const PAN_STEP = 80;
const TAP_TOLERANCE = 5;
const PINCH_STEP = 1.5;
const WHEEL_STEP = 100;

const keys: Record<string, (map: Movable) => void> = {
  ArrowLeft: (map) => map.panBy(-PAN_STEP, 0),
  ArrowRight: (map) => map.panBy(PAN_STEP, 0),
  ArrowUp: (map) => map.panBy(0, -PAN_STEP),
  ArrowDown: (map) => map.panBy(0, PAN_STEP),
  "+": (map) => map.zoomBy(1),
  "-": (map) => map.zoomBy(-1),
};

/** Lets people drag and zoom a map. The wheel alone, and one finger going up or down, still scroll the page. */
export function attachGestures(element: HTMLElement, map: Movable) {
  // Positions are measured from the element's middle, as zoomBy expects.
  const pointers = new Map<number, Point>();
  let spreadAtLastStep = 0;
  let turned = 0;

  function fromMiddle({ clientX, clientY }: MouseEvent): Point {
    const { left, top, width, height } = element.getBoundingClientRect();
    return { x: clientX - left - width / 2, y: clientY - top - height / 2 };
  }

  function spread(): number {
    const [one, other] = pointers.values();
    return one && other ? Math.hypot(one.x - other.x, one.y - other.y) : 0;
  }

  element.addEventListener("pointerdown", (press) => {
    // A primary press starts a new gesture, which also drops pointers whose release never arrived
    // here.
    if (press.isPrimary) pointers.clear();
    pointers.set(press.pointerId, fromMiddle(press));
    spreadAtLastStep = spread();
  });

  element.addEventListener("pointermove", (move) => {
    const from = pointers.get(move.pointerId);
    const to = fromMiddle(move);
    if (!from || !move.buttons) return;
    const isDragging = element.hasPointerCapture(move.pointerId);
    // The stored position stays at the press until the tolerance is passed, so slow movement adds
    // up: 3 pixels and 3 more make 6 and start the drag.
    if (!isDragging && Math.hypot(to.x - from.x, to.y - from.y) < TAP_TOLERANCE) return;
    // From now on no marker takes the release for a tap.
    element.setPointerCapture(move.pointerId);
    pointers.set(move.pointerId, to);
    // The map's centre moves against the finger. With two fingers each counts half: both going 10
    // pixels give two moves of 5.
    map.panBy((from.x - to.x) / pointers.size, (from.y - to.y) / pointers.size);

    // Measured from the last step, not the last move. A spread from 100 to 150 pixels gives 1.5
    // and zooms in; 100 to 66 gives 0.66 and zooms out. The spread is then stored anew for the
    // next step.
    const growth = pointers.size > 1 ? spread() / spreadAtLastStep : 1;
    if (growth < PINCH_STEP && growth > 1 / PINCH_STEP) return;
    spreadAtLastStep = spread();
    map.zoomBy(growth > 1 ? 1 : -1);
  });

  for (const end of ["pointerup", "pointercancel"] as const) {
    element.addEventListener(end, ({ pointerId }) => pointers.delete(pointerId));
  }

  element.addEventListener("dblclick", (click) => {
    if (!(click.target instanceof Element && click.target.closest("button")))
      map.zoomBy(1, fromMiddle(click));
  });

  element.addEventListener("wheel", (turn) => {
    if (!turn.ctrlKey && !turn.metaKey) return;
    turn.preventDefault();
    // Small turns add up: two of -60 make -120, which zooms in by one step and starts again from
    // 0.
    turned += turn.deltaY;
    if (Math.abs(turned) < WHEEL_STEP) return;
    map.zoomBy(-Math.sign(turned), fromMiddle(turn));
    turned = 0;
  });

  element.addEventListener("keydown", (press) => {
    const move = keys[press.key];
    if (!move) return;
    // Keeps the arrow keys from scrolling the page too; keys without an entry keep their usual
    // effect.
    press.preventDefault();
    move(map);
  });
}
