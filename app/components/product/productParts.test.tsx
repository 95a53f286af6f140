/*
 * Tests the smaller product components one by one in a rendered shop, from price, label and name
 * to cart title, cart button and energy badge. Most groups are tables whose rows pair properties
 * with the expected text or class, so a new case is usually a new row. brand and messages supply
 * the shop flags and translations that several groups share.
 */
import { showInShop } from "@app/testing/showInShop";
import type { Config } from "@core/configuration/configuration";
import type { ListingProduct, PriceInfo, ProductRecord } from "@core/product/types";
import { fill } from "@core/testing/fill";
import { sampleEntry, sampleProduct } from "@core/testing/sampleBasket";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { describe, expect, it, vi } from "vitest";
import { AddToCartButton } from "./AddToCartButton";
import { AmountSelectField } from "./AmountSelectField";
import { ProductConfiguredFragment } from "./ProductConfiguredFragment";
import { ProductDetailsHeader } from "./ProductDetailsHeader";
import { ProductEnergyEfficiencyLabel } from "./ProductEnergyEfficiencyLabel";
import { ProductEyeCatchers } from "./ProductEyeCatchers";
import { ProductHeaderFragment } from "./ProductHeaderFragment";
import { ProductImage } from "./ProductImage";
import { ProductPrice } from "./ProductPrice";
import { TitleWithQuantity } from "./TitleWithQuantity";

function brand(name: "isVok" | "isPllr" | "isSndr", config = testConfig()): Config {
  // isVok is cleared before the named flag is set. In the reverse order brand("isVok") would end
  // up false.
  return { ...config, isVok: false, [name]: true };
}

/**
 * The live shopping and offer labels have no translation here, which is why their rows below
 * expect nothing behind the colon.
 */
const messages = {
  "mobile.cart.quantity": "Quantity",
  "mobile.pieces": "pcs",
  "mobile.title": "Cart",
  "mobile.notification.product.detail.productcode": " No. ",
  "mobile.product.detail.labelBestPriceText": "Best price",
  "mobile.product.detail.labelNewText": "New",
  "mobile.product.detail.labelSaleText": "Sale",
  "mobile.product.configurable.datasheet.download": "Data sheet",
};

describe("the price", () => {
  const price: PriceInfo = { current: 100, old: 150, showPrice: true, showOldPrice: true, asterisks: "**" };
  // The expected strings join the parts with bars. An empty container of the old price counts as
  // an empty part, so a lone price begins with a bar, while a component that renders nothing gives
  // an empty string.
  it.each<[string, PriceInfo, number | undefined, string]>([
    ["with the old one and its notes", price, undefined, "was 150,-|**|100,-"],
    ["alone when the old one is the same", { ...price, old: 100 }, 0, "|100,-"],
    ["alone when the old one is not shown", { ...price, showOldPrice: false }, 0, "|100,-"],
    ["with that of one unit", { ...price, old: undefined }, 12.5, "|100,-|12,50/m²"],
    ["not at all when it is 0", { ...price, current: 0 }, 5, ""],
    ["not at all when it is hidden", { ...price, showPrice: false }, 5, ""],
  ])("is shown %s", (_, price, pricePerSellingUnit, expected) => {
    const product = { price, pricePerSellingUnit, sellingUnit: "m²" };
    const { page } = showInShop(<ProductPrice product={product} text="was " className="only" />);
    // Takes the old price's container only while it is empty, and otherwise the spans that have a
    // class.
    const parts = page.querySelectorAll(
      ".product__price__old-container:empty, .product__price span[class]:not([class=''])",
    );
    expect(Array.from(parts, (part) => part.textContent).join("|")).toBe(expected);
    // The caller's class reaches the current price only when no old price stands beside it, which
    // the leading bar tells.
    expect(page.querySelector(".only")?.textContent).toBe(expected.startsWith("|") ? "100,-" : undefined);
  });
});

