/*
 * Draws one store as a pressable tile: the whole tile hands its `store` object back through
 * `selectStore`, and TimendoStoreDetails writes the text. `memo` compares both props by reference,
 * so a new `selectStore` function draws the tile again.
 */
import { pressable } from "@core/react/pressable";
import type { AppointmentStore } from "@core/timendo/types";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { memo } from "react";
import { TimendoStoreDetails } from "./TimendoStoreDetails";

interface TimendoStoreProps {
  store: AppointmentStore;
  selectStore: (store: AppointmentStore) => void;
}

export const TimendoStore = memo(
  ClassNamePrefix(function TimendoStore({ store, selectStore }: TimendoStoreProps) {
    return (
      <div className="timendo-store" data-tracking-scope="PointOfService" data-tracking-code={store.name}>
        <div className="timendo-tile" {...pressable(() => selectStore(store))}>
          <TimendoStoreDetails storeInformation={store} />
          <span className="arrow -active" />
        </div>
      </div>
    );
  }),
);
