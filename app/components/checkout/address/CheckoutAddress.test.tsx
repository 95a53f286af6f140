/*
 * Runs the address step against prepared answers, for guests and for logged-in customers. Each
 * test opens the step with some checkout content, works on the page through selectors, and then
 * looks at the fields, the posted data or the path. The cases cover which fields are checked, what
 * is posted, and what survives a failed post or a visit to another page.
 */
import { accepted, dialogShows, lost, refused } from "@app/testing/basketShop";
import { openCheckout } from "@app/testing/checkoutShop";
import type { CheckoutContent } from "@core/checkout/CheckoutContent";
import { fill } from "@core/testing/fill";
import { sampleAddress } from "@core/testing/sampleAddress";
import { update } from "@core/testing/show";
import { describe, expect, it } from "vitest";

/**
 * The id and the country are taken off, so that what is left can be compared directly with a
 * posted guest address.
 */
const { id: _id, country: _country, ...home } = sampleAddress({ email: "mia@example.org" });

/**
 * Waits for the page to load before handing it over. The options come last and may replace the
 * content given here.
 */
async function openStep(...[content, options]: [CheckoutContent, Parameters<typeof openCheckout>[1]?]) {
  const checkout = openCheckout("/checkout/address", { content, ...options });
  await checkout.loaded();
  // A function and not a list, because the marks change with each submit and have to be read
  // afresh.
  const invalidFields = () =>
    [...checkout.page.querySelectorAll("input[aria-invalid]")].map((field) => field.getAttribute("name"));
  return { ...checkout, invalidFields };
}

describe("a guest's addresses", () => {
  const anonymousAddress = {
    paymentAddressesForm: home,
    deliveryAddressesForm: { ...home, town: "Linz" },
    deliveryDifferent: true,
  };

  it("are checked as the box for a second one stands, and posted apart, once", async () => {
    const { press, find, sent, arrivesAt, invalidFields } = await openStep({
      anonymousAddress,
      selectedPaymentOptionCode: "amazonpay",
    });
    // The prefilled town shows that the second address is open before the button is pressed.
    await expect.poll(() => find("[name=deliverytown]")?.value).toBe("Linz");
    press("#nextStep");
    // Only the delivery asks for a phone number here: the content has no missingPhoneNumber, so
    // the first address passes without one.
    expect(invalidFields()).toEqual(["deliveryphone1"]);

    fill(find("[name=deliveryphone1]"), "012345");
    fill(find("[name=comment]"), "Ring twice");
    // Pressed twice in a row on purpose; the check on the other posts below expects that just one
    // goes out.
    press("#nextStep");
    press("#nextStep");
    await arrivesAt("/checkout/payment");
    const [posted, ...others] = sent("checkout/data");
    expect(others).toEqual([]);
    // The payment option that was chosen before is expected to be posted as empty.
    expect(posted).toMatchObject({
      step: "address",
      comment: "Ring twice",
      selectedPaymentOptionCode: "",
      anonymousAddress: {
        deliveryDifferent: true,
        paymentAddressesForm: home,
        deliveryAddressesForm: { town: "Linz", phone1: "012345" },
      },
    });
    const { paymentAddressesForm, deliveryAddressesForm } = posted.anonymousAddress;
    // Both addresses are posted with the same 16 names, none of them carrying the prefix of the
    // form.
    expect(Object.keys(deliveryAddressesForm)).toHaveLength(16);
    expect(Object.keys(paymentAddressesForm).sort()).toEqual(Object.keys(deliveryAddressesForm).sort());
  });

  it("are not held up by fields that are hidden again", async () => {
    const { press, find, sent, arrivesAt } = await openStep({ anonymousAddress });
    await expect.poll(() => find("[name=deliveryphone2]")).not.toBeNull();
    // Invalid while it is visible; the next press unticks the box and hides it.
    fill(find("[name=deliveryphone2]"), "wrong");
    press("[name=deliveryAddress]");
    press("[name=companyFields]");
    // A company without its number, typed between opening and closing the company fields.
    fill(find("[name=company]"), "No number");
    press("[name=companyFields]");
    press("#nextStep");

    await arrivesAt("/checkout/payment");
    const posted = sent("checkout/data")[0].anonymousAddress;
    expect(posted).toMatchObject({ deliveryDifferent: false, paymentAddressesForm: { company: "" } });
    // The hidden address goes out as it first came, without the "wrong" that was typed into it.
    expect(posted.deliveryAddressesForm).toEqual(anonymousAddress.deliveryAddressesForm);
  });

  it.each([
    [lost, "error.message.default"],
    [() => refused("Not here", "anonymousAddressesForm.other"), "Not here"],
  ])("stay when a post fails without naming a field (%#)", async (answer, text) => {
    // Besides the post, the request for the cart is lost in both cases.
    const step = await openStep(
      { anonymousAddress: { paymentAddressesForm: home } },
      { answers: { "checkout/data": answer, "cart/content": lost } },
    );
    await expect.poll(() => step.find("[name=town]")?.value).toBe("Graz");
    // Differs from the prefilled "Graz", so the last check can tell a kept entry from one that was
    // filled in again.
    fill(step.find("[name=town]"), "Wels");
    step.press("#nextStep");
    await dialogShows(text);
    expect([step.history.location.pathname, step.find("[name=town]")?.value]).toEqual([
      "/checkout/address",
      "Wels",
    ]);
  });
});

