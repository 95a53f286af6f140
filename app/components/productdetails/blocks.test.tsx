import { Modals } from "@app/components/modal/Modals";
import { dialogShows, openDialog } from "@app/testing/basketShop";
import { showInShop } from "@app/testing/showInShop";
import type { SettingsSection } from "@core/configuration/configuration";
import type { ProductRecord } from "@core/product/types";
import { sampleProduct } from "@core/testing/sampleBasket";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import type { ReactElement } from "react";
import { expect, it, onTestFinished } from "vitest";
import { LinkListAccordion } from "./LinkListAccordion";
import { ProductDetailsAvailability } from "./ProductDetailsAvailability";
import { ProductDetailsPrice } from "./ProductDetailsPrice";
import { ProductDetailsTop } from "./ProductDetailsTop";
import { setEntries } from "./setEntries";

type Brand = "isVok" | "isPllr" | "isSndr";
type Fields = Partial<ProductRecord>;

const texts = {
  salesText: "until {0} <u class='{1}' data-action='deliverycost'>costs</u>",
  "schnaeppchen.salesText": "bargain until {0} <u data-action='deliverycost'>costs</u>",
  taxText: 'tax <u data-action="deliverycost">costs</u>',
  inclusiveTax: "with tax",
  deliveryCostsCharged: "plus delivery",
  noAccumulationText: "No more off.",
  promotionMessage: "Campaign",
  "availability.onlineavailable": "Online",
  "overlay.postCostLabel": "Parcel",
  "overlay.postCostAdditionalText": "each",
};
const messages = {
  ...Object.fromEntries(Object.entries(texts).map(([code, text]) => [`mobile.product.detail.${code}`, text])),
  "mobile.product.common.deliveryTimeText": "Time:",
};

const configOf = (brand: Brand, settings?: SettingsSection) => ({
  ...testConfig(settings, ["showNoAccumulationMessage", "ratings", "checkout", "productAvailability"]),
  isVok: false,
  [brand]: true,
});

const draw = (block: ReactElement, brand: Brand = "isVok", settings?: SettingsSection) =>
  showInShop(block, { config: configOf(brand, settings), messages });

const price = { current: 100, showPrice: true, endTime: "2020-01-10T23:30:00Z", postCost: 4.95 };
const charged = { price, deliveryCostsCharged: true };

it.each<[Brand, Fields, string, boolean]>([
  ["isVok", { price }, "with tax | plus delivery", false],
  ["isPllr", { price, eyecatcher: ["sale"] }, "No more off. with tax", false],
  ["isVok", charged, "until 11.01.2020 costs", true],
  ["isVok", { ...charged, onlineOnly: true }, "tax costs", false],
  ["isVok", { ...charged, schnaeppchen: true }, "bargain until 11.01.2020 costs", false],
])("says under the price for %s and %j", (brand, fields, line, isLink) => {
  const { page } = draw(<ProductDetailsPrice product={sampleProduct("1", fields)} />, brand);
  expect(page.querySelector(".product__validuntil")?.textContent).toBe(line);
  expect(page.querySelector("[data-tracking-scope=DeliveryCostOverlay]") !== null).toBe(isLink);
});

it.each<[Brand, string, string | undefined]>([
  ["isVok", "at", "Parcel 4,95"],
  ["isSndr", "at", "Parcel 4,95 each"],
  ["isSndr", "CZ", "Parcel 4,95"],
  ["isPllr", "at", undefined],
])("lists the costs of a parcel for %s in %s", async (brand, countryCode, row) => {
  onTestFinished(() => document.getElementById("modal-container")?.remove());
  const block = <ProductDetailsPrice product={sampleProduct("1", charged)} />;
  const { page } = draw(
    <>
      {block}
      <Modals />
    </>,
    brand,
    { countryCode },
  );
  update(() => page.querySelector("a")?.click());
  await dialogShows("shippingCostLabel");
  expect(openDialog()?.querySelector(".productdeliverycosts > div > p")?.textContent.trim()).toBe(row);
});