describe("the label", () => {
  // A product with every code leaves the decision to precedence, settings and the conditions of
  // each label.
  const allCodes = ["liveshopping", "special_offer", "sale", "bestprice", "new"];
  const allOn = { liveshopping: true, offer: true, sale: true, new: true, saved: true, bestprice: true };
  const price = { current: 78, showPrice: true, savedPercent: 22 };
  // Without onlineOnly the live shopping label is passed over and the offer follows. In the same
  // way a sister shop without a saved percentage goes on from the saving to the best price.
  it.each<[string, Parameters<typeof brand>[0], Partial<ListingProduct>, object, string]>([
    ["the first that holds", "isVok", { eyecatcher: allCodes, onlineOnly: true }, allOn, "liveshopping:"],
    ["live shopping online only", "isVok", { eyecatcher: allCodes }, allOn, "offer:"],
    ["what is switched on", "isVok", { eyecatcher: allCodes }, { sale: true }, "sale:Sale"],
    ["nothing without a code", "isVok", {}, allOn, ""],
    ["the saving", "isPllr", { eyecatcher: allCodes, price }, allOn, "saved:-22%"],
    ["no saving of 0", "isPllr", { eyecatcher: allCodes }, allOn, "bestprice:Best price"],
    ["a drawn best price", "isSndr", { eyecatcher: allCodes }, allOn, "bestprice:"],
    ["a drawn new", "isSndr", { eyecatcher: allCodes }, { new: true }, "new:"],
    ["new in words", "isPllr", { eyecatcher: allCodes, price }, { new: true }, "new:New"],
  ])("tells %s", (_, name, product, eyeCatchers, expected) => {
    const config = brand(name, testConfig({ eyeCatchers }));
    const { page } = showInShop(<ProductEyeCatchers product={product} />, { config, messages });
    // Lists all the children, so a second label would show up in the joined string.
    const labels = Array.from(page.children, (label) => `${label.className}:${label.textContent}`);
    // An empty expectation stays empty, because && returns it before the prefix is joined to it.
    expect(labels.join()).toBe(expected && `product__${expected}`);
  });

  it("names the best price in Czech and Slovak shops", () => {
    // The same brand without this country code draws the best price without words, as the table
    // above expects.
    const config = brand("isSndr", testConfig({ eyeCatchers: allOn, countryCode: "sk" }));
    const product = { eyecatcher: ["bestprice"] };
    const { page } = showInShop(<ProductEyeCatchers product={product} />, { config, messages });
    expect(page.textContent).toBe("Best price");
  });
});

describe("name and number", () => {
  const configuredProductData = { name: "My sofa", productNumber: "1.7" };
  // The label in messages ends in a space of its own, so no other is added. The last row shows
  // that the label disappears together with the number.
  it.each<[Partial<ListingProduct>, string]>([
    [{ name: "Sofa", articleNumber: "0020", code: "1" }, "Sofa No. 0020"],
    [{ name: "Sofa", code: "1" }, "Sofa No. 1"],
    [{ name: "Sofa", code: "1", configuredProduct: true, configuredProductData }, "My sofa No. 1.7"],
    [{}, ""],
  ])("of %j are %j", (product, expected) => {
    expect(showInShop(<ProductHeaderFragment product={product} />, { messages }).page.textContent).toBe(
      expected,
    );
  });
});

describe("a configured product", () => {
  const configuredProductData = {
    summary: "<ul><li>Oak</li></ul>",
    datasheets: [{ dataSheetUrl: "/media/1.pdf", dataSheetName: "Oak.pdf", dataSheetCode: "ds" }],
  };
  // The data sheet has a relative address, and the link is expected to put this base in front of
  // it.
  const config = testConfig({ desktopBaseUrl: "https://www.shop.test" });

  it("shows what was chosen, folded at first, and its data sheet", () => {
    const product = { configuredProduct: true, configuredProductData };
    const { page } = showInShop(<ProductConfiguredFragment product={product} />, { config, messages });
    const summary = page.querySelector<HTMLElement>(".product__configuration__summary");
    // Fixes the height of the content at 80, from which the unfolded height of 80px follows.
    // Folded, the summary is expected at 32px.
    vi.spyOn(summary as Element, "scrollHeight", "get").mockReturnValue(80);
    // Looks the button up anew for each press, so it does not hold on to an element from an
    // earlier render.
    const press = () => update(() => page.querySelector("button")?.click());
    expect([summary?.textContent, summary?.style.maxHeight]).toEqual(["Oak", "32px"]);
    press();
    expect(summary?.style.maxHeight).toBe("80px");
    press();
    expect(summary?.style.maxHeight).toBe("32px");
    const link = page.querySelector("a.datasheet__link--configuration[data-tracking-code=ds]");
    expect([link?.textContent, link?.getAttribute("href")]).toEqual([
      "Data sheet",
      "https://www.shop.test/media/1.pdf",
    ]);
  });

  // One half at a time: data without the flag ends in the component's own null, while the flag
  // without data still renders both children, which must then come out empty.
  it.each<Partial<ListingProduct>>([{ configuredProductData }, { configuredProduct: true }])(
    "%j shows nothing",
    (product) => {
      const { page } = showInShop(<ProductConfiguredFragment product={product} />, { config });
      expect(page.innerHTML).toBe("");
    },
  );
});

