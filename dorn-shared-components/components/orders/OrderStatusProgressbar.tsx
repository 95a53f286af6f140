/*
 * Draws the way of a suborder as dots and lines, or as the label of its current step alone. The
 * lists at the top sort the status codes into in progress, cancelled and done, and go through
 * stepCode to have the form of the codes in the steps. getColorClassNames picks the colour of the
 * whole bar from the current step, while Step uses statusDone to tell where the way ends. With
 * detailsBar a button hands orderStatusRedirect to getOrderStatus.
 */
import type { OrderStatusLookup } from "@core/order/OrderStatusData";
import { Button } from "@shared/components/link/Button";
import { Link } from "@shared/components/link/Link";
import Message from "@shared/components/text/Message";
import { type StatusHeader, type StatusStep, stepCode } from "@shared/utils/orderStatusUtils";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { Label } from "./Label";
import "./OrderStatusProgressbar.css";

/** What it takes to open the order status of a suborder. */
export interface StatusLookupProps {
  orderStatusRedirect: OrderStatusLookup;
  /**
   * Called with orderStatusRedirect when the button is pressed; if either of the two is missing,
   * the press does nothing.
   */
  getOrderStatus: (lookup: OrderStatusLookup) => void;
}

interface ProgressbarProps extends Partial<StatusLookupProps> {
  /**
   * In the order of the way. An empty or missing list renders nothing at all, header and button
   * included.
   */
  statusBarData?: StatusStep[];
  /** Without it only the current step is named. */
  showProgressbar?: boolean;
  /** The bar of a group of positions, with the button that looks the order up. */
  detailsBar?: boolean;
  headerData?: StatusHeader;
}

/**
 * Consulted for the colour alone; a code listed here has no influence on which dots and lines are
 * drawn.
 */
const statusInProgress = [
  "inpreparation",
  "postedwithdate",
  "shipped",
  "ordered",
  "delivery.date",
  "delivery.week",
  "nodatedelivery",
  "return.registered",
].map(stepCode);

const statusCancelled = ["cancelled", "multicancel"].map(stepCode);

/**
 * Takes in the cancelled codes, since a cancelled order has reached its end too: its dot is drawn
 * as a last one and no line follows it.
 */
const statusDone = [
  "delivery.nodatepostage",
  "readytopickup",
  "selfservice",
  "pickedup",
  "pickedupwithdate",
  "deliveredwithdate",
  "delivered",
  "return.executed",
  "done",
  "closed",
]
  .map(stepCode)
  .concat(statusCancelled);

/** Steps joined by lines, in the colour of the step that has been reached. */
export const OrderStatusProgressbar = ClassNamePrefix(function OrderStatusProgressbar({
  statusBarData: steps = [],
  showProgressbar = true,
  detailsBar = false,
  headerData = {},
  orderStatusRedirect,
  getOrderStatus,
}: ProgressbarProps) {
  if (steps.length === 0) return null;
  // Where several steps are marked as current, the last one counts. With none marked this is
  // undefined, and the label shown without the bar stays empty.
  const current = steps.findLast((step) => step.current);

  return (
    <div className={clsx("orderstatus", detailsBar && "-limiter")}>
      <OrderStatusProgressbarHeader headerData={headerData} />
      <div
        className={clsx(
          "progressbar",
          getColorClassNames(current?.status),
          steps.at(-1)?.current && "-finished",
        )}
      >
        {showProgressbar ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a step is its place on the way
          steps.map((step, place) => <Step key={place} {...step} />)
        ) : (
          <div className="step noprogressbar">
            <StepLabel {...current} />
          </div>
        )}
      </div>
      {detailsBar && (
        <Button
          code="shared.orderstatus.progressbar.button.show"
          className="button -outlined -full _hidden-sm-up"
          trackingScope="orderStatusRequest"
          onClick={() => orderStatusRedirect && getOrderStatus?.(orderStatusRedirect)}
        />
      )}
    </div>
  );
});

const OrderStatusProgressbarHeader = ClassNamePrefix(function OrderStatusProgressbarHeader({
  headerData: { headerMessage, linkHref },
}: {
  headerData: StatusHeader;
}) {
  return (
    <div className="progressbarHeader">
      <Label code={headerMessage} />
      {linkHref && (
        <Link
          href={linkHref}
          code="shared.orderstatus.header.orderstatus.show"
          className="link -arrow-right _hidden-sm-down"
          trackingScope="Orderstatus"
        />
      )}
    </div>
  );
});

/** With the line that leads on from it, unless the way ends here. */
const Step = ClassNamePrefix(function Step(step: StatusStep) {
  const { status = "", done, current } = step;
  // An end is known by its status and not by its place, so a done status in the middle of the
  // steps is drawn without a line after it as well.
  const isFinishedNode = statusDone.includes(status);
  const state = {
    "-last": isFinishedNode,
    "-visited": done && !current,
    "-active": done && current,
    hide: !current && !done && !isFinishedNode,
  };
  // Take ordered (done), shipped (done and current) and delivered (neither): their dots get
  // -visited, -active and -last. An open step in between, such as delivery.week, gets hide, while
  // an end that is still open stays in view as the goal.
  return (
    <>
      <div className={clsx("step", state)} aria-current={current ? "step" : undefined}>
        <span
          className={clsx("dot", isFinishedNode && "-last -inner", isFinishedNode && current && "-finished")}
        />
        <StepLabel {...step} />
      </div>
      {!isFinishedNode && <div className={clsx("step line", done && "-visited")} />}
    </>
  );
});

/**
 * Both parts may be missing, because the bar spreads a current step here that can be undefined.
 */
const StepLabel = ClassNamePrefix(function StepLabel({ status, date }: Partial<StatusStep>) {
  return (
    <span className="step-label">
      {status && <Message code={status} />}
      {date && ` ${date}`}
    </span>
  );
});

/**
 * Cancelled has to be asked before done: statusDone contains the same codes and would answer
 * -done. A status that is in none of the lists gives -initial.
 */
function getColorClassNames(status = ""): string {
  if (statusCancelled.includes(status)) return "-cancelled";
  if (statusInProgress.includes(status)) return "-inprogress";
  return statusDone.includes(status) ? "-done" : "-initial";
}
