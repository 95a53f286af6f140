import { account } from "./account";
import { appointments } from "./appointments";
import { cart } from "./cart";
import { catalogue } from "./catalogue";
import { checkout } from "./checkout";
import { common } from "./common";
import { contact } from "./contact";
import { forms } from "./forms";
import { frame } from "./frame";
import { onboarding } from "./onboarding";
import { orderStatus } from "./orderStatus";
import { orders } from "./orders";
import { priceCard } from "./priceCard";
import { product } from "./product";
import { ratings } from "./ratings";
import { reservation } from "./reservation";
import { stores } from "./stores";
import type { Texts } from "./text";
import { validation } from "./validation";

/** All texts that the shop shows, each under its message code. */
export const messageTexts: Texts = {
  ...account,
  ...appointments,
  ...cart,
  ...catalogue,
  ...checkout,
  ...common,
  ...contact,
  ...forms,
  ...frame,
  ...onboarding,
  ...orderStatus,
  ...orders,
  ...priceCard,
  ...product,
  ...ratings,
  ...reservation,
  ...stores,
  ...validation,
};
