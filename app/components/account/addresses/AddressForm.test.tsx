/*
 * Tests which address fields are checked, what is sent and where a refusal appears, for both
 * settings of the brand switch. A small host component records each submission and then hands the
 * form the prepared refusal, as a page would after the server's answer. The submit helper renders
 * it, submits once and returns what was sent, the names of the marked inputs and the store.
 */
import { showInShop } from "@app/testing/showInShop";
import type { StoredError } from "@app/utils/reducerFactories";
import type { FieldValues } from "@core/forms/fieldState";
import { sampleAddress } from "@core/testing/sampleAddress";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { useState } from "react";
import { expect, it } from "vitest";
import { AddressForm } from "./AddressForm";

/**
 * Takes id and country off the sample, as the form has no input for either; the rest is the
 * starting data for the tests.
 */
const { id: _id, country: _country, ...home } = sampleAddress();

function Screen({
  address,
  sent,
  refusal,
}: {
  address: FieldValues;
  sent: FieldValues[];
  refusal?: StoredError;
}) {
  // Starts without an error and gets the refusal only on sending, so the form sees it arrive after
  // its submit.
  const [error, setError] = useState<StoredError>();
  function send(values: FieldValues) {
    sent.push(values);
    setError(refusal);
  }
  return <AddressForm formName="addressEdit" initialFormData={address} error={error} onSubmit={send} />;
}

function submit(isVok: boolean, address: FieldValues, refusal?: StoredError) {
  const sent: FieldValues[] = [];
  const { page, store } = showInShop(<Screen address={address} sent={sent} refusal={refusal} />, {
    config: { ...testConfig({ countryCode: "at" }), isVok },
  });
  // Has to be set before the submit, so that whatever reads the global store finds the one this
  // test inspects.
  globalThis.reduxStore = store;
  update(() => page.querySelector("form")?.requestSubmit());
  // Names come in document order, so the expected lists must follow the order of the inputs on the
  // page.
  const invalid = [...page.querySelectorAll("input[aria-invalid]")].map((input) =>
    input.getAttribute("name"),
  );
  return { sent, invalid, store };
}

// The first row shows that phone and e-mail are needed where they are shown. In the second,
// "80100" has a digit too many for the Austrian "8010", and "0 1" fails as a phone number. In the
// third, the bad phone1 goes unreported because this brand does not show it.
it.each([
  [true, {}, ["phone1", "email"]],
  [true, { phone1: "01234", email: "a@b", phone2: "0 1", postalcode: "80100" }, ["postalcode", "phone2"]],
  [false, { postalcode: "801", phone1: "no" }, ["postalcode"]],
])("checks what it shows (main brand: %s) of %o", (isVok, changes, invalid) => {
  expect(submit(isVok, { ...home, ...changes })).toMatchObject({ sent: [], invalid });
});

it("sends what a brand hides as it came, unchecked", () => {
  const hidden = { phone2: "0664 123 456", floor: "3", lift: true };
  // Even the malformed or unusual is not judged here: the hidden values come back unchanged, and
  // the e-mail address the sample lacks is sent as "".
  expect(submit(false, { ...home, ...hidden }).sent).toMatchObject([{ ...home, ...hidden, email: "" }]);
});

// This brand shows an input for town, but none for email or country, so those two messages have
// nowhere to stand except the dialog.
it.each([
  ["town", ["town"], false],
  ["email", [], true],
  ["country", [], true],
])("tells a refusal of %s at its input, or else in a dialog", (field, marked, hasDialog) => {
  const { invalid, store } = submit(false, home, { type: "server", errors: [{ field, message: "No." }] });
  expect(invalid).toEqual(marked);
  expect(Boolean(store.getState().modal.content)).toBe(hasDialog);
});
