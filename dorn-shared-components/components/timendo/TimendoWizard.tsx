/*
 * Runs the appointment wizard: the path names the step, the Redux store holds the choices, and
 * both together decide on header, summary and screen. `TimendoWizard` only wraps `Wizard`, to
 * mount it afresh under a new key. Inside, an entry first calls `startWizard`, `useStepGuard`
 * tells whether the step is available, and `useMoves` supplies the handlers for the screens. Until
 * the start has finished and the guard agrees, only the loading indicator is drawn.
 */
import { useAppContext } from "@core/react/AppContext";
import { useNewRecord } from "@core/react/useNewRecord";
import { useWhenShown } from "@core/react/useWhenShown";
import { useLoad } from "@core/requests/useLoad";
import { useLocation } from "@core/router/RouterContext";
import { isEmpty } from "@core/values/isEmpty";
import { startWizard } from "@shared/actions/timendo/wizard";
import { LoadingIndicator } from "@shared/components/common/LoadingIndicator";
import { ErrorMessageList } from "@shared/components/error/ErrorMessageList";
import { ClickElement } from "@shared/components/link/ClickElement";
import type { SharedState } from "@shared/reducers/reducers";
import {
  bookedAppointment,
  chosenAppointment,
  type EntryIds,
  isWizardLoading,
} from "@shared/selectors/timendo";
import { formatString, isMobile } from "@shared/utils/common";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { useEffect, useState } from "react";
import { useSelector } from "react-redux";
import { reportForm, requestFrameResize } from "./frameMessages";
import { StepScreen } from "./StepScreen";
import { getInitialStep, readStepPath, type Step } from "./steps";
import { TimendoFooter } from "./TimendoFooter";
import { TimendoHeader } from "./TimendoHeader";
import { TimendoStoreInformation } from "./TimendoStoreInformation";
import { useDateFormat } from "./useDateFormat";
import { useKeptFocus } from "./useKeptFocus";
import { useMoves } from "./useMoves";
import { useStepGuard } from "./useStepGuard";
import "./TimendoWizard.css";

export interface TimendoWizardProps extends EntryIds {
  /** Begins a new run. Only an entry does, and only an entry gives ids. */
  init: boolean;
  /** The host is still loading the maps service, without which no postal code can be looked up. */
  awaitsMaps?: boolean;
}

/**
 * A step listed here gets a header and loses the footer with the hotline; the others have it the
 * other way round. Titles are filled with the day of the appointment.
 */
const headers: Partial<Record<Step, { title: string; content: string }>> = {
  confirmation: {
    title: "shared.timendo.confirmation.title",
    content: "shared.timendo.confirmation.content",
  },
  cancellation: {
    title: "shared.timendo.cancelationPrompt.question",
    content: "shared.timendo.cancelationPrompt.newAppointment",
  },
  cancelled: { title: "shared.timendo.cancelation.title", content: "shared.timendo.cancelation.content" },
};

/**
 * "confirmation" and "cancelled" are left out, so no back link leads from a finished booking or
 * cancellation into the steps before it.
 */
const stepsWithWayBack: Step[] = ["store", "date", "time", "contact", "cancellation"];

/**
 * Books and cancels advice in a store. Each step has a path below the entry's, and each path a wizard of its own:
 * what the customer has chosen lies in the store.
 */
export function TimendoWizard(props: TimendoWizardProps) {
  const entryPoint = useSelector(({ sharedTimendo }: SharedState) => sharedTimendo.entryPoint);
  // Serves only as the key of `Wizard`. A new number discards its local state and runs its hooks
  // from the beginning.
  const [run, setRun] = useState(0);
  // A login that ends takes the choices with it. The step that is open could lead nowhere, so it arrives anew.
  useNewRecord(entryPoint, () => !entryPoint && setRun(run + 1));
  return <Wizard key={run} {...props} />;
}