it.each([
  [true, "Second floor"],
  [true, ""],
  [false, "Second floor"],
  [false, ""],
])(
  "keeps the comment that was typed last over the posted one (customer: %s, '%s')",
  async (loggedIn, typed) => {
    // The user is part of the content only when the customer is logged in.
    const content = { comment: "Ring twice", ...(loggedIn && { user: {} }) };
    const { find, history, loaded } = await openStep(content, { loggedIn });
    const comment = () => find("[name=comment]")?.value;
    await expect.poll(comment).toBe("Ring twice");
    fill(find("[name=comment]"), typed);
    // Leaving and coming back builds the step anew, so the comment has to come from what was kept.
    // The empty text matters most: a plain test for truth would bring "Ring twice" back.
    update(() => history.push("/wishlist"));
    update(() => history.back());
    await loaded();
    await expect.poll(comment).toBe(typed);
  },
);

it("asks a customer for a missing phone number, and posts the defaults that they have chosen", async () => {
  const addresses = [sampleAddress(), sampleAddress({ id: "office" })];
  const user = {
    addressManagement: { addresses, defaultPaymentAddress: "home", defaultShippingAddress: "home" },
  };
  // Each edit request takes the next answer from this list, so their order counts. The second one
  // reports that the office address lacks a phone number.
  const edits = [
    { id: "home", defaultPaymentAddress: true },
    { id: "office", defaultShippingAddress: true, missingPhoneNumber: true },
  ];
  const { page, find, press, sent, arrivesAt, invalidFields } = await openStep(
    { user },
    { loggedIn: true, answers: { "account/addresses/edit": () => accepted(edits.shift()) } },
  );
  // Two addresses, each on offer for payment and for delivery, make four buttons.
  await expect.poll(() => page.querySelectorAll("[type=radio]")).toHaveLength(4);
  fill(find("[name=comment]"), "Ring twice");
  press(".addresslist > :last-child [type=radio]");
  // The field appears only after the choice has been answered, hence the wait.
  await expect.poll(() => find("[name=phoneNumber]")).not.toBeNull();
  press("#nextStep");
  expect(invalidFields()).toEqual(["phoneNumber"]);

  fill(find("[name=phoneNumber]"), "012345");
  press("#nextStep");
  await arrivesAt("/checkout/payment");
  expect(sent("checkout/data")).toMatchObject([
    {
      comment: "Ring twice",
      phoneNumber: "012345",
      user: { addressManagement: { defaultShippingAddress: "office" } },
    },
  ]);
});

// The flag stands on the content here, where the guest's step reads it, and not on an address as
// in the test before.
it("asks a customer for no phone number that only a guest has to give", async () => {
  const { find } = await openStep({ missingPhoneNumber: true }, { loggedIn: true });
  expect(find("[name=comment]")).not.toBeNull();
  expect(find("[name=phoneNumber]")).toBeNull();
});
