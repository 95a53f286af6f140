/*
 * Turns what the customer does in the wizard into dispatched actions, requests and history
 * entries. Choices are put into the store, loads are awaited, and `goTo` then pushes the path of
 * the next step, provided that `leadsOn` still agrees. Booking runs through `useSubmit`, whose
 * failure feeds `bookingErrors`; cancelling awaits its own request. Both ask `isToBeTold` whether
 * to lead to the closing step or to open a notice instead. The functions see the `timendo` state
 * of the render that made them, so what may change during a request is asked for again afterwards.
 */
import { atHour, endOfDay } from "@core/dates/calendarSteps";
import type { FieldValues } from "@core/forms/fieldState";
import { useSubmit } from "@core/requests/hooks";
import { namesField, type Outcome } from "@core/requests/outcome";
import { useRouter } from "@core/router/RouterContext";
import { useIsCurrent } from "@core/router/useIsCurrent";
import type { AppointmentStore, HourRange } from "@core/timendo/types";
import { isEmpty } from "@core/values/isEmpty";
import { clearFormData, formOwner } from "@shared/actions/forms";
import { closeModal } from "@shared/actions/modal";
import { openNotice } from "@shared/actions/openNotice";
import type { SharedRequest } from "@shared/actions/requests";
import {
  resetWizard,
  selectArea as selectAreaAction,
  selectDate as selectDateAction,
  selectStore as selectStoreAction,
  selectTime as selectTimeAction,
  selectTimeFilter,
} from "@shared/actions/timendo/choices";
import { bookAppointment, cancelAppointment } from "@shared/actions/timendo/requests";
import {
  CONTACT_FORM,
  loadChoices,
  loadRestOfMonth,
  loadStores,
  loadTimeSlots,
  renewDay,
  tellingFailure,
} from "@shared/actions/timendo/wizard";
import { useServerErrors } from "@shared/forms/useServerErrors";
import type { SharedDispatch } from "@shared/reducers/reducers";
import type { TimendoState } from "@shared/reducers/timendoReducer";
import { bookedAppointment, bookingIds, type EntryIds } from "@shared/selectors/timendo";
import { isInIframe } from "@shared/utils/common";
import { useDispatch } from "react-redux";
import { requestCloseOverlay } from "./frameMessages";
import { isWizardPath, type Step, stepPath } from "./steps";
import { useDateFormat } from "./useDateFormat";

/**
 * For a success that `isToBeTold` turns down: it is then told in a notice over whichever page is
 * open, not by a step.
 */
const bookedNotice = {
  title: "shared.timendo.confirmation.title",
  text: "shared.timendo.confirmation.content",
};
const cancelledNotice = {
  title: "shared.timendo.cancelation.title",
  text: "shared.timendo.cancelation.content",
};

export type Moves = ReturnType<typeof useMoves>;

