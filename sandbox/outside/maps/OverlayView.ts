import type { MapView } from "./MapView";

interface Overlay {
  map?: MapView | null;
  onAdd(): void;
  onRemove(): void;
}

/** What a layer over the map is built on. No class: those who build on it copy what they can list of its prototype. */
export const OverlayView = {
  prototype: {
    setMap(this: Overlay, map: MapView | null) {
      if (this.map) this.onRemove();
      this.map = map;
      if (map) this.onAdd();
    },
    getMap(this: Overlay) {
      return this.map;
    },
    getProjection(this: Overlay) {
      return this.map?.getProjection();
    },
  },
};
