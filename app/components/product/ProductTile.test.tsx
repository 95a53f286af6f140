/*
 * Renders ProductTile with shop settings and translations and checks the resulting DOM: where the
 * link leads, which texts appear under which options, when ratings show and how often tiles are
 * drawn. Most cases go through showTile, which lays brand flags over a test configuration; textsOf
 * then turns a page into a map from class name to text.
 */
import { showInShop } from "@app/testing/showInShop";
import type { ListingProduct } from "@core/product/types";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { type ComponentProps, useState } from "react";
import { describe, expect, it, vi } from "vitest";
import { ProductTile } from "./ProductTile";

/**
 * The figures agree with each other: 4 packages of 2.22 make 8.88, 8.88 at 12.5 makes 111, and 16
 * less 12.5 is the saving of 3.5. The tags in the name tell apart the brand that prints them as
 * text from the one that renders them.
 */
const floor: ListingProduct = {
  code: "100",
  name: "Alva <b>oak</b>",
  price: { current: 12.5, old: 16, showPrice: true, showOldPrice: true },
  savedAmount: 3.5,
  productUnitDiffersToPriceUnit: true,
  sellingAmount: 2.22,
  packageBasedQuantity: 4,
  priceRowUnitBasedQuantity: 8.88,
  totalPrice: 111,
  subsidiary: "Graz",
  availability: "onlyinstore",
  eeClass: "A",
  eeClassColor: "#00a651",
  ratingData: { ratingStatisticData: { ratingAverageRounded: 4.3, ratingCount: 12 } },
  productSummaryPairs: "Width: 20 cm||Oak |",
  configurable: true,
};

/**
 * The keys carry the prefix "mobile.", while the components ask for their codes without it.
 */
const messages = {
  "mobile.cartentry.packagesize": "<i>{0}</i> each",
  "mobile.cartentry.sqrMeterPackages": "{0} in {1}",
  "mobile.product.price.saved": " saved",
  "mobile.product.detail.insteadText": "was",
  "mobile.product.availability.onlyInStore": "In stores",
  "mobile.product.label.configurable": "Configurable",
  "mobile.notification.product.detail.productcode": "No.",
};

const allOptions = {
  showArticleNumber: true,
  showProductSummary: true,
  showPriceCalculation: true,
  showAvailabilityInfo: true,
  showEnergyLabel: true,
  showRatings: true,
};

const brands = {
  dornvale: { isVok: true, isPllr: false },
  pellaro: { isVok: false, isPllr: true },
};

interface Shown {
  brand?: keyof typeof brands;
  features?: string[];
}

function showTile(
  properties: ComponentProps<typeof ProductTile>,
  { brand = "dornvale", features = [] }: Shown = {},
) {
  // The brand flags are spread last, so they win over what testConfig sets.
  const config = { ...testConfig({}, features), ...brands[brand] };
  return showInShop(<ProductTile {...properties} />, { config, messages });
}

/** The texts of a tile, each under the name of its class. */
function textsOf(page: HTMLElement) {
  // Matches a class attribute that begins with product__, so the rating, whose class follows
  // others, stays out of the map.
  const elements = Array.from(page.querySelectorAll("[class^=product__]"));
  // Two or more children mark a container, whose text would only repeat that of its parts. The
  // empty asterisks still count as a child and so keep the old price's container out.
  const named = elements.filter(({ textContent, children }) => textContent && children.length < 2);
  return Object.fromEntries(
    named.map((element) => [element.className.replace("product__", ""), element.textContent]),
  );
}

describe("where a tile leads", () => {
  // The product's own address wins over productUrl, slashes are put right around the prefix, and
  // no product at all leads to the root.
  it.each([
    [{ product: { code: "1", seoUrl: "/p/sofa-1" }, productUrl: "/h/" }, "/p/sofa-1"],
    [{ product: { code: "1" } }, "/p/1"],
    [{ product: { code: "1" }, productUrl: "h//" }, "/h/1"],
    [{}, "/"],
  ])("%j leads to %s", (properties, expected) => {
    const { page } = showTile(properties);
    expect(page.querySelector("a.product")?.getAttribute("href")).toBe(expected);
    expect(page.querySelector<HTMLElement>(".producttile")?.dataset.producturl).toBe(expected);
  });

  it("marks a sold product, which can still be looked at", () => {
    const { page } = showTile({ product: { code: "1", alreadySold: true } });
    // Only data-producturl turns into #, the link keeps its address. The selector also demands
    // that the marker stands directly before the link.
    expect(
      page.querySelector(".producttile[data-producturl='#'] > .alreadysold + a[href='/p/1']"),
    ).toBeTruthy();
  });

  it("tells of the click that opens the product", () => {
    const onClick = vi.fn();
    const { page, history } = showTile({ product: { code: "1" }, onClick });
    update(() => page.querySelector("a")?.click());
    expect(onClick).toHaveBeenCalledOnce();
    // The callback comes in addition to the navigation, not instead of it.
    expect(history.location.pathname).toBe("/p/1");
  });

  it("leads nowhere without a link", () => {
    const { page } = showTile({ product: { code: "1" }, disableLink: true, className: "modal__tile" });
    expect(page.querySelector("a")).toBeNull();
    // The class goes to the frame and to the element within it, which is a plain div here.
    expect(page.querySelectorAll(".modal__tile")).toHaveLength(2);
  });
});