/** What the customer can do in the wizard, and where each leads. */
export function useMoves(timendo: TimendoState, ids: EntryIds) {
  const dispatch: SharedDispatch = useDispatch();
  const { history } = useRouter();
  const isCurrent = useIsCurrent();
  const format = useDateFormat();
  const { entryPoint, area, store, appointment, selectedTime } = timendo;

  /** Another day of the time step is no new page: the way back leads to the calendar. */
  function goTo(step: Step) {
    const path = stepPath(entryPoint, step);
    if (path !== history.location.pathname) history.push(path);
  }

  /** A load leads on also when it has failed, but never from a page that the customer has left meanwhile. */
  const leadsOn = ({ state }: Outcome) => state !== "outdated" && isCurrent();

  /**
   * What has been booked or cancelled is told on whichever step the customer is by then. With the end of their login
   * the wizard has forgotten it.
   */
  const isToBeTold = ({ state }: Outcome, owner: number) =>
    state === "done" &&
    dispatch(formOwner) === owner &&
    (isCurrent() || isWizardPath(entryPoint, history.location.pathname));

  // Both ways to the calendar that load the month end here, from the area and from the store. A
  // failed load still opens the calendar, as `leadsOn` refuses only outdated outcomes and pages
  // that have been left.
  async function stepToDatePicker() {
    if (leadsOn(await dispatch(loadRestOfMonth(ids)))) goTo("date");
  }

  // The ids are read when the submit starts, and the form's owner before the request goes out, so
  // that it can be compared with the owner afterwards. A failure that names a field leaves the
  // day's times alone; another failure loads them anew. The outcome has to be returned, since
  // `booking.outcome` supplies the errors shown in the form.
  function bookAndTell(values: FieldValues, start: Date): SharedRequest {
    const { groupId, interventionId } = bookingIds(timendo, ids);
    return async () => {
      const owner = dispatch(formOwner);
      const outcome = await dispatch(bookAppointment(start, groupId, interventionId, values));
      if (isToBeTold(outcome, owner)) goTo("confirmation");
      else if (outcome.state === "done") void dispatch(openNotice(bookedNotice));
      // Somebody else may have taken the time, unless it is a field that is wrong.
      else if (outcome.state === "failed" && !namesField(outcome.failure)) dispatch(renewDay(ids));
      return outcome;
    };
  }
  const booking = useSubmit(bookAndTell);
  const bookingErrors = useServerErrors(booking.outcome.failure);

  // Inside a frame the page can only ask its parent to close the overlay. Elsewhere the wizard's
  // entry is replaced, so the way back does not return to the step just left.
  function exitWizard() {
    if (isInIframe()) return requestCloseOverlay();
    dispatch(closeModal());
    history.replace("/");
  }

  return {
    /** For an entry that leaves nothing to choose before the day. Coming back to it would lead on again. */
    skipToDatePicker() {
      if (isCurrent()) history.replace(stepPath(entryPoint, "date"));
    },

    async selectArea(externId: string) {
      dispatch(selectAreaAction(externId));
      // A store that is already set makes the store step needless, so no stores are loaded.
      if (!isEmpty(store)) return stepToDatePicker();
      if (leadsOn(await dispatch(loadStores({ areaId: externId })))) goTo("store");
    },

    // The entry's master area goes before the chosen one; an empty id falls through to
    // `area.externId` as well.
    searchStores: (postalCode: string) =>
      dispatch(loadStores({ areaId: ids.masterAreaId || area.externId, postalCode })),

    async selectStore({ timendoGroupId, timendoInterventionId }: AppointmentStore) {
      dispatch(selectStoreAction(timendoGroupId));
      // Stricter than `leadsOn`: a failed load of the choices stops here, and the customer stays
      // with the stores.
      if (ids.masterAreaId) {
        const choices = loadChoices(timendoGroupId, timendoInterventionId ?? undefined);
        if ((await dispatch(tellingFailure(choices))).state !== "done" || !isCurrent()) return;
      }
      return stepToDatePicker();
    },

    getAvailableTimeSlotsInInterval: (start: Date, end: Date) => dispatch(loadTimeSlots(ids, start, end)),

    updateTimeFilter: (hours: HourRange) => dispatch(selectTimeFilter(hours)),

    async selectDate(day: Date, daily: boolean) {
      // The comparison is with the present moment, not with the date, so a day given as today's
      // midnight counts as past.
      if (day < new Date()) return;
      if (!leadsOn(await dispatch(loadTimeSlots(ids, atHour(day, 0), endOfDay(day), daily)))) return;
      // Dispatched after the load, so an outdated answer leaves the chosen day as it was, and
      // before `goTo`, because `checkStepAvailable` sends the time step back when there is no
      // `selectedDate`. `selectTime` keeps the same order for the contact step.
      dispatch(selectDateAction(day));
      goTo("time");
    },

    selectTime(start: Date) {
      dispatch(selectTimeAction(start));
      goTo("contact");
    },

    // Without a chosen time nothing is sent. The arguments of `submit` reach `bookAndTell` in this
    // order.
    bookAppointment: (values: FieldValues) => selectedTime && void booking.submit(values, selectedTime),
    bookingErrors,
    isBooking: booking.isRunning,

    initCancelation: () => goTo("cancellation"),

    // An entry with an appointment id starts at the cancellation itself, so there is no
    // confirmation to return to.
    abortCancelation: () => (ids.appointmentId ? exitWizard() : goTo("confirmation")),

    async cancelAppointment() {
      if (!appointment.id) return;
      // Area, store and date are taken before the request, as the notice still needs the date once
      // the cancellation is done.
      const booked = bookedAppointment(timendo);
      const owner = dispatch(formOwner);
      const outcome = await dispatch(cancelAppointment(booked.area, booked.store, appointment));
      if (isToBeTold(outcome, owner)) {
        // The title names the day, which the appointment takes along.
        if (booked.date) dispatch(selectDateAction(booked.date));
        goTo("cancelled");
      } else if (outcome.state === "done") {
        const day = booked.date && format(booked.date, "DD. MMMM YYYY");
        void dispatch(openNotice(cancelledNotice, [day]));
      }
    },

    stepBack: () => history.back(),

    rewindWizard() {
      dispatch(resetWizard());
      dispatch(clearFormData(CONTACT_FORM));
      history.push(entryPoint);
    },

    exitWizard,
  };
}
