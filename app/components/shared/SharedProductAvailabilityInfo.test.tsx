/*
 * Opens the availability page of a product while the maps script fails to load, and checks that
 * the product still appears and where the footer's link leads.
 */
import { openProductShop, productAnswer } from "@app/testing/productShop";
import { update } from "@core/testing/show";
import { expect, it, vi } from "vitest";

vi.mock("@core/scripts/loadScript", () => ({ loadScript: () => Promise.reject(new Error("No maps")) }));

it.each([
  ["https://www.shop.test/p/sofa-1", "https://www.shop.test/p/sofa-1#stores"],
  [undefined, "home"],
])("does without the maps service, and leads from the product at %s to %s", async (desktopUrl, target) => {
  // With a desktop address the link is that address plus "#stores"; without one the footer falls
  // back to the mapper template, here "home".
  const shop = await openProductShop(
    "/c/elsewhere",
    { "product/1": productAnswer("1", { desktopUrl }) },
    { desktopDirectUrlTemplate: "{1}", desktopUrlMapperTemplate: "home" },
  );
  const features = [{ code: "feature.dorncore.responsive.product.availability.check", enabled: true }];
  // The feature is switched on before the route is opened.
  update(() => void shop.store.dispatch({ type: "SHARED_GET_ALL_FEATURES_SUCCESS", data: { features } }));
  shop.go("/p/sofa-1/availability");

  await expect.poll(() => shop.find(".productavailability")?.textContent).toContain("Product 1");
  expect(shop.find(".footer__external-links a")?.getAttribute("href")).toBe(target);
});
