/*
 * Tests the restaurant screen by opening it with a prepared answer to its request. One test reads
 * the dish text and the menu link from the page, the other expects the error message after a
 * failure.
 */
import { accepted, lost, openBasketShop } from "@app/testing/basketShop";
import { fill } from "@core/testing/fill";
import { expect, it } from "vitest";
import Restaurants from "./Restaurants";

const open = (answer: () => Response | Promise<Response>) =>
  openBasketShop({ "restaurant/all": answer }, [], "/", { screen: <Restaurants /> }).page;

const picture = { className: "RESTCmsCustomMediaComponentDTO" };
const text = (content: string) => ({ className: "RESTCmsWysiwygComponentDTO", content });
/**
 * Gives each component a slot of its own, so three components make three slots with one entry
 * each.
 */
const dish = (...components: object[]) => ({
  contentSlots: components.map((one) => ({ components: [one] })),
});

it("passes over a dish without a picture, and offers the weekly menu of the chosen store", async () => {
  const subsidiaries = [
    { code: "S1", name: "North" },
    { code: "S2", name: "South", subsidiaryMenuCardUrl: "https://menus.test/south.pdf" },
  ];
  // Soup has no picture and is dropped. Cake and Tea stand around one picture, and the first text
  // is the one shown.
  const cmsPagesDTO = [dish(text("Soup")), dish(text("Cake"), picture, text("Tea"))];
  const page = open(() => accepted({ subsidiariesDTO: { subsidiaries }, cmsPagesDTO }));
  await expect.poll(() => page.querySelector(".restaurant__food-text")?.textContent).toBe("Cake");

  // S1 has no menu and "" is the placeholder option, so the link shown for S2 has to disappear
  // again both times.
  const menus = ["S2", "S1", ""].map((code) => {
    fill(page.querySelector("select"), code);
    return page.querySelector(".restaurant__link a")?.getAttribute("href");
  });
  expect(menus).toEqual(["https://menus.test/south.pdf", undefined, undefined]);
});

it("says so when the menus could not be loaded", async () => {
  const page = open(lost);
  await expect.poll(() => page.textContent).toContain("error.message.default");
});