const Wizard = ClassNamePrefix(function Wizard(props: TimendoWizardProps) {
  const { init, awaitsMaps = false, ...ids } = props;
  const { locale } = useAppContext();
  const format = useDateFormat();
  const { pathname } = useLocation();
  const timendo = useSelector(({ sharedTimendo }: SharedState) => sharedTimendo);
  const moves = useMoves(timendo, ids);
  const isAvailable = useStepGuard(timendo);
  // Without `init` the hook gets `false`, so a later step does not call `startWizard` again.
  const start = useLoad(init && startWizard(pathname, ids));

  // On the entry's own path `step` is undefined and the ids decide the first screen. Header and
  // back link test `step`, not `screen`, so the entry has neither.
  const { step } = readStepPath(pathname);
  const screen = step ?? getInitialStep(ids);
  // An entry that would begin with the date is passed over once its start is done. The effect
  // below calls `skipToDatePicker`, and `isReady` keeps the date picker from being drawn in the
  // meantime.
  const skipsEntry = start.state === "done" && screen === "date";
  // Until then the store holds the choices of an earlier run.
  const isReady = isAvailable && start.state !== "loading" && !skipsEntry;
  // The store's flag also falls when what an earlier visit has sent is refused.
  const isLoading = !isReady || moves.isBooking || isWizardLoading(timendo);
  // During a booking the content is hidden by a class but stays mounted, so the screen keeps its
  // local state. The entry, having no `step`, does not ask for the focus.
  const focus = useKeptFocus(isLoading, { takesFocus: step !== undefined });

  useWhenShown(requestFrameResize);
  // There is no dependency list, so this runs after every render, any of which may change the
  // height. The contact step is left out of the pristine report, because something may have been
  // typed there.
  useEffect(() => {
    if (skipsEntry) moves.skipToDatePicker();
    if (!isLoading) requestFrameResize();
    if (screen !== "contact") reportForm({ isPristine: true });
  });

  // From the confirmation on, the summary shows what was booked instead of what is being chosen.
  const isBooked = screen === "confirmation" || screen === "cancellation";
  const { area, store, date, time } = isBooked ? bookedAppointment(timendo) : chosenAppointment(timendo);
  const header = step && headers[step];
  const day = date ? format(date, "DD. MMMM YYYY") : "";
  const showBackButton = !isMobile() && step && stepsWithWayBack.includes(step);
  // One of the two is enough: with an area but no store the bracket is false and the summary
  // shows. After a cancellation it is dropped.
  const showSummary = !(isEmpty(area) && isEmpty(store)) && step !== "cancelled";

  return (
    <div className="timendo" data-tracking-scope="timendo" aria-busy={isLoading}>
      <LoadingIndicator loading={isLoading} size={{ height: "20rem" }} />
      {isReady && (
        <div className={clsx("timendo-content", isLoading && "_hidden")} {...focus}>
          {showBackButton && (
            <ClickElement
              className="link timendo-back"
              code="shared.timendo.wizard.back"
              trackingScope="goBack"
              onClick={moves.stepBack}
            />
          )}
          {header && (
            <>
              <TimendoHeader
                title={formatString(locale.getMessage(header.title), [day])}
                content={header.content}
                isDone={step === "confirmation"}
              />
              <hr />
            </>
          )}
          {showSummary && (
            <>
              <TimendoStoreInformation
                areaInformation={area}
                storeInformation={store}
                appointmentDate={date}
                appointmentTime={time}
                showCancel={step === "confirmation"}
                initCancelation={moves.initCancelation}
              />
              <hr />
            </>
          )}
          {start.failure ? (
            <ErrorMessageList errors={start.failure.errors} />
          ) : (
            <StepScreen step={screen} timendo={timendo} moves={moves} awaitsMaps={awaitsMaps} />
          )}
          {!header && (
            <>
              <hr />
              <TimendoFooter />
            </>
          )}
        </div>
      )}
    </div>
  );
});
