/*
 * Picks the component for the current wizard step and connects it: data comes from the `timendo`
 * state, and what the customer does goes out through `moves`. It keeps no state of its own, so
 * changing the step loses no choice here.
 */
import { CONTACT_FORM } from "@shared/actions/timendo/wizard";
import type { TimendoState } from "@shared/reducers/timendoReducer";
import { bookedAppointment } from "@shared/selectors/timendo";
import { DEFAULT_CLOSING_HOUR, DEFAULT_OPENING_HOUR } from "@shared/utils/openingHours";
import { TimendoAreaPicker } from "./area/TimendoAreaPicker";
import { TimendoCancelation, TimendoCancelationPrompt } from "./cancellation/TimendoCancelation";
import { TimendoConfirmation } from "./confirmation/TimendoConfirmation";
import { TimendoContactForm } from "./contact/TimendoContactForm";
import { TimendoDatePicker } from "./date/TimendoDatePicker";
import type { Step } from "./steps";
import { TimendoStorePicker } from "./store/TimendoStorePicker";
import { TimendoTimePicker } from "./time/TimendoTimePicker";
import type { Moves } from "./useMoves";

interface StepScreenProps {
  step: Step;
  timendo: TimendoState;
  moves: Moves;
  awaitsMaps: boolean;
}

/** Hands a step what it shows and what it may do. */
export function StepScreen({ step, timendo, moves, awaitsMaps }: StepScreenProps) {
  // The filter is a pair, start before end. The date and time steps both receive it together with
  // the default opening hours.
  const [timeFrom, timeTo] = timendo.timeFilters;
  const hours = { openingHour: DEFAULT_OPENING_HOUR, closingHour: DEFAULT_CLOSING_HOUR, timeFrom, timeTo };

  // Each case returns. A new step needs a case here, or nothing is returned for it.
  switch (step) {
    case "area":
      return <TimendoAreaPicker areas={timendo.areas} selectArea={moves.selectArea} />;
    case "store":
      return (
        <TimendoStorePicker
          stores={timendo.stores}
          hasSearched={timendo.storesSuccess}
          searchStores={moves.searchStores}
          selectStore={moves.selectStore}
          awaitsMaps={awaitsMaps}
        />
      );
    // Without a stored month the picker starts at today's date.
    case "date":
      return (
        <TimendoDatePicker
          {...hours}
          initialDate={timendo.timeSlotsMonth || new Date()}
          availableTimeSlots={timendo.availableTimeSlots}
          getMonthlyTimeSlots={moves.getAvailableTimeSlotsInInterval}
          updateTimeFilter={moves.updateTimeFilter}
          selectDate={moves.selectDate}
        />
      );
    // This step gets the slots of `availableTimeSlotsDay`, while the date step gets
    // `availableTimeSlots`. `length` is the duration of the chosen area's appointment, not a
    // count, and 0 stands in where it is missing.
    case "time":
      return (
        <TimendoTimePicker
          {...hours}
          appointmentDuration={timendo.area.length ?? 0}
          date={timendo.selectedDate || new Date()}
          availableTimeSlots={timendo.availableTimeSlotsDay}
          selectDate={moves.selectDate}
          selectTime={moves.selectTime}
        />
      );
    // The booking errors go to the form, because a booking is sent from this step.
    case "contact":
      return (
        <TimendoContactForm
          formName={CONTACT_FORM}
          prefillFromReducer
          storeInReducer
          error={moves.bookingErrors}
          onSubmit={moves.bookAppointment}
        />
      );
    // What is shown here comes from the booked appointment rather than from the current choices,
    // and its time serves as the start.
    case "confirmation": {
      const { store, area, time } = bookedAppointment(timendo);
      return <TimendoConfirmation store={store} area={area} start={time} />;
    }
    // This is the question before anything is cancelled; "cancelled" is the screen after it.
    case "cancellation":
      return (
        <TimendoCancelationPrompt onAbort={moves.abortCancelation} onConfirm={moves.cancelAppointment} />
      );
    case "cancelled":
      return <TimendoCancelation onExit={moves.exitWizard} onRestart={moves.rewindWizard} />;
  }
}
