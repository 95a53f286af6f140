import { expect, it } from "vitest";
import { answerWithoutSecrets, urlWithoutSecrets } from "./withoutSecrets";

it.each([
  ["/m/mobile/de/v1/deliveryappointment/K1/Muster/ONLINE", "/m/mobile/de/v1/deliveryappointment/"],
  ["/api/v3/shop/orderstatus/K1?lastname=Muster", "/api/v3/shop/orderstatus/"],
  ["/auftragsstatus#order-ey/J+9==", "/auftragsstatus#order-"],
  ["/orderstatus?a=b%23order-eyJ9&c=d", "/orderstatus?a=b%23order-&c=d"],
  ["/orderstatus/overview", "/orderstatus/overview"],
])("takes what opens an order out of %s", (url, shown) => {
  expect(urlWithoutSecrets(url)).toBe(shown);
});

const order = { code: "K1", addresses: [{ lastname: "Muster" }, { lastName: "Muster" }] };

it.each([
  ["/m/mobile/de/v1/orderstatus", undefined],
  ["/api/v3/shop/orderstatus/K1?lastname=Muster", undefined],
  ["/api/v3/shop/orders/onlineoffline", { code: "K1", addresses: [{ lastname: "" }, { lastName: "" }] }],
])("shows no order's number together with a last name in the answer of %s", (url, shown) => {
  expect(answerWithoutSecrets(url, order)).toEqual(shown);
});

it("masks a card's number in the messages of a refusal", () => {
  const refusal = (message: string) => ({ errorDetails: { errors: [{ message }] } });
  expect(answerWithoutSecrets("/m/mobile/de/v1/tfc/login", refusal("No card 1234567890123."))).toEqual(
    refusal("No card **********123."),
  );
});

it("empties the wallet's token where the cart repeats it as a name with a value", () => {
  const contentWith = (token: string) => ({
    providerParametersDTO: {
      parameters: [
        { name: "access_token", value: token },
        { name: "amazonOrderReferenceId", value: "S02" },
      ],
    },
  });
  expect(answerWithoutSecrets("/m/mobile/de/v1/checkout/init", contentWith("Atza1"))).toEqual(
    contentWith(""),
  );
});
