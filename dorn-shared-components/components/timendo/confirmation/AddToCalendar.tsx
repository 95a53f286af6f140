/*
 * Renders one link that carries the appointment to a calendar, with icon and label picked by
 * `type`. A click takes two paths at once: the browser follows the address, and the handler offers
 * the appointment as a file to the phone app's bridge.
 */
import { environment } from "@core/environment";
import { phoneBridge } from "@core/phoneBridge";
import { useAppContext } from "@core/react/AppContext";
import Message from "@shared/components/text/Message";
import { isMobile } from "@shared/utils/common";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { replaceResourcePath } from "@shared/utils/replaceResourcePath";
import { memo } from "react";
import {
  type AppointmentInformation,
  generateGoogleCalEvent,
  generateIcs,
  generateIcsFile,
} from "./calendarEvent";

interface AddToCalendarProps {
  type: keyof typeof icons;
  info: AppointmentInformation;
  reminder: string;
}

/**
 * The keys are also the allowed values of `type` and the last part of the label's message code, so
 * a new entry needs a message as well.
 */
const icons = {
  outlook: "microsoft_outlook_icon.png",
  ical: "apple_calendar_icon.png",
  google: "google_calendar_icon.png",
};

export const AddToCalendar = memo(
  ClassNamePrefix(function AddToCalendar({ type, info, reminder }: AddToCalendarProps) {
    const { config } = useAppContext();
    const folder = environment().isSSRClient ? `${config.get("rail")}/common` : "common";
    // React ignores what a click handler returns, so a failed write has to be caught here; it is
    // logged and does not stop the link.
    const handleLinkClick = () => openAppointmentFile(generateIcsFile(info, reminder)).catch(console.error);
    // Only Google outside mobile devices gets the event page; on mobile devices it gets the
    // calendar file like the others.
    return (
      <div className="add-to-calendar">
        <a
          className="link text _flex"
          href={type === "google" && !isMobile() ? generateGoogleCalEvent(info) : generateIcs(info, reminder)}
          target="_blank"
          rel="noopener"
          download
          data-tracking-scope="addToCalendar"
          data-tracking-code={type}
          onClick={handleLinkClick}
        >
          <img src={replaceResourcePath(config, `../resources/images/${folder}/${icons[type]}`)} alt="" />
          <span>
            <Message className="link -arrow" code={`shared.add.to.calendar.label.${type}`} />
          </span>
        </a>
      </div>
    );
  }),
);

/** The phone app's web view saves no link, so there the phone writes the file and opens it. */
async function openAppointmentFile(text: string) {
  const phone = phoneBridge();
  // Without a bridge or its file access this yields undefined, and nothing is opened.
  const file = await phone?.files?.write("appointment.ics", text);
  if (file) phone?.fileOpener?.open(file.nativeAddress, "text/calendar");
}
