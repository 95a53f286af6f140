/*
 * Puts a picture, with an optional label, on a map as a button. The marker owns its element and
 * hands it to the map with pin and unpin, while the map decides where it goes. Visibility and map
 * are kept apart: setVisible goes through setMap, which pins the element if the marker is visible.
 */
import type { Position } from "@core/stores/Position";
import { event, Listenable } from "./events";
import { LatLng } from "./geometry";
import { type MapView, styled } from "./MapView";

interface MarkerOptions {
  map?: MapView;
  position: Position | LatLng;
  /** Address of a picture whose lower edge stands on the position. */
  icon: string;
  title?: string;
  /** Written on the picture. */
  label?: { text: string; color?: string };
}

export class Marker extends Listenable {
  /**
   * The translation puts the middle of the lower edge on the left and top that the map sets.
   */
  readonly #element = styled(
    "button",
    "position:absolute;padding:0;border:0;background:none;translate:-50% -100%",
  );
  /**
   * Without pointer events on the picture, a press lands on the button itself.
   */
  readonly #picture = styled("img", "display:block;max-width:none;pointer-events:none");
  readonly #position: LatLng;
  #map?: MapView | null;
  #isVisible = true;

  constructor({ map, position, icon, title = "", label }: MarkerOptions) {
    super();
    this.#position = new LatLng(position);
    Object.assign(this.#picture, { src: icon, alt: "" });
    Object.assign(this.#element, { type: "button", title, onclick: () => event.trigger(this, "click") });
    this.#element.append(this.#picture);
    if (label) {
      const text = styled(
        "span",
        "position:absolute;inset:0;display:grid;place-items:center;font:700 14px system-ui",
      );
      text.style.color = label.color ?? "#000";
      text.append(label.text);
      this.#element.append(text);
    }
    // Comes last, so the element is complete when it enters the map.
    this.setMap(map);
  }

  getPosition = () => this.#position;
  getVisible = () => this.#isVisible;

  /**
   * Unpins from the old map before the new one is stored. A hidden marker still remembers its map,
   * so setVisible(true) can pin it there again.
   */
  setMap(map?: MapView | null) {
    this.#map?.unpin(this.#element);
    this.#map = map;
    if (this.#isVisible) map?.pin(this.#element, this.#position.toJSON());
  }

  setVisible(isVisible: boolean) {
    this.#isVisible = isVisible;
    this.setMap(this.#map);
  }

  /**
   * Assigning null to src would load an address called "null", so the attribute is removed
   * instead.
   */
  setIcon(icon: string | null) {
    if (icon) this.#picture.src = icon;
    else this.#picture.removeAttribute("src");
  }
}
