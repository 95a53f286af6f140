import { setSubsidiaryMarker } from "@app/utils/maputils";
import type { Config } from "@core/configuration/configuration";
import { isWarehouse, type Subsidiary } from "@core/stores/Subsidiary";

/** Puts a store's marker on the map. Returns what takes it off again. */
export function markStore(config: Config, map: google.maps.Map, store: Subsidiary): () => void {
  const marker = markerOf(config, map, store);
  return () => marker?.setMap(null);
}

/** The same for many, whose markers can be tapped. They stand by themselves until the clusterer has come. */
export function markStores(
  config: Config,
  map: google.maps.Map,
  stores: Subsidiary[],
  onSelected: (storeCode: string) => void,
): () => void {
  const markers = stores.flatMap((store) => {
    const marker = markerOf(config, map, store);
    marker?.addListener("click", () => onSelected(store.code));
    return marker ?? [];
  });

  let isOnMap = true;
  let uncluster: (() => void) | undefined;
  import("./clusterMarkers").then(
    ({ clusterMarkers }) => {
      if (isOnMap) uncluster = clusterMarkers(config, map, markers);
    },
    // The map does without.
    () => undefined,
  );

  return () => {
    isOnMap = false;
    uncluster?.();
    for (const marker of markers) {
      marker.setMap(null);
      google.maps.event.clearInstanceListeners(marker);
    }
  };
}

function markerOf(config: Config, map: google.maps.Map, store: Subsidiary) {
  return setSubsidiaryMarker(
    config,
    map,
    store.address?.latitude,
    store.address?.longitude,
    isWarehouse(store),
  );
}
