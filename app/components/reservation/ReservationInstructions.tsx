/*
 * Renders the steps of a reservation as a numbered list, all four unless the caller passes a
 * selection.
 */
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";

/**
 * Each name is list key, CSS class and end of a message code: "store" reads
 * `reservation.instructions.store`.
 */
const ALL_STEPS = ["store", "form", "payment", "pickup"] as const;

export function ReservationInstructions({
  steps = ALL_STEPS,
}: {
  steps?: readonly (typeof ALL_STEPS)[number][];
}) {
  return (
    <div className="reservation-instructions">
      <Headline type="h3" code="reservation.instructions.title" />
      <ol>
        {steps.map((step) => (
          <li key={step} className={step}>
            <Message code={`reservation.instructions.${step}`} />
          </li>
        ))}
      </ol>
    </div>
  );
}
