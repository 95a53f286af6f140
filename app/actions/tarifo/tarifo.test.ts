/*
 * Checks what the card requests leave in the store and on the device. Each test dispatches an
 * action on a started store, with answers chosen by path, and then compares the state or the
 * stored card. The device's storage is shared between the tests, so it is cleared before each of
 * them. Covered are refused logins, missing cards, the holder's birthday and answers that arrive
 * after a logout.
 */
import { forgetCustomer } from "@app/actions/account/customer";
import { startedStore } from "@app/testing/startedStore";
import { answerByPath, json } from "@core/testing/answerRequests";
import { beforeEach, expect, it } from "vitest";
import { activateTarifo } from "./activateTarifo";
import { assignTarifo } from "./assignTarifo";
import { changeData } from "./changeData";
import { checkTarifo } from "./checkTarifo";
import { getUser } from "./getUser";
import { loginTarifo } from "./loginTarifo";
import { storeCard, storedCard } from "./storedCard";

const card = { tfNr: "0815", lastname: "Preis" };
/**
 * What storedCard returns when the device has no card: null for both values, not undefined.
 */
const nothing = { tfNr: null, lastname: null };

beforeEach(() => localStorage.clear());

// Both numbers would suffer as numeric values: the first would lose its zeros, and the second,
// with 17 digits, is beyond what a number holds exactly.
it.each(["0004711", "12345678901234567"])("keeps the card %s over a refused login", async (tfNr) => {
  const store = startedStore();
  answerByPath({});
  await store.dispatch(loginTarifo({ ...card, tfNr }));
  expect(store.getState().tarifo).toMatchObject({ loggedIn: true, tarifoData: { tfNr } });

  answerByPath({ login: () => json({ success: false }) });
  await store.dispatch(loginTarifo(card));
  // A refusal empties the card in the store, but storeCard runs just before a success, so the
  // device still has the earlier one.
  expect(store.getState().tarifo).toMatchObject({ loggedIn: false, loading: false, tarifoData: nothing });
  expect(storedCard()).toEqual({ ...card, tfNr });
});

// Each row holds a name, the request, the form in the answer, the expected outcome and the card
// stored afterwards. The check succeeds and yet stores nothing, since it does not log the card in.
it.each([
  ["a check", checkTarifo(card), undefined, "done", nothing],
  ["an activation", activateTarifo({}), { number: "0815", tfLastName: "Preis" }, "done", card],
  ["an activation without a card", activateTarifo({}), undefined, "failed", nothing],
  ["a change", changeData({}), { number: "0815", lastname: "Preis" }, "done", card],
  ["a change without a card", changeData({}), undefined, "failed", nothing],
])("stores what %s leaves", async (_, request, form, state, stored) => {
  // An undefined form vanishes from the JSON, so reading its number throws and the request fails
  // in spite of success: true.
  const answer = () => json({ success: true, data: { form } });
  answerByPath({ activate: answer, changeData: answer });
  expect(await startedStore().dispatch<Promise<unknown>>(request)).toMatchObject({ state });
  expect(storedCard()).toEqual(stored);
});

// The zone is cut out of the text, so the date is read as local midnight and equals the expected
// one on every machine. Months count from 0: 2 is March, 8 is September.
it.each([
  ["Fri Mar 07 00:00:00 CET 1980", new Date(1980, 2, 7)],
  ["Sun Sep 28 00:00:00 CEST 1980", new Date(1980, 8, 28)],
])("reads the holder born on %s with the number that was asked for", async (dateOfBirth, birthday) => {
  const store = startedStore();
  answerByPath({ user: () => json({ data: { form: { dateOfBirth } } }) });
  // Another card lies on the device, which proves that the number 0815 comes from the card passed
  // to getUser.
  storeCard({ tfNr: "4711", lastname: "Other" });
  await store.dispatch(getUser(card));
  expect(store.getState().tarifo.user).toEqual({ form: { dateOfBirth: birthday, number: "0815" } });
});

// Each of these requests would store its card on success, as the rows above show for change and
// activation.
it.each([
  ["link", assignTarifo(card)],
  ["change", changeData({})],
  ["activation", activateTarifo({})],
])("does not keep a card whose %s is answered after the logout", async (_, request) => {
  const store = startedStore();
  const answer = () => json({ success: true, data: { form: { number: "0815", lastname: "Preis" } } });
  answerByPath({ assign: answer, changeData: answer, activate: answer });
  // Not awaited, so that the logout comes between the request and its answer. The card must then
  // not be written to the device that has just forgotten its customer.
  const running = store.dispatch<Promise<unknown>>(request);
  store.dispatch(forgetCustomer());
  await running;
  expect(storedCard()).toEqual(nothing);
});
