/*
 * Opens the page for personal data in a simulated shop and checks three courses: saving again
 * after a refused alias, an address from abroad, and a load that fails. The helper lets each test
 * decide how the load ends and records what is sent for the alias and the address.
 */
import { accepted, lost, openBasketShop, refused } from "@app/testing/basketShop";
import { fill } from "@core/testing/fill";
import { sampleAddress } from "@core/testing/sampleAddress";
import { update } from "@core/testing/show";
import { expect, it, vi } from "vitest";
import { AccountPersonalData } from "./AccountPersonalData";

type Body = Record<string, unknown>;

const stored = {
  // As with a new customer, who has chosen none yet.
  ...sampleAddress({ country: undefined }),
  addressModelPk: "7",
  email: "mia@example.org",
  dateOfBirth: "02.04.1979",
};

function open(load: () => Response | Promise<Response>) {
  // Refuses at first, with the error tied to the alias field. The first test swaps the answer
  // before its second attempt.
  const changeAlias = vi.fn((_body: Body) => refused("Taken.", "alias"));
  // The answer to a save lacks the address key that the load delivered, and the second save must
  // send that key all the same.
  const save = vi.fn((_body: Body) => accepted(sampleAddress()));
  const shop = openBasketShop(
    {
      "account/addresses/defaultAddress": load,
      "account/addresses/edit": save,
      "account/changealias": changeAlias,
    },
    ["ratings"],
    "/account/personaldata",
    { screen: <AccountPersonalData /> },
  );
  const input = (name: string) => shop.page.querySelector<HTMLInputElement>(`[name=${name}]`);
  const submit = () => update(() => input("alias")?.form?.requestSubmit());
  return { ...shop, changeAlias, save, input, submit };
}

it("sends a refused alias again, and the address under its key although the first answer lacked it", async () => {
  const { page, history, changeAlias, save, input, submit } = open(() => accepted(stored));
  await expect.poll(() => input("lastname")?.value).toBe(stored.lastname);
  fill(input("alias"), "Mia");
  submit();
  await expect.poll(() => page.textContent).toContain("Taken.");
  expect(history.location.pathname).toBe("/account/personaldata");

  changeAlias.mockImplementation(() => accepted({}));
  submit();
  await expect.poll(() => history.location.pathname).toBe("/account");
  // The same alias goes out twice, since a refused one does not count as stored.
  expect(changeAlias.mock.calls.flat()).toEqual([{ alias: "Mia" }, { alias: "Mia" }]);
  // Alias and address are sent together, so the address is saved on both attempts. The customer
  // had no country, and the request carries AT nevertheless.
  const request = { id: "7", address: { dateOfBirth: "02.04.1979", country: "AT" } };
  expect(save.mock.calls.flat()).toMatchObject([request, request]);
});

it("lets data from abroad only be read", async () => {
  const { input } = open(() => accepted({ ...stored, country: "HR" }));
  await expect.poll(() => input("town")?.closest("fieldset")?.disabled).toBe(true);
});

it("tells a failed load, and shows no form that would be saved without a key", async () => {
  const { page } = open(lost);
  // Saving needs the key from the load, so after a failed load the notice stands in place of the
  // form.
  await expect.poll(() => page.textContent).toContain("error.message.default");
  expect(page.querySelector("form")).toBeNull();
});
