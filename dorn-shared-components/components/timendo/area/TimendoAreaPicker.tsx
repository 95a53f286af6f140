/*
 * Lays out the areas as tiles inside a step box and passes the chosen one on. Each tile gets
 * `selectArea` directly, so a press reports `externId`, whereas `id` serves only as the React key.
 */
import type { AppointmentArea } from "@core/timendo/types";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { StepBox } from "../StepBox";
import { TimendoArea } from "./TimendoArea";
import "./TimendoAreaPicker.css";

interface TimendoAreaPickerProps {
  areas: AppointmentArea[];
  selectArea: (externId: string) => void;
}

export const TimendoAreaPicker = ClassNamePrefix(function TimendoAreaPicker({
  areas,
  selectArea,
}: TimendoAreaPickerProps) {
  // An even count, zero included, adds `-centered`: four areas get it, three do not.
  return (
    <StepBox trackingCode="area-picker" headline="shared.timendo.areapicker.headline">
      <div
        className={clsx("timendo-area-picker", areas.length % 2 === 0 && "-centered")}
        data-tracking-scope="AreaList"
      >
        {areas.map((area) => (
          <TimendoArea
            key={`area-${area.id}`}
            id={area.externId}
            name={area.publicName ?? ""}
            length={area.length}
            thumbnail={area.thumbnail ?? ""}
            handleClick={selectArea}
          />
        ))}
      </div>
    </StepBox>
  );
});
