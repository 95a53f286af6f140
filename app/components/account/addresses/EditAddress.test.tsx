/*
 * Tests the edit page with a basket shop whose back end is replaced by two answers: the address to
 * load and a save that is always refused. One case follows a save through to the marked field, the
 * other makes sure that a foreign address can't be sent.
 */
import { accepted, openBasketShop, refused } from "@app/testing/basketShop";
import { Route } from "@core/router/Route";
import { sampleAddress } from "@core/testing/sampleAddress";
import { update } from "@core/testing/show";
import { expect, it, vi } from "vitest";
import { EditAddress } from "./EditAddress";

function open(country: string | undefined) {
  const address = { ...sampleAddress({ country }), id: "a1", phone1: "01234", email: "mia@example.org" };
  // The refusal names a field, and it also keeps the page open, since only a successful save leads
  // away.
  const save = vi.fn((_body: Record<string, unknown>) => refused("Unknown.", "postalcode"));
  const { page } = openBasketShop(
    { "account/addresses": () => accepted({ addresses: [address] }), "account/addresses/edit": save },
    [],
    "/account/addresses/edit/a1",
    { screen: <Route path="/account/addresses/edit/:id" component={EditAddress} /> },
  );
  const submit = () => update(() => page.querySelector("form")?.requestSubmit());
  return { page, save, submit };
}

it("gives an address without a country the shop's own, and shows what is refused", async () => {
  const { page, save, submit } = open(undefined);
  // The form exists only once the address has loaded, so submitting earlier would do nothing.
  await expect.poll(() => page.querySelector("form")).not.toBeNull();
  submit();
  await expect.poll(() => page.querySelector("[aria-invalid]")?.getAttribute("name")).toBe("postalcode");
  // The list of one element also pins the number of saves to one.
  expect(save.mock.calls.flat()).toMatchObject([{ id: "a1", address: { country: "AT" } }]);
});

it("lets an address abroad only be read", async () => {
  const { page, save, submit } = open("HR");
  // Yields undefined until the form is there, so this waits for the load as well as for the lock.
  await expect.poll(() => page.querySelector("fieldset")?.disabled).toBe(true);
  submit();
  expect(save).not.toHaveBeenCalled();
});
