/*
 * Answers with the restaurants of a country's stores, a content page for each dish, and two kinds
 * of menu written as PDF on request. The list hands out the addresses that the two PDF routes
 * serve, so paths have to be changed in both places. Dishes are the same for all stores; only
 * their order over the week differs.
 */
import type { CmsCustomMedia } from "@core/cms/types";
import type { RestaurantsAnswer } from "@core/stores/Restaurants";
import { component, type Page, picture } from "@sandbox/data/cms/content";
import type { CountryCode } from "@sandbox/data/countries";
import { type Dish, dishes } from "@sandbox/data/dishes";
import { writtenPrice } from "@sandbox/data/prices";
import { storesOf } from "@sandbox/data/stores";
import { writePdf } from "@sandbox/media/pdf";
import { textFor } from "@sandbox/texts/text";
import { pageRecord } from "./cms";
import type { Family } from "./endpoints";
import { notFound } from "./failures";
import { fileAnswer } from "./rawAnswers";

const weekdays = [
  { de: "Montag", en: "Monday" },
  { de: "Dienstag", en: "Tuesday" },
  { de: "Mittwoch", en: "Wednesday" },
  { de: "Donnerstag", en: "Thursday" },
  { de: "Freitag", en: "Friday" },
];

/** The stores' restaurants, with their dishes and menus. */
export const restaurants: Family = ({ v1, plain }) => {
  v1.get<RestaurantsAnswer>("/restaurant/all", (reader) => ({
    menuUrl: "/medias/menus/menu.pdf",
    subsidiariesDTO: {
      subsidiaries: restaurantsOf(reader.country).map(({ code, name }) => ({
        code,
        name,
        subsidiaryMenuCardUrl: `/medias/menus/${code}/week.pdf`,
      })),
    },
    cmsPagesDTO: dishes.map((dish) => pageRecord(dish.code, pageOf(reader.country, dish), reader)),
  }));

  plain.get("/medias/menus/menu.pdf", ({ country }) => {
    const rows = dishes.map(({ name, price }): Row => [textFor(country, name), writtenPrice(country, price)]);
    return menu(textFor(country, { de: "Speisekarte", en: "Menu" }), rows);
  });

  plain.get("/medias/menus/:code/week.pdf", ({ country, params }) => {
    // The store's place in the list decides where its week begins, so neighbouring restaurants do
    // not serve the same dish on the same day. Adding or removing a restaurant shifts the weeks of
    // those after it.
    const place = restaurantsOf(country).findIndex(({ code }) => code === params.code);
    // An unknown code gives place -1, which reads undefined here and ends as not found. The same
    // happens for a store that has no restaurant.
    const store = restaurantsOf(country)[place];
    if (!store) throw notFound(`restaurant ${params.code}`);
    const rows = weekdays.map((day, index): Row => {
      // The remainder starts the dishes over when they run out. With three dishes, the store at
      // place 2 serves numbers 2, 0, 1, 2, 0 from Monday to Friday.
      const dish = dishes[(place + index) % dishes.length];
      return [textFor(country, day), dish ? textFor(country, dish.name) : ""];
    });
    return menu(
      textFor(country, { de: `Wochenkarte ${store.name}`, en: `This week in ${store.name}` }),
      rows,
    );
  });
};

type Row = [string, string];

const menu = (title: string, rows: Row[]) => fileAnswer("application/pdf", writePdf(title, [{ rows }]));

const restaurantsOf = (country: CountryCode) =>
  storesOf(country).filter(({ hasRestaurant }) => hasRestaurant);

/**
 * The content is already in the country's language, while the title and the picture get the name
 * with all its languages.
 */
function pageOf(country: CountryCode, { code, name, description, price }: Dish): Page {
  const content = `<h2>${textFor(country, name)}</h2><p>${textFor(country, description)}</p>
    <p><strong>${writtenPrice(country, price)}</strong></p>`;
  return {
    title: name,
    slots: {
      top: [
        component<CmsCustomMedia>("CmsCustomMediaComponent", { mediaDTO: picture(`dish-${code}`, name) }),
        component("CmsWysiwygComponent", { content }),
      ],
    },
  };
}
