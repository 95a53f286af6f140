/*
 * Answers with the sample themes in a country's language: as a list, in detail, and as products
 * alone. The list reads the samples directly, while the other two routes go through themeOf, which
 * finds the theme and turns its products into tiles. An unknown code is thus refused in one place
 * for both.
 */
import type { FlatPriceItem } from "@core/product/received";
import type { Inspirations, ThemeAnswer, ThemeList } from "@core/themes/types";
import { productsOfTheme, themes as sampleThemes } from "@sandbox/data/themes";
import { textFor } from "@sandbox/texts/text";
import type { Call, Family } from "./endpoints";
import { notFound } from "./failures";
import { flatPriceItem } from "./productTiles";

const swipeLink = { de: "Lieblingsstücke durchblättern", en: "Swipe for your favourites" };

/** The themes, each also as a stack of products to swipe through. */
export const themes: Family = ({ v1 }) => {
  // The list has no picture of its own for a theme and borrows that of its first product, with
  // "-room" added.
  v1.get<ThemeList>("/theme/all", ({ country }) => ({
    themes: sampleThemes.map((theme) => ({
      code: theme.code,
      name: textFor(country, theme.name),
      image: { hashCode: `${productsOfTheme(theme)[0]?.picture}-room` },
    })),
  }));

  v1.get<ThemeAnswer>("/theme/detail/:code", (call) => {
    const { country } = call;
    const { code, name, teaser, room, products } = themeOf(call);
    // The same address serves the picture and the link in the text, so both lead to one stack.
    const targetUrl = `/inspiration/${code}`;
    return {
      code,
      name: textFor(country, name),
      image: { hashCode: `${room}-1000x560`, maxWidth: 1000, maxHeight: 560, targetUrl },
      sujetDescription: `<p>${textFor(country, teaser)}</p><p><a href="${targetUrl}">${textFor(country, swipeLink)}</a></p>`,
      products: { products },
    };
  });

  v1.get<Inspirations<FlatPriceItem>>("/theme/:code/products", (call) => ({
    products: themeOf(call).products,
  }));
};

function themeOf({ country, params }: Call) {
  const theme = sampleThemes.find(({ code }) => code === params.code);
  if (!theme) throw notFound(`theme ${params.code}`);
  // The tiles come after the spread, so they replace a field of the same name in the theme.
  return { ...theme, products: productsOfTheme(theme).map((product) => flatPriceItem(country, product)) };
}