describe("the header of a product's screens", () => {
  const sofa: ProductRecord = { code: "1", articleNumber: "0020", name: "Sofa", basketShown: true };
  // Each call makes its own spy, so calls are not counted across cases.
  const showHeader = (product: ProductRecord, config: Config) => {
    const addToCart = vi.fn();
    const header = <ProductDetailsHeader title="title" product={product} addToCart={addToCart} />;
    return { addToCart, ...showInShop(header, { config, messages }) };
  };

  it("puts the product into the cart", () => {
    const { page, addToCart } = showHeader(sofa, testConfig({}, ["checkout"]));
    // btn--notext belongs to the button with an icon only, which the header asks for under isVok.
    update(() => page.querySelector<HTMLElement>("button.btn--notext")?.click());
    expect(addToCart).toHaveBeenCalledExactlyOnceWith({ product: sofa }, "addtocart");
  });

  // The first three rows each spoil one field of a product that the case above can sell, and the
  // last takes away the checkout feature instead.
  it.each<[ProductRecord, string[]]>([
    [{ ...sofa, basketShown: false }, ["checkout"]],
    [{ ...sofa, replaceBasketWithPromotionMessage: true }, ["checkout"]],
    [{ ...sofa, productUnitDiffersToPriceUnit: true }, ["checkout"]],
    [sofa, []],
  ])("does not sell %j with %j", (product, features) => {
    // The box itself stays in the page and only its content goes.
    expect(showHeader(product, testConfig({}, features)).page.querySelector(".addToCart")?.innerHTML).toBe(
      "",
    );
  });

  it("has its title below the product at Dornvale and above it elsewhere", () => {
    // Reads the direct children in page order. At Dornvale the cart box sits inside the product
    // and is therefore not listed, while elsewhere it is a child of its own.
    const order = (config: Config) =>
      Array.from(
        showHeader(sofa, config).page.querySelector(".productdetails__header")?.children ?? [],
        (part) => [part.tagName, part.className].join(" "),
      );
    expect(order(testConfig())).toEqual(["DIV product", "H3 title headline-3"]);
    expect(order(brand("isPllr"))).toEqual([
      "H2 headline-2 borderbottom",
      "DIV product",
      "DIV contentbox addToCart",
    ]);
  });
});

describe("the quantity of a cart entry", () => {
  // Puts disabled options in brackets, so that one string tells both what is listed and what can
  // be chosen.
  const optionsOf = (page: HTMLElement) =>
    Array.from(page.querySelectorAll("option"), ({ text, disabled }) =>
      disabled ? `(${text})` : text,
    ).join();

  it("is chosen from what can be ordered", () => {
    // The value is read while the event runs, and toHaveReturnedWith later checks what was read.
    const onChange = vi.fn(({ target }) => target.value);
    const field = (
      <AmountSelectField entry={{ quantity: 2 }} maxAmount={3} text="pieces" onChange={onChange} />
    );
    const { page } = showInShop(field, { messages });
    const select = page.querySelector("select");
    expect([select?.value, optionsOf(page)]).toEqual(["2", "1 pcs,2 pcs,3 pcs"]);
    fill(select, "3");
    expect(onChange).toHaveReturnedWith("3");
  });

  it("stays visible when fewer can be ordered by now", () => {
    const { page } = showInShop(<AmountSelectField entry={{ quantity: 7 }} maxAmount={5} />);
    const select = page.querySelector("select:disabled");
    expect(select instanceof HTMLSelectElement && select.value).toBe("7");
    // The 7 that is held lies above the maximum of 5, so it is added as a disabled option. Without
    // it the select could not show the quantity.
    expect(optionsOf(page)).toBe("1,2,3,4,5,(7)");
  });

  it("has an end for a product without a limit, and offers what is held beyond that", () => {
    const field = <AmountSelectField entry={{ quantity: 5000 }} maxAmount={2 ** 31 - 1} onChange={vi.fn()} />;
    const { page } = showInShop(field);
    expect(page.querySelector("select")?.value).toBe("5000");
    // The row of choices ends at 200, although the maximum is far higher. The 5000 that is held
    // follows as one more option, not in brackets because it is within the maximum.
    expect(optionsOf(page)).toMatch(/^1,2,3,.*,199,200,5000$/);
  });

  // The entry, the maximum and an amount above 0 are each needed: every row lacks one of them.
  it.each([{ maxAmount: 3 }, { entry: { quantity: 1 } }, { entry: {}, maxAmount: 0 }])(
    "is not shown for %j",
    (properties) => {
      expect(showInShop(<AmountSelectField {...properties} />).page.innerHTML).toBe("");
    },
  );
});

