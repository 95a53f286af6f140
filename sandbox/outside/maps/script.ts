import { event } from "./events";
import { Geocoder } from "./Geocoder";
import { LatLng, LatLngBounds } from "./geometry";
import { MapView } from "./MapView";
import { Marker } from "./Marker";
import { OverlayView } from "./OverlayView";

/** As much of the service's interface as the shop and its clusterer use. */
const maps = {
  event,
  Geocoder,
  LatLng,
  LatLngBounds,
  Map: MapView,
  MapTypeId: { ROADMAP: "roadmap" },
  Marker,
  OverlayView,
};

Object.assign(window, { google: { maps } });
