/*
 * Offers delivery dates for a purchase and takes the customer's choice on to the booking. On
 * opening, the screen asks for proposals if the store has none it can use, and it waits for that
 * request as well as for those started elsewhere. An error or an empty list gives way to the
 * request to call the store. The choice is kept in the store as an index into the proposals, which
 * is where the booking screen finds it.
 */
import { setSelectedAppointment } from "@app/actions/orderstatus/appointmentChoice";
import { Button } from "@app/components/common/Button";
import { Icon } from "@app/components/common/Icon";
import Message from "@app/components/common/Message";
import { OptionList } from "@app/components/OptionList";
import type { RootState } from "@app/reducer/reducers";
import {
  deliveryAppointmentDataSelector,
  deliveryAppointmentErrorSelector,
  deliveryAppointmentLoadingSelector,
  deliveryAppointmentTimerSelector,
  selectedAppointmentSelector,
  setAppointmentSuccessSelector,
} from "@app/selectors/orderstatus";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { redirectTo } from "@app/utils/historyutils";
import { formatOrderStatusProposalDate } from "@app/utils/orderStatusTexts";
import type { OrderStatusData, Purchase } from "@core/order/OrderStatusData";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import { Redirect } from "@core/router/Redirect";
import clsx from "clsx";
import { usePaths, usePurchase, useWasBooked } from "../hooks";
import { PurchasePage } from "../PurchasePage";
import { ServiceWarning } from "../ServiceWarning";
import { askForProposals, renewProposals } from "./proposalExpiry";
import "./appointment.css";

/** How often a customer may ask for other proposals than the first. */
const MAX_USER_APPOINTMENT_CALLS = 2;

export function OrderStatusAppointmentSelection() {
  const { history } = useAppContext();
  const { inquiry, overview } = usePaths();
  const purchase = usePurchase();
  const wasBooked = useWasBooked();
  const needsProposals = useAppSelector(needsProposalsSelector);
  // The hooks run before the redirects further down, so the missing purchase has to be ruled out
  // here as well. When one of the conditions fails, `useLoad` gets a falsy value instead of an
  // action, and nothing is asked for.
  const firstRequest = useLoad(purchase && needsProposals && !wasBooked && renewProposals(purchase, history));
  // The dialog of expired proposals asks too.
  const deliveryAppointmentLoading = useAppSelector(deliveryAppointmentLoadingSelector);
  const deliveryAppointmentError = useAppSelector(deliveryAppointmentErrorSelector);
  const proposals = useAppSelector(deliveryAppointmentDataSelector)?.proposals;
  if (!purchase) return <Redirect to={inquiry} />;
  // Keeps a booked purchase from choosing a second date, for instance by way of the browser's
  // "back".
  if (wasBooked) return <Redirect to={overview} />;

  // Two sources are needed: the first request belongs to this screen, while the flag in the store
  // also covers the button for more proposals.
  const isLoading = firstRequest.state === "loading" || deliveryAppointmentLoading;
  // Just a list that has arrived empty counts as nothing to offer. `undefined?.length` is
  // undefined and not 0, so proposals that aren't there yet don't bring up the warning.
  const hasNothingToOffer = deliveryAppointmentError || proposals?.length === 0;
  return (
    <PurchasePage
      titleCode="orderstatus.deliveryAppointment.page.title"
      bodyScope="OrderStatusAppointmentSelection"
      loading={isLoading}
      // The frame keeps its height until there is something to fit.
      tellsHeight={isLoading ? "updated" : "drawn"}
    >
      <div className="contentbox orderstatus-appointment">
        {!isLoading &&
          (hasNothingToOffer ? (
            <ServiceWarning subsidiary={purchase.responsibleSubsidiary} />
          ) : (
            <AppointmentList purchase={purchase} />
          ))}
      </div>
    </PurchasePage>
  );
}

/** A booking stops the clock of the proposals, so after a failed one they would never make way for new ones. */
function needsProposalsSelector(state: RootState): boolean {
  const timerExists = Boolean(deliveryAppointmentTimerSelector(state));
  // The comparison with `false` is strict, so a purchase for which no booking has been tried isn't
  // taken for a failed one. Failed without a timer means stale; failed with a timer means that new
  // proposals have come since, and they are kept.
  const areStale = setAppointmentSuccessSelector(state) === false && !timerExists;
  // An earlier error also asks again, so coming back to the screen is a new try and doesn't just
  // repeat the warning.
  return areStale || deliveryAppointmentErrorSelector(state) || !deliveryAppointmentDataSelector(state);
}

/**
 * Drawn when nothing is loading any more. The parent hands over the purchase, so the case without
 * one doesn't arise here.
 */
function AppointmentList({ purchase }: { purchase: OrderStatusData & Purchase }) {
  const { config, locale, history } = useAppContext();
  const dispatch = useAppDispatch();
  const { booking } = usePaths();
  // The defaults stand in while the store holds no proposals. With a limit of 2, the button for
  // more is there at a `requestCount` of 0 and 1; at 2, or as soon as `noMoreAppointments` is set,
  // a text takes its place.
  const {
    proposals = [],
    requestCount = 0,
    noMoreAppointments,
  } = useAppSelector(deliveryAppointmentDataSelector) ?? {};
  // Nothing chosen yet means the first proposal. A stored index of 4 in a list of three falls back
  // to 0, while 2 is kept.
  const selectedAppointment = useAppSelector(selectedAppointmentSelector) ?? 0;
  // The choice may be one of an earlier, longer list.
  const selectedOptionIdx = selectedAppointment < proposals.length ? selectedAppointment : 0;
  const phone = purchase.responsibleSubsidiary?.address?.phone1;

  // The choice is stored together with the order code, so it belongs to this purchase.
  const setSelectedOption = (idx: number) => dispatch(setSelectedAppointment(purchase.orderCode, idx));
  const onGetMoreDeliveryAppointments = () => dispatch(askForProposals(purchase, history));
  function onSetDeliveryAppointment() {
    // Stores the index even if the customer has touched nothing, because the preselected one may
    // be a fallback that the store doesn't know. It has to happen before the redirect: the booking
    // screen sends whoever has no stored choice back here.
    setSelectedOption(selectedOptionIdx);
    redirectTo(history, booking);
  }

  return (
    <>
      <Message
        tagName="p"
        className="orderstatus-appointment__headline"
        code="orderstatus.deliveryAppointment.list.headline"
      />
      <OptionList
        label={locale.getMessage("orderstatus.deliveryAppointment.page.title")}
        options={proposals.map((slot, idx) => ({ idx, label: formatOrderStatusProposalDate(locale, slot) }))}
        preSelectedIdx={selectedOptionIdx}
        spacerInterval={3}
        onOptionSelected={({ idx }) => setSelectedOption(idx)}
      />
      {requestCount < MAX_USER_APPOINTMENT_CALLS && !noMoreAppointments ? (
        <Button
          useATag={false}
          className="btn btn--full orderstatus-appointment__more"
          icon={<Icon type="reload" />}
          text="orderstatus.deliveryAppointment.more.appointment"
          onClick={onGetMoreDeliveryAppointments}
        />
      ) : (
        <Message tagName="p" code="orderstatus.deliveryAppointment.no.more.appointment" />
      )}
      <Button
        useATag={false}
        className={clsx("btn btn--full", config.isPllr ? "btn--action" : "btn--outlined")}
        text="orderstatus.deliveryAppointment.choose.appointment"
        onClick={onSetDeliveryAppointment}
      />
      {phone && (
        <Message tagName="p" code="orderstatus.deliveryAppointment.per.phone" messageParams={[phone]} />
      )}
    </>
  );
}
