import { replaceResources } from "@app/utils/commonutils";
import type { Config } from "@core/configuration/configuration";
import { type Cluster, MarkerClusterer } from "@googlemaps/markerclusterer";

/** From nearer than this every marker stands by itself. */
const MAX_ZOOM = 14;
/** One picture for each number of digits. */
const PICTURES = 3;

/** Groups the markers that lie close together. Returns what ends that. */
export function clusterMarkers(config: Config, map: google.maps.Map, markers: google.maps.Marker[]) {
  const imagePath = replaceResources(config, "/resources/images/m");

  function render({ count, position }: Cluster) {
    const text = String(count);
    const icon = `${imagePath}${Math.min(text.length, PICTURES)}.png`;
    return new google.maps.Marker({ position, icon, label: { text, color: "#fff" } });
  }

  const clusterer = new MarkerClusterer({
    map,
    markers,
    algorithmOptions: { maxZoom: MAX_ZOOM },
    renderer: { render },
  });
  return () => clusterer.setMap(null);
}
