/*
 * Drives the account, address and card endpoints the way a client would, from login and reset
 * codes to the activation and loss of a card. Each test calls `visit` for a visitor of its own and
 * reads codes, passwords and card numbers out of the recorded mails. The calls of a test build on
 * each other, because a login or a mail of one is what the next relies on.
 */
import { sampleCards } from "@sandbox/data/priceCards";
import { expect, it } from "vitest";
import { createTestVisitor } from "./testVisitor";

const mia = { username: "mia@example.org", password: "mia-sandbox-1" };
const home = { firstname: "Ina", lastname: "Neu", street: "Ring", postalcode: "8010", town: "Graz" };
const newAccount = {
  userid: "ina@example.org",
  password: "long enough",
  passwordConfirmation: "long enough",
};

/**
 * `get` unwraps the `data` of an answer, while `post` hands back the whole of it, so that tests
 * can look at `success` and `errorDetails`. `lastMailed` reads the first record and takes the last
 * line of its text, so a mail has to end with its code, password or number.
 */
async function visit(country = "at") {
  const visitor = await createTestVisitor();
  const base = `/m/mobile/${country}/v1`;
  return {
    get: async (path: string) => (await visitor.get(base + path)).data,
    post: (path: string, body: object) => visitor.write("POST", base + path, body),
    lastMailed: async () => (await visitor.get("/sandbox/mail/records"))[0].text.split("\n").at(-1),
  };
}

it.each([
  ["se", "1979-06-14", "1980-09-28"],
  ["hu", "1979.06.14.", "1980.09.28."],
  ["cz", "14.06.1979", "28.09.1980"],
])("keeps the personal data of %s with the birthday in its pattern", async (country, stored, changed) => {
  const { get, post } = await visit(country);
  await post("/account/login", mia);
  const data = await get("/account/addresses/defaultAddress");
  expect(data).toMatchObject({ country: country.toUpperCase(), dateOfBirth: stored });

  // The address goes back whole, because an edit checks and rewrites its fields; only the birthday
  // differs. `addressModelPk` serves as the id by which the stored address is found.
  await post("/account/addresses/edit", {
    id: data.addressModelPk,
    address: { ...data, dateOfBirth: changed },
  });
  expect(await get("/account/addresses/defaultAddress")).toMatchObject({ id: data.id, dateOfBirth: changed });
});

it("takes a reset code once, and mails a password that logs in", async () => {
  const { post, lastMailed } = await visit();
  await post("/account/forgotPassword", { email: mia.username });
  const reset = { email: mia.username, randomStr: await lastMailed() };
  expect((await post("/account/resetPassword", reset)).success).toBe(true);
  expect((await post("/account/resetPassword", reset)).errorDetails.errors[0].field).toBe("randomStr");
  // The old password has to fail as soon as the code is used. `lastMailed` is asked again for the
  // next login, since the newest mail now holds the password instead of the code.
  expect((await post("/account/login", mia)).success).toBe(false);
  expect((await post("/account/login", { ...mia, password: await lastMailed() })).success).toBe(true);
});

it("logs a card in only after its activation, which opens an account with it", async () => {
  const { get, post } = await visit();
  const { tfNr, lastname } = sampleCards.notActivated;
  expect((await post("/tfc/login", { tfNr, lastname })).success).toBe(false);
  // The form gives the birthday in the style of Java's `Date.toString`, not in a country's
  // pattern.
  expect((await post("/tfc/user", { tfNr, lastname })).data.form.dateOfBirth).toBe(
    "Tue Apr 19 00:00:00 CEST 1988",
  );

  // `lastname` from `home` is the new holder's, `tfLastName` the one the card had so far;
  // afterwards the card logs in with "Neu".
  await post("/tfc/activate", { ...home, ...newAccount, number: tfNr, tfLastName: lastname });
  expect((await post("/tfc/login", { tfNr, lastname: "Neu" })).success).toBe(true);
  await post("/account/login", { username: newAccount.userid, password: newAccount.password });
  expect(await get("/account/currentUser")).toMatchObject({
    bonusCardLoginData: { bonuscardNumber: tfNr, bonuscardLastname: "Neu" },
    addressManagement: { addresses: [{ town: "Graz" }] },
  });
});

it("mails the number of a new card, and again when its holder has lost it", async () => {
  const { post, lastMailed } = await visit();
  const holder = { ...home, dateOfBirth: "01.02.1990" };
  await post("/tfc/register", { ...holder, ...newAccount });
  const tfNr = await lastMailed();
  expect((await post("/tfc/login", { tfNr, lastname: "Neu" })).success).toBe(true);
  // Nulls must match no card, even right after a successful login by the same visitor.
  expect((await post("/tfc/login", { tfNr: null, lastname: null })).success).toBe(false);
  // One day's difference in the birthday is enough for a refusal, though name and address are
  // right.
  expect((await post("/tfc/lostTF", { ...holder, dateOfBirth: "02.02.1990" })).success).toBe(false);
  expect((await post("/tfc/lostTF", holder)).success).toBe(true);
});

it("has offers in every month", async () => {
  const { get } = await visit();
  for (let month = 1; month <= 12; month++) {
    expect((await get(`/tfc/offers?year=2030&month=${month}`)).offers).toHaveLength(4);
  }
});
