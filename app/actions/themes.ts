/*
 * Each request here hands `read` an action type and a `send` that asks the themes API with the
 * config of the moment. Where an answer brings products, they pass through the same conversion
 * before `send` returns, so its result never holds the raw ones.
 */
import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { themes } from "@app/api/themes";
import { convertPriceAndEyecatcher } from "@app/utils/convertProducts";
import type { Inspirations, Theme, ThemeList } from "@core/themes/types";

export function getThemes(): AppRequest<ThemeList> {
  return read({
    type: actiontypes.REQUEST_THEMES,
    joins: true,
    async send({ config }) {
      const list = await themes(config).getThemes();
      // Throwing turns an answer without a list into a failed request. An empty list is a valid
      // answer and passes.
      if (!list.themes) throw new Error("The answer holds no list of themes.");
      return list;
    },
  });
}

export function getThemeDetails(themeCode: string): AppRequest<Theme> {
  return read({
    type: actiontypes.REQUEST_THEME_DETAILS,
    async send({ config }) {
      const theme = await themes(config).getThemeDetails(themeCode);
      if (!theme.code) throw new Error("The answer holds no theme.");
      // The answer nests its products as `products.products`. The result has them as one flat
      // array, which is empty when either level is missing.
      return { ...theme, products: convertPriceAndEyecatcher(theme.products?.products ?? []) };
    },
  });
}

export function getInspirations(themeCode: string): AppRequest<Inspirations> {
  return read({
    type: actiontypes.REQUEST_INSPIRATIONS,
    async send({ config }) {
      const inspirations = await themes(config).getInspirations(themeCode);
      return { ...inspirations, products: convertPriceAndEyecatcher(inspirations.products ?? []) };
    },
  });
}
