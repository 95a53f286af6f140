/*
 * Checks the address that openBuyerProtection builds in the native app, with a stub for the
 * phone's browser.
 */
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { expect, it, vi } from "vitest";
import { openBuyerProtection } from "./openBuyerProtection";

it("gives the seal's page in the phone app a query of all that the order has", async () => {
  setEnvironment({ isNative: true });
  const open = vi.fn();
  vi.stubGlobal("dornPhone", { browser: { open } });
  const config = testConfig({ trustedShopUrl: "https://seal.test", trustedShopId: "a&b", currency: "EUR" });
  openBuyerProtection(config, { code: "4711", totalPrice: 0, paymentInfo: { paymentCode: "sofort" } });

  // Polls, as the browser may be opened a little later. The amount of 0 and the missing e-mail
  // leave no parameter, and the 13 digits of the timestamp are replaced because they change.
  await expect
    .poll(() => open.mock.calls[0]?.[0].replace(/\d{13}/, "now"))
    .toBe(
      "https://seal.test/shop/protection.php?timestamp=now&shop_id=a%26b&curr=EUR&paymentType=DIRECT_E_BANKING&ordernr=4711",
    );
});
