import { isEmpty } from "@core/values/isEmpty";
import type { TimendoState } from "@shared/reducers/timendoReducer";
import type { EntryIds } from "@shared/selectors/timendo";

const steps = [
  "area",
  "store",
  "date",
  "time",
  "contact",
  "confirmation",
  "cancellation",
  "cancelled",
] as const;

export type Step = (typeof steps)[number];

/** What stands between the entry's path and the name of a step. */
const STEPS_PATH = "/appointment/";

export const stepPath = (entryPoint: string, step: Step) => entryPoint + STEPS_PATH + step;

/** The entry itself shows a step too. */
export const isWizardPath = (entryPoint: string, path: string) =>
  path === entryPoint || path.startsWith(entryPoint + STEPS_PATH);

/** A path as the entry that it lies below and its step. A page that is only called like a step has none. */
export function readStepPath(path: string): { entryPath: string; step?: Step } {
  const [entryPath = "", rest = ""] = path.split(STEPS_PATH);
  return { entryPath, step: steps.find((step) => step === rest.split("/")[0]) };
}

/** The step that the entry itself shows: the first whose answer it does not give. */
export function getInitialStep({ appointmentId, masterAreaId, areaId, storeId }: EntryIds): Step {
  if (appointmentId) return "cancellation";
  if (masterAreaId) return "store";
  if (areaId) return storeId ? "date" : "store";
  return "area";
}

/** Where the history has to go when a link, a reload or the way back leads to a step that does not fit. */
export function checkStepAvailable(step: Step, timendo: TimendoState): "back" | "forward" | undefined {
  const { entryPoint, area, store, selectedDate, selectedTime, appointment, isCancelled } = timendo;
  const isBooked = !isEmpty(appointment);
  const hasWhatItNeeds: Record<Step, unknown> = {
    area: entryPoint,
    store: !isEmpty(area),
    date: !isEmpty(area) && !isEmpty(store),
    time: selectedDate,
    contact: selectedTime,
    confirmation: isBooked,
    cancellation: isBooked || isCancelled,
    cancelled: isCancelled,
  };
  if (!hasWhatItNeeds[step]) return "back";
  const isDone = (step === "contact" && isBooked) || (step === "cancellation" && isCancelled);
  return isDone ? "forward" : undefined;
}
