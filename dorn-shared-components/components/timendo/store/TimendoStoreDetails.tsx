/*
 * Writes a store's name, its address as one line and, unless `config.isVok` is set, its opening
 * hours without their line breaks. Fields may be missing, as the type is partial: without an
 * address, `addressLine` gets undefined and still returns a string with its comma.
 */
import { useAppContext } from "@core/react/AppContext";
import type { AppointmentStore } from "@core/timendo/types";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { removeBreakLine } from "@shared/utils/stringutils";
import { memo } from "react";
import { addressLine } from "./addressLine";

interface TimendoStoreDetailsProps {
  storeInformation: Partial<AppointmentStore>;
}

export const TimendoStoreDetails = memo(
  ClassNamePrefix(function TimendoStoreDetails({ storeInformation }: TimendoStoreDetailsProps) {
    const { name, address, openingHoursText } = storeInformation;
    const { config } = useAppContext();
    return (
      <div className="timendo-store-details">
        <div className="timendo-store-name">{name}</div>
        <div className="timendo-store-address">{addressLine(address)}</div>
        {!config.isVok && <div className="timendo-opening-hours">{removeBreakLine(openingHoursText)}</div>}
      </div>
    );
  }),
);
