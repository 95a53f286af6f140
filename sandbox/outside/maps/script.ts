import { Geocoder } from "./Geocoder";
import { LatLng } from "./geometry";

/** As much of the service's interface as the shop uses. */
Object.assign(window, { google: { maps: { Geocoder, LatLng } } });
