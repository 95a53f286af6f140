/*
 * Shows a map as a canvas with a layer of markers over it and two zoom buttons on top. Its state
 * is a centre in world units and a zoom; panning, zooming and fitting change these and ask for a
 * redraw. Redraws are gathered into one animation frame, which paints the landscape, places the
 * markers and then triggers "idle".
 */
import type { Position } from "@core/stores/Position";
import { clamp } from "es-toolkit";
import { event, Listenable } from "./events";
import {
  type LatLng,
  type LatLngBounds,
  onScreen,
  type Point,
  positionOf,
  type View,
  worldPoint,
  worldSize,
} from "./geometry";
import { attachGestures } from "./gestures";
import { drawLandscape } from "./landscape";

const MIN_ZOOM = 4;
const MAX_ZOOM = 17;
/**
 * Pixels kept free at each edge by fitBounds, and how far below the map a marker's point may lie
 * before the marker is hidden.
 */
const MARGIN = 48;

/** A map that fills the element that it is given. */
export class MapView extends Listenable {
  readonly #element = styled(
    "div",
    "position:absolute;inset:0;overflow:clip;cursor:grab;touch-action:pan-y;user-select:none;outline-offset:-3px",
  );
  readonly #canvas = styled("canvas", "position:absolute;width:100%;height:100%");
  /**
   * With a z-index of its own the layer is a stacking context, so no marker can rise above the
   * zoom buttons, which are appended after it.
   */
  readonly #markerLayer = styled("div", "position:absolute;z-index:0");
  /**
   * World points do not depend on centre or zoom, so a move needs new pixels but no new points.
   */
  readonly #markers = new Map<HTMLElement, Point>();
  #centre: Point;
  #zoom: number;
  #frame?: number;

  constructor(place: HTMLElement, { center, zoom }: { center: Position; zoom: number }) {
    super();
    this.#centre = worldPoint(center);
    this.#zoom = zoom;
    Object.assign(this.#element, { role: "group", ariaLabel: "Map", tabIndex: 0 });
    this.#element.append(this.#canvas, this.#markerLayer, this.#zoomButton(1), this.#zoomButton(-1));
    place.style.position = "relative";
    place.append(this.#element);
    attachGestures(this.#element, this);
    this.addListener("resize", () => this.#drawSoon());
    // The observer also reports once when it starts on an element that has a size, which brings
    // about the first drawing.
    new ResizeObserver(() => this.#drawSoon()).observe(this.#element);
  }

  getZoom = () => this.#zoom;
  getProjection = () => ({ fromLatLngToPoint: worldPoint });

  setZoom(zoom: number) {
    this.#zoom = clamp(zoom, MIN_ZOOM, MAX_ZOOM);
    this.#drawSoon();
  }

  /**
   * Pans the point to the middle, zooms, and pans back at the new scale, so the point stays put.
   * For a point 100 pixels to the right, going from zoom 10 to 11, the second pan covers half as
   * much of the world as the first. At a zoom limit the scale does not change and the two pans
   * cancel out.
   */
  zoomBy(steps: number, around: Point = { x: 0, y: 0 }) {
    this.panBy(around.x, around.y);
    this.setZoom(this.#zoom + steps);
    this.panBy(-around.x, -around.y);
  }

  panTo(place: Position | LatLng) {
    this.#centre = worldPoint(positionOf(place));
    this.#drawSoon();
  }

  /**
   * Takes pixels and moves the centre by their share of the world: at zoom 4 the world is 4096
   * pixels wide, so 1024 pixels are 0.25.
   */
  panBy(x: number, y: number) {
    const size = worldSize(this.#zoom);
    this.#centre = { x: this.#centre.x + x / size, y: this.#centre.y + y / size };
    this.#drawSoon();
  }

  fitBounds({ corners }: LatLngBounds) {
    const along = (axis: keyof Point, pixels: number) => {
      const values = corners.map((corner) => worldPoint(corner)[axis]);
      const [least, most] = [Math.min(...values), Math.max(...values)];
      // For 608 pixels and corners 0.0625 apart: 512 usable pixels over 16 at zoom 0 is 32, so
      // zoom 5. A single corner has no extent, the division gives Infinity, and setZoom cuts that
      // down to MAX_ZOOM.
      const zoom = Math.floor(Math.log2((pixels - 2 * MARGIN) / ((most - least) * worldSize(0))));
      return { middle: (least + most) / 2, zoom };
    };
    const [across, down] = [along("x", this.#element.clientWidth), along("y", this.#element.clientHeight)];
    this.#centre = { x: across.middle, y: down.middle };
    // The smaller zoom is the one at which both directions fit.
    this.setZoom(Math.min(across.zoom, down.zoom));
  }

  /** For markers: keeps an element at a position. */
  pin(marker: HTMLElement, position: Position) {
    this.#markers.set(marker, worldPoint(position));
    this.#markerLayer.append(marker);
    // Placed at once, as the marker would otherwise sit in the layer's corner until the next
    // drawing.
    this.#placeMarkers(this.#view());
  }

  unpin(marker: HTMLElement) {
    this.#markers.delete(marker);
    marker.remove();
  }

  #view(): View {
    const { clientWidth: width, clientHeight: height } = this.#element;
    return { centre: this.#centre, zoom: this.#zoom, width, height };
  }

  #drawSoon() {
    // While a frame is pending, further changes join it, and the view is read when it runs, so the
    // latest state is drawn. The field is cleared first so that an "idle" listener that moves the
    // map gets a new frame.
    this.#frame ??= requestAnimationFrame(() => {
      this.#frame = undefined;
      this.#draw(this.#view());
      event.trigger(this, "idle");
    });
  }

  #draw(view: View) {
    // Setting the size empties the canvas and resets its scale, so the scaling below does not add
    // up from one drawing to the next.
    this.#canvas.width = view.width * devicePixelRatio;
    this.#canvas.height = view.height * devicePixelRatio;
    const pen = this.#canvas.getContext("2d");
    pen?.scale(devicePixelRatio, devicePixelRatio);
    if (pen) drawLandscape(pen, view);
    this.#placeMarkers(view);
    this.#element.dataset.zoom = String(view.zoom);
  }

  #placeMarkers(view: View) {
    for (const [marker, point] of this.#markers) {
      // Markers stand above their point, so one just below the lower edge can still be partly in
      // sight and gets MARGIN as allowance.
      const { x, y } = onScreen(view, point);
      Object.assign(marker.style, { left: `${x}px`, top: `${y}px` });
      // The keyboard does not stop at what is out of sight.
      marker.hidden = x < 0 || y < 0 || x > view.width || y > view.height + MARGIN;
    }
  }

  #zoomButton(steps: 1 | -1) {
    const button = styled(
      "button",
      `position:absolute;top:${steps > 0 ? 12 : 56}px;right:12px;width:40px;height:40px;padding:0;border:0;
       border-radius:6px;background:#fff;color:#333;box-shadow:0 1px 4px #0005;font:22px/1 system-ui`,
    );
    return Object.assign(button, {
      type: "button",
      textContent: steps > 0 ? "+" : "−",
      ariaLabel: steps > 0 ? "Zoom in" : "Zoom out",
      onclick: () => this.zoomBy(steps),
    });
  }
}

export function styled<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string) {
  const element = document.createElement(tag);
  element.style.cssText = style;
  return element;
}