describe("what a tile tells", () => {
  const features = ["listingSavedAmount", "configurator"];

  it("tells all that it is asked for", () => {
    const { page } = showTile({ product: floor, ...allOptions }, { features });
    // The whole map is compared, so an unexpected extra text fails as well.
    expect(textsOf(page)).toEqual({
      title: "Alva <b>oak</b>",
      artnr: "No.\u00a0100",
      sellingamount: "2,22 each",
      price__old: "16,-",
      price__new: "12,50",
      "price--saved": "3,50 saved",
      packages: "8,88 in 4 111,-",
      "packages--price": "111,-",
      store: "Graz",
      availability: "In stores",
      eelabel: "A",
      "label--configurable": "Configurable",
    });
  });

  it("strikes the old price through and names the attributes in the sister shops", () => {
    const { page } = showTile({ product: floor, showProductSummary: true }, { brand: "pellaro" });
    expect(page.querySelector(".product__price__old")?.innerHTML).toBe(
      'was <span class="strikethrough">16,-</span>',
    );
    expect(page.querySelector("h3.product__title > b")?.textContent).toBe("oak");
    expect(page.querySelector(".product__summary")?.textContent).toBe("Width: 20 cm | Oak");
  });

  // The rows break the two conditions for packages one at a time: first the product's flag, then
  // the caller's option.
  it.each<[string, ComponentProps<typeof ProductTile>]>([
    [
      "a product by the piece",
      { product: { ...floor, productUnitDiffersToPriceUnit: false }, ...allOptions },
    ],
    ["a product by area without the calculation", { product: floor }],
  ])("tells nothing of packages for %s", (_, properties) => {
    const { page } = showTile(properties);
    expect(page.querySelector(".product__packages, .product__sellingamount")).toBeNull();
  });

  it("leaves out what is switched off or worth nothing", () => {
    // One query covers both elements, so null means that neither is there.
    const savings = (product: ListingProduct, features: string[]) =>
      showTile({ product }, { features }).page.querySelector(
        ".product__price--saved, .product__label--configurable",
      );
    expect(savings(floor, [])).toBeNull();
    // The features are on here, so the values 0 and false alone must hide the parts.
    expect(savings({ ...floor, savedAmount: 0, configurable: false }, features)).toBeNull();
  });

  it("gets by with an almost empty record", () => {
    expect(
      showTile({ product: { code: "1" }, ...allOptions }).page.querySelector(".product__rating"),
    ).toBeTruthy();
  });

  it.each([
    [true, "(12)"],
    [false, ""],
  ])("shows the rating in the phone app (%s) only", async (isNative, expected) => {
    setEnvironment({ isNative });
    const { page } = showTile({ product: floor, showRatings: true, readonlyRatings: true });
    const rating = page.querySelector(".sc__shared-components.sc__mobile.product__rating");
    // The check is repeated until it holds, so the stars may appear after the first render.
    await vi.waitFor(() => expect(rating?.textContent).toBe(expected));
  });
});

it("draws the tiles of a list once, however long the list grows", () => {
  let drawn = 0;
  const product = (code: string): ListingProduct => ({
    code,
    // Counts the reads of the name as a measure of drawing. How many reads one drawing takes does
    // not matter, since only the ratio is compared.
    get name() {
      drawn += 1;
      return code;
    },
  });
  let show = (_count: number) => {};
  const products = Array.from({ length: 100 }, (_, position) => product(String(position)));
  const { page } = showInShop(<List products={products} expose={(setCount) => (show = setCount)} />);
  const first = drawn;
  update(() => show(100));
  expect(page.querySelectorAll(".producttile")).toHaveLength(100);
  // The first 50 tiles cost the amount in first, and the 50 added ones the same again. Had the old
  // tiles been drawn again, the total would be three times first.
  expect(drawn).toBe(first * 2);
});

interface ListProps {
  products: ListingProduct[];
  expose: (setCount: (count: number) => void) => void;
}

function List({ products, expose }: ListProps) {
  const [count, setCount] = useState(50);
  expose(setCount);
  // slice makes a new array but keeps the same product objects, which memo needs to recognise
  // unchanged tiles.
  return products.slice(0, count).map((product) => <ProductTile key={product.code} product={product} />);
}
