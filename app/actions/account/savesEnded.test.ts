/*
 * Checks that a customer's data loaded during a save come back as saved. Each case dispatches a
 * save and then the matching load in a started store, while the back end holds the save until
 * `endSave` is called.
 */
import type { AppRequest } from "@app/actions/requests";
import { changeData } from "@app/actions/tarifo/changeData";
import { getOwnUser } from "@app/actions/tarifo/getUser";
import { startedStore } from "@app/testing/startedStore";
import { answerRequests, json } from "@core/testing/answerRequests";
import { expect, it } from "vitest";
import { addAddressData, getAddress, getAddresses, updateAddress } from "./addresses";
import { getPersonalData, updatePersonalData } from "./personalData";

const own = { id: "a", street: "New Road" };
const added = { address: own, defaultPaymentAddress: false, defaultShippingAddress: false };

it.each<[string, AppRequest, AppRequest]>([
  ["the address book", updateAddress(own), getAddresses()],
  ["the address book with a new one", addAddressData(added), getAddresses()],
  ["an address", updateAddress(own), getAddress("a")],
  ["the personal data", updatePersonalData(own), getPersonalData()],
  ["the holder of the price card", changeData(own), getOwnUser()],
])("shows %s as saved to who comes back before that has ended", async (_what, save, load) => {
  let street = "Old Road";
  let endSave = () => {};
  const isSaved = new Promise<void>((resolve) => {
    endSave = resolve;
  });
  answerRequests(async ({ url }) => {
    // The `$` matters: without it, a path with `address` in it would match too, and a load would
    // be held like a save.
    if (/edit|add$|changeData/.test(url)) {
      await isSaved;
      street = own.street;
    }
    // One record in three shapes, so that each of the loads finds it where it looks.
    const record = { id: "a", street };
    return json({ success: true, data: { ...record, addresses: [record], form: record } });
  });

  const store = startedStore();
  const saving = store.dispatch(save);
  const loading = store.dispatch(load);
  // Gives a load that doesn't wait the time to fetch "Old Road".
  await new Promise(setImmediate);
  endSave();
  await saving;
  const { answer } = await loading;
  expect(JSON.stringify(answer)).toContain(own.street);
  expect(JSON.stringify(answer)).not.toContain("Old Road");
});
