/*
 * Turns a table of screens into exact routes below a given base path, so that more than one
 * variant of the order status can mount the same set under its own address.
 */
import { OrderStatusRoute } from "@app/routing/OrderStatusRoute";
import { OrderStatusAppointmentBooking } from "./appointment/OrderStatusAppointmentBooking";
import { OrderStatusAppointmentSelection } from "./appointment/OrderStatusAppointmentSelection";
import { OrderStatusAppointmentThankYou } from "./appointment/OrderStatusAppointmentThankYou";
import { OrderStatusOverview } from "./OrderStatusOverview";

/**
 * Each key is both the end of a path and the React key: with the base "/x" the first entry gives
 * "/x/overview".
 */
const screens = {
  overview: OrderStatusOverview,
  "appointment/selection": OrderStatusAppointmentSelection,
  "appointment/booking": OrderStatusAppointmentBooking,
  "appointment/thankyou": OrderStatusAppointmentThankYou,
};

/** The screens that follow a lookup, which both variants have below their own path. */
export const purchaseRoutes = (base: string) =>
  Object.entries(screens).map(([path, screen]) => (
    <OrderStatusRoute key={path} path={`${base}/${path}`} exact component={screen} />
  ));