it.each<[Fields, string]>([
  [{ deliveryTimeShown: true }, "Online | Time: 2 days | plus delivery"],
  [{ deliveryCostsCharged: true }, "Online"],
  [{ deliveryTimeShown: true, deliveryCostsCharged: true, schnaeppchen: true }, " | Time: 2 days"],
])("tells the availability of %j", (fields, line) => {
  const product = sampleProduct("1", {
    availabilityStatus: "ONLINEAVAILABLE",
    deliveryTime: "2 days",
    ...fields,
  });
  expect(draw(<ProductDetailsAvailability product={product} />).page.textContent).toBe(line);
});

it.each<[Brand, Fields, string | undefined]>([
  ["isVok", {}, undefined],
  ["isPllr", {}, "Cheaper"],
  ["isPllr", { onlineOnly: true }, undefined],
  ["isSndr", {}, "Campaign"],
  ["isSndr", { eyecatcher: [] }, undefined],
])("heads a product for %s and %j", (brand, fields, promotion) => {
  const product = sampleProduct("1", {
    articleNumber: "offer_12_34_5",
    eyecatcher: ["campaign"],
    promotionMessages: [{ message: "<b>Cheaper</b>" }],
    ...fields,
  });
  const { page } = draw(<ProductDetailsTop product={product} />, brand);
  expect(page.querySelector(".product__promotionmessage")?.textContent).toBe(promotion);
  expect(page.querySelector(".product__artnr")?.textContent).toMatch(/ 12-34_5$/);
});

const described = sampleProduct("1", {
  description: "Soft",
  attributes: [
    {
      code: "size",
      name: "Size",
      items: [
        { code: "w", name: "Width", value: "2 m" },
        { code: "x", name: "Round" },
      ],
    },
  ],
  ratingData: { ratingEnabled: true },
  showAvailabilityCheck: true,
});

it.each<[Brand, Fields, string]>([
  ["isVok", {}, "description details ratings availability delivery service"],
  ["isPllr", { description: "", showAvailabilityCheck: false }, "details ratings service"],
  ["isVok", { delivery: true }, "description availability delivery service"],
  [
    "isSndr",
    { delivery: true, stockDeliverable: true, tv5Article: true },
    "description availability service",
  ],
])("chooses the sections for %s and %j", (brand, fields, names) => {
  const entries = setEntries(configOf(brand), { ...described, ...fields });
  expect(entries.map(({ name }) => name).join(" ")).toBe(names);
  expect(entries.at(-1)?.href).toBe("/p/1/service");
});

it("opens one section at a time, and remembers which were shown in full", () => {
  const { page } = draw(<LinkListAccordion entries={setEntries(configOf("isVok"), described)} />);
  const press = (selector: string) => update(() => page.querySelector<HTMLElement>(selector)?.click());
  const heights = () =>
    [...page.querySelectorAll<HTMLElement>(".accordion__content")].map(({ style }) =>
      Number.parseInt(style.maxHeight, 10),
    );
  const FULL = Number.NaN;

  expect(heights()).toEqual([150, 0]);
  press("[data-tracking-code=accordionProductdescriptionExpander]");
  expect(heights()).toEqual([FULL, 0]);
  press("[data-tracking-scope=accordionProductdetails]");
  expect(heights()).toEqual([0, 150]);
  expect([...page.querySelectorAll(".attribute__info")].map((item) => item.textContent)).toEqual([
    "Width: 2 m",
    "Round",
  ]);
  press("[data-tracking-scope=accordionProductdescription]");
  expect(heights()).toEqual([FULL, 0]);
});

it("opens the links of a description and of its headline inside the shop", () => {
  const text = "<a href='/cms/page/care'>Care</a>";
  const product = { ...described, description: text, teaserText: text };
  const { page } = draw(<LinkListAccordion entries={setEntries(configOf("isVok"), product)} />);
  const clicks = Array.from(page.querySelectorAll(".accordion__content a"), (link) =>
    link.getAttribute("onclick"),
  );
  expect(clicks).toEqual(Array(2).fill("vokCore.Utils.UrlHelper.handleClick(event, '/c/care')"));
});
