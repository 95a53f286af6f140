import { loadGoogleMaps } from "@app/utils/maputils";
import { useAppContext } from "@core/react/AppContext";
import { useLatest } from "@core/react/useLatest";
import type { Position } from "@core/stores/Position";
import { delay } from "es-toolkit";
import { type RefObject, useEffect, useState } from "react";

const STREET_ZOOM = 15;
const LOOK_AGAIN_AFTER = 300;

/** Has the maps service draw a map into an element, as soon as the service is there. */
export function useMap(container: RefObject<HTMLElement | null>, firstCenter: Position) {
  const start = useLatest({ config: useAppContext().config, center: firstCenter });
  const [state, setState] = useState<{ map?: google.maps.Map; failed?: boolean }>({});

  useEffect(() => {
    let isShown = true;

    async function setUp() {
      await loadGoogleMaps(start.current.config);
      // The script may bring the service's parts only after it has run.
      while (isShown && !globalThis.google?.maps?.Map) await delay(LOOK_AGAIN_AFTER);
      if (isShown && container.current) setState({ map: createMap(container.current, start.current.center) });
    }

    setUp().catch(() => setState({ failed: true }));
    return () => {
      isShown = false;
    };
  }, [container, start]);

  return state;
}

function createMap(container: HTMLElement, center: Position) {
  return new google.maps.Map(container, {
    center,
    zoom: STREET_ZOOM,
    mapTypeId: google.maps.MapTypeId.ROADMAP,
    zoomControl: true,
    streetViewControl: true,
    mapTypeControl: true,
    gestureHandling: "cooperative",
  });
}
