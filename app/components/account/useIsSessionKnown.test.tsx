/*
 * Checks on three screens that what is meant for guests stays hidden while the session is being
 * asked for, appears once that check has failed, and remains when a later check begins.
 */
import NotificationsOverview from "@app/components/notifications/NotificationsOverview";
import { TarifoOrder } from "@app/components/tarifo/TarifoOrder";
import { configureStore } from "@app/store/configureStore";
import { openCardShop } from "@app/testing/cardShop";
import { update } from "@core/testing/show";
import { expect, it } from "vitest";
import Account from "./Account";

/**
 * The account state of a fresh store, of which the test changes only loggedInLoading.
 */
const { account } = configureStore({}).getState();

it.each([
  ["login", Account, "input[type=password]"],
  ["hint at the login", NotificationsOverview, ".empty-state"],
  ["registration", TarifoOrder, "input[type=password]"],
])("shows the %s of guests to nobody who may be a customer", async (_, screen, selector) => {
  // The request for the session never ends, so the session state moves only by the actions
  // dispatched below.
  const { find, store } = openCardShop(screen, "/", {
    state: { account: { ...account, loggedInLoading: true } },
    answers: { checksession: () => new Promise(() => {}) },
  });
  expect(find(selector)).toBeUndefined();

  update(() => void store.dispatch({ type: "CHECK_SESSION_FAILURE", data: undefined }));
  expect(find(selector)).toBeDefined();
  // A login, for instance, takes nothing away.
  update(() => void store.dispatch({ type: "CHECK_SESSION" }));
  expect(find(selector)).toBeDefined();
});
