import { readFileSync } from "node:fs";
import { startedStore } from "@app/testing/startedStore";
import type { Action } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";
import { expect, it } from "vitest";
import { personalRequests } from "./customer";

/** Only the sources have a list of all names. */
const names = ["app/actiontypes.ts", "dorn-shared-components/actionTypes.ts"].flatMap((file) =>
  Array.from(readFileSync(file, "utf8").matchAll(/Steps<"(\w+)">/g), ([, name = ""]) => name),
);

/** Their answers say nothing of a customer, who may be waiting for them. */
const publicRequests = [
  "REQUEST_RESERVATION_SHOPS",
  "REQUEST_RESERVATION_SHOP",
  "REMOVE_WISHLIST_ITEM",
  "SUBSCRIBE_TO_NEWSLETTER",
  "REQUEST_REGISTRATION_BY_ORDER",
  "FORGOT_PASSWORD",
  "RESET_PASSWORD",
  "VALIDATE_PASSWORD_RESET_TOKEN",
  "INITIALIZE_QMORE",
  "INITIALIZE_GPN",
  "INITIALIZE_AMAZONPAY",
  "CLEAR_CHECKOUT_SESSION",
  "SHARED_POST_CONTACTCENTERDATA",
  "SHARED_GET_AVAILABLE_TIME_SLOTS",
  "SHARED_GET_TIMENDO_HEADER_INFO",
  "SHARED_GET_TIMENDO_AREAS",
  "SHARED_GET_TIMENDO_STORES",
];

/** Whether a logout takes back what the start of a request has changed in the store, such as its indicator. */
function isForgotten(name: string): boolean {
  const store = startedStore();
  const data = { orderCode: "1" };
  const states = [store.getState()];
  for (const action of [{ type: name, data }, { type: actionTypes.SHARED_LOGOUT_SUCCESS }]) {
    store.dispatch(action as Action);
    states.push(store.getState());
  }
  const [before, during, after] = states.map((state) =>
    Object.values(state).flatMap((slice) => Object.values<unknown>(Object(slice))),
  );
  return Boolean(during?.some((value, index) => value !== before?.[index] && value !== after?.[index]));
}

it("gives up with a customer each request whose answer belongs to what is forgotten", () => {
  const forgotten = names.filter(isForgotten);
  expect(forgotten.filter((name) => !publicRequests.includes(name)).sort()).toEqual(
    [...personalRequests].sort(),
  );
});
