/*
 * Sums up an appointment: area and duration, day and time, store details and, on request, a link
 * for cancelling. Each part depends on its own data, so the summary can be drawn while some
 * choices are still missing.
 */
import type { AppointmentArea, AppointmentStore } from "@core/timendo/types";
import { isEmpty } from "@core/values/isEmpty";
import { ClickElement } from "@shared/components/link/ClickElement";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { TimendoStoreDetails } from "./store/TimendoStoreDetails";
import { useDateFormat } from "./useDateFormat";

interface TimendoStoreInformationProps {
  /**
   * The internal `name` goes before `publicName`. For an empty area the duration is left out too,
   * so no lone "minutes" appears.
   */
  areaInformation?: Partial<AppointmentArea>;
  storeInformation?: Partial<AppointmentStore>;
  appointmentDate?: Date;
  /**
   * Also stands in for a missing `appointmentDate`: a time of 14:30 on 3 May alone shows both that
   * day and 14:30. The default of `date` reads `time`, so `time` must stay ahead of it in the
   * parameter list.
   */
  appointmentTime?: Date;
  showCancel: boolean;
  initCancelation: () => void;
}

/** What has been chosen so far. */
export const TimendoStoreInformation = ClassNamePrefix(function TimendoStoreInformation({
  areaInformation: area = {},
  storeInformation = {},
  appointmentTime: time,
  appointmentDate: date = time,
  showCancel,
  initCancelation,
}: TimendoStoreInformationProps) {
  const format = useDateFormat();
  return (
    <div className="timendo-store-information">
      <span className="icon -person-bubble -size-lg" />
      <div>
        <div>
          <span className="timendo-area-name">{area.name || area.publicName}</span>{" "}
          {!isEmpty(area) && (
            <b>
              {area.length} <Message code="shared.timendo.minutes" />
            </b>
          )}
        </div>
        {date && (
          <div className="timendo-date">
            {format(date, "dddd")},&nbsp;<b>{format(date, "DD. MMMM YYYY")}</b>&nbsp;
            <wbr />
            {time && (
              <span>
                <Message code="shared.timendo.hour.preposition" />
                &nbsp;{format(time, "HH:mm")}&nbsp;
                <Message code="shared.timendo.hours" />
              </span>
            )}
          </div>
        )}
        {!isEmpty(storeInformation) && <TimendoStoreDetails storeInformation={storeInformation} />}
        {showCancel && (
          <ClickElement
            className="link timendo-cancel-link"
            code="shared.timendo.appointment.cancel"
            onClick={initCancelation}
          />
        )}
      </div>
    </div>
  );
});