describe("the title over a cart", () => {
  // The first entry is priced by area and counts with its 4 packages instead of its 9.5, the
  // second with its 2 pieces, which makes 6.
  const entries = [
    sampleEntry(sampleProduct("1", { productUnitDiffersToPriceUnit: true }), {
      quantity: 9.5,
      packageBasedQuantity: 4,
    }),
    sampleEntry(sampleProduct("2"), { quantity: 2 }),
  ];
  // The last row has no cart at all, and the space behind the title remains when the count is
  // hidden.
  it.each([
    [{ cart: { entries } }, "Cart (6)"],
    [{ cart: {} }, "Cart (0)"],
    [{ hideZero: true }, "Cart "],
  ])("counts %j as %j", (properties, expected) => {
    const { page } = showInShop(<TitleWithQuantity code="title" {...properties} />, { messages });
    expect(page.querySelector("h1")?.textContent).toBe(expected);
  });
});

// With an icon only, the caller's class and the full width are both dropped. A target turns the
// button into a link without classes, and basketShown set to false draws nothing.
it.each([
  [{}, "BUTTON btn btn--cart btn--high btn--full btn--action"],
  [
    { className: "wide", disabled: true },
    "BUTTON wide btn btn--cart btn--high btn--full btn--action btn--disabled",
  ],
  [{ className: "wide", iconOnly: true }, "BUTTON btn btn--notext btn--cart btn--high btn--action"],
  [{ target: "/c/video" }, "A "],
  [{ basketShown: false }, ""],
])("draws the cart button %j", (properties, expected) => {
  const element = showInShop(<AddToCartButton {...properties} />).page.firstElementChild;
  expect(element ? `${element.tagName} ${element.className}` : "").toBe(expected);
});

// A file name or a hash code is enough for a picture, a bare url is not.
it.each([
  [{ filename: "sofa" }, 1],
  [{ hashcode: "sofa" }, 1],
  [{ url: "/sofa.jpg" }, 0],
  [undefined, 0],
])("shows the picture %j of an entry", (picture, count) => {
  const config = testConfig({ baseImageUrl: "/i/" });
  const { page } = showInShop(<ProductImage picture={picture} />, { config });
  // The selector also pins the default size of 56 by 45, since no size is passed.
  expect(page.querySelectorAll(".product__image img[width='56'][height='45']")).toHaveLength(count);
});

it.each([
  [{ hashCode: "H" }, ["H"]],
  [undefined, []],
])("lets the energy badge be pressed only where its label has a picture: %j", (eeLabel, opened) => {
  // Collects what the handler reads from data-img. Without a label picture the badge gets no
  // handler, so the click leaves the list empty.
  const hashes: unknown[] = [];
  const { page } = showInShop(
    <ProductEnergyEfficiencyLabel
      product={{ eeClass: "A", eeClassColor: "green", eeLabel }}
      onLabelTap={({ currentTarget }) => hashes.push(currentTarget.dataset.img)}
    />,
  );
  page.querySelector<HTMLElement>(".product__eelabel")?.click();
  expect(hashes).toEqual(opened);
});
