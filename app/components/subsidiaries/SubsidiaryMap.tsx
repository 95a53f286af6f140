import Message from "@app/components/common/Message";
import { useAppContext } from "@core/react/AppContext";
import { useLatest } from "@core/react/useLatest";
import { useViewportWidth } from "@core/react/useViewportWidth";
import type { Position } from "@core/stores/Position";
import type { Subsidiary } from "@core/stores/Subsidiary";
import { useEffect, useRef } from "react";
import { MapContainer } from "./MapContainer";
import { markStore, markStores } from "./markStores";
import { useMap } from "./useMap";

interface SubsidiaryMapProps {
  /** One store, which gets a marker of its own. */
  subsidiary?: Subsidiary;
  /** Without one: many, whose markers are grouped while the map is zoomed out. */
  subsidiaries?: Subsidiary[];
  centerPosition?: Position;
  onStoreSelected?: (storeCode: string) => void;
  /** The map's share of the window's height. */
  mapSizeFactor?: number;
}

const COUNTRY_ZOOM = 7;
const TOWN_ZOOM = 12;

export function SubsidiaryMap(props: SubsidiaryMapProps) {
  const { subsidiary, subsidiaries, centerPosition, mapSizeFactor } = props;
  const { config } = useAppContext();
  const country = config.get("defaultMapCenter");
  const lat = centerPosition?.lat || subsidiary?.address?.latitude || country?.latitude || 0;
  const lng = centerPosition?.lng || subsidiary?.address?.longitude || country?.longitude || 0;
  const zoom = lat === country?.latitude ? COUNTRY_ZOOM : TOWN_ZOOM;

  const container = useRef<HTMLDivElement>(null);
  const { map, failed } = useMap(container, { lat, lng });
  const width = useViewportWidth();
  const latest = useLatest({ config, onStoreSelected: props.onStoreSelected });

  useEffect(() => {
    if (!map) return;
    const { config } = latest.current;
    if (subsidiary) return markStore(config, map, subsidiary);
    return markStores(config, map, subsidiaries ?? [], (code) => latest.current.onStoreSelected?.(code));
  }, [map, subsidiary, subsidiaries, latest]);

  // Where the customer has moved the map stays until a search ends or the phone is turned.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new position or width asks for it, also at the same place
  useEffect(() => {
    if (!map) return;
    google.maps.event.trigger(map, "resize");
    map.panTo({ lat, lng });
    if (!subsidiary) map.setZoom(zoom);
  }, [map, lat, lng, zoom, subsidiary, centerPosition, width]);

  return (
    <MapContainer ref={container} mapSizeFactor={mapSizeFactor}>
      <div className="map__canvas" style={{ width, maxWidth: "100%" }}>
        {failed && <Message tagName="p" className="map__unavailable" code="shared.service.unavailable" />}
      </div>
    </MapContainer>
  );
}
