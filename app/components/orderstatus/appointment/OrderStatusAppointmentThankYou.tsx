/*
 * Thanks the customer for a booked delivery date and shows the booked slot again. Two values from
 * the store decide whether it may appear, the success flag of the booking and the selected
 * appointment; without both, it renders nothing but a redirect to the inquiry. Once shown, the
 * header button, the large button and the browser's back all aim at the overview.
 */
import { Button } from "@app/components/common/Button";
import { CartContact } from "@app/components/common/CartContact";
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { selectedAppointmentDataSelector, setAppointmentSuccessSelector } from "@app/selectors/orderstatus";
import { useAppSelector } from "@app/store/hooks";
import { redirectBack } from "@app/utils/historyutils";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { Redirect } from "@core/router/Redirect";
import clsx from "clsx";
import { usePaths } from "../hooks";
import { PurchasePage } from "../PurchasePage";
import { ChosenSlot } from "./ChosenSlot";

const TITLE = "orderstatus.deliveryAppointmentThankYou.page.title";

export function OrderStatusAppointmentThankYou() {
  const { config, history } = useAppContext();
  const { inquiry, overview } = usePaths();
  const selectedAppointmentData = useAppSelector(selectedAppointmentDataSelector);
  const isBooked = useAppSelector(setAppointmentSuccessSelector);
  // Every way back skips the steps of the booking.
  useWhenShown(() => isBooked && selectedAppointmentData && history.redirectOnBrowserBack(overview));
  // Both values are needed: a slot that was merely chosen comes without the success flag. The
  // hooks stand above this return because React needs the same hooks in every render. The
  // condition inside useWhenShown keeps the browser's back as it was when this redirect is
  // rendered.
  if (!isBooked || !selectedAppointmentData) return <Redirect to={inquiry} />;

  const onBack = () => redirectBack(history, overview);
  return (
    <PurchasePage
      titleCode={TITLE}
      bodyScope="OrderStatusAppointmentThankYou"
      buttons={{ left: { className: "subheader__button--back", callback: onBack } }}
      contact={<CartContact />}
    >
      <div className="contentbox orderstatus-appointment">
        <div className="orderstatus-appointmentthankyou done-mark">
          {config.isSndr && <Headline type="h2" code={TITLE} />}
          <Message
            tagName="p"
            className="orderstatus-appointment__headline"
            code="orderstatus.deliveryAppointment.final.appointment"
          />
        </div>
        <ChosenSlot slot={selectedAppointmentData} />
        <Button
          useATag={false}
          className={clsx("btn btn--full", config.isPllr && "btn--action")}
          text="orderstatus.deliveryAppointment.order.overview"
          onClick={onBack}
        />
      </div>
    </PurchasePage>
  );
}
