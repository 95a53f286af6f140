/*
 * Turns the filter segments of a request into choices, narrows products by them and describes each
 * filter with the values and counts still on offer. There are two kinds, lists of values and
 * ranges of numbers, and both implement the same two operations: admitting a product and offering
 * a facet. The filters are built anew for each country, since titles, prices and stores depend on
 * it. Choices within a list widen the result, while different filters narrow it together.
 */
import type { FacetValue, RawFacet } from "@core/listing/facets";
import type { CountryCode } from "@sandbox/data/countries";
import { products as allProducts, type Product, pricesOf } from "@sandbox/data/products";
import { colours, materials } from "@sandbox/data/range/properties";
import { findStore } from "@sandbox/data/stores";
import { type Text, textFor } from "@sandbox/texts/text";
import { countries } from "@www/tables/countries";
import { groupBy } from "es-toolkit";
import { notFound } from "../failures";

/** What a request has chosen, by the filter's id: value ids, or the four numbers of a range. */
export type Choices = Map<string, string[]>;

interface Filter {
  id: string;
  admits(product: Product, chosen: string[]): boolean;
  /** How it is offered for these products; not at all where there is nothing to choose. */
  offer(products: Product[], chosen?: string[]): RawFacet | undefined;
}

/** Reads segments such as "red-blue-v_color". */
export function choicesIn(country: CountryCode, segments: string[]): Choices {
  return new Map(
    segments.map((segment) => {
      // The last part is the filter and the rest its values: "red-blue-v_color" gives the id
      // "v_color" with "red" and "blue". Everything is in lower case from here on, so value ids
      // must be too or they would never match; that is why brands and store codes are lowered
      // below.
      const values = segment.toLowerCase().split("-");
      const id = values.pop() ?? "";
      // An unknown filter fails the request instead of being ignored. If a filter appears twice,
      // the later segment replaces the earlier one.
      if (!filtersOf(country).some((filter) => filter.id === id)) throw notFound(`filter ${id}`);
      return [id, values];
    }),
  );
}

/** The products that all choices admit, and the filters. Each counts what the other filters leave. */
export function applyFilters(country: CountryCode, products: Product[], choices: Choices) {
  const filters = filtersOf(country);
  // Without an argument all choices apply. With a filter, its own choice is passed over: after
  // choosing red, blue still shows how many products it would bring.
  const left = (ignored?: Filter) =>
    products.filter((product) =>
      filters.every((filter) => {
        const chosen = choices.get(filter.id);
        return filter === ignored || !chosen || filter.admits(product, chosen);
      }),
    );
  return {
    products: left(),
    facets: filters.flatMap((filter) => filter.offer(left(filter), choices.get(filter.id)) ?? []),
  };
}

function filtersOf(country: CountryCode): Filter[] {
  const text = (text: Text) => textFor(country, text);
  const { currency = "" } = countries[country].priceFormat;
  // The facets come out in this order, leaving out those with nothing to offer.
  return [
    range(
      "v_max_price",
      text({ de: "Preis", en: "Price" }),
      currency,
      (product) => pricesOf(country, product).price,
    ),
    list("v_color", text({ de: "Farbe", en: "Colour" }), ({ colour }) => [
      { id: colour, title: text(colours[colour].name), webColor: colours[colour].webColor },
    ]),
    list("v_material", "Material", ({ material }) => [{ id: material, title: text(materials[material]) }]),
    list("v_brand", text({ de: "Marke", en: "Brand" }), ({ brand }) => [
      { id: brand.toLowerCase(), title: brand },
    ]),
    list("v_ratingaveragestars", text({ de: "Bewertung", en: "Rating" }), (product) =>
      [3, 4, 5]
        .filter((stars) => starsOf(product) >= stars)
        .map((stars) => ({
          id: String(stars),
          title: text(stars < 5 ? { de: `ab ${stars} Sternen`, en: `${stars}+ stars` } : fiveStars),
        })),
    ),
    list("pos_name", text({ de: "Filiale", en: "Store" }), ({ bargain }) => {
      const store = bargain && findStore(country, bargain.store);
      return store ? [{ id: store.code.toLowerCase(), title: store.name }] : [];
    }),
    range("v_max_width", text({ de: "Breite", en: "Width" }), "cm", ({ size }) => size.width),
    range("v_max_depth", text({ de: "Tiefe", en: "Depth" }), "cm", ({ size }) => size.depth),
    range("v_max_height", text({ de: "Höhe", en: "Height" }), "cm", ({ size }) => size.height),
  ];
}

const fiveStars = { de: "5 Sterne", en: "5 stars" };

/**
 * Rounded to whole stars: an average of 4.5 becomes 5 and is listed under 3, 4 and 5, while 3.3 is
 * listed under 3 only. Bargains and products with ratings switched off get 0 and so fall under
 * none.
 */
const starsOf = ({ rating, ratingsDisabled, bargain }: Product) =>
  ratingsDisabled || bargain ? 0 : Math.round(rating?.average ?? 0);

const shown = { visible: true, mobileVisible: true };

function list(id: string, facetTitle: string, valuesOf: (product: Product) => FacetValue[]): Filter {
  return {
    id,
    // One matching value is enough, so red and blue together admit products of either colour.
    admits: (product, chosen) => valuesOf(product).some((value) => chosen.includes(value.id)),
    offer(products, chosen) {
      const counted = groupBy(products.flatMap(valuesOf), (value) => value.id);
      // Each group becomes one value, described by its first member and counted by its size. In
      // the sorting, ids that are not numbers give NaN as their difference, which counts as false
      // and lets the titles decide.
      const facetValues = Object.values(counted)
        .flatMap((same) => same.slice(0, 1).map((value) => ({ ...value, count: same.length })))
        .concat(leftOver(chosen ?? [], counted))
        .map((value) => ({ ...value, selected: chosen?.includes(value.id) ?? false }))
        // Most stars first, all else by name.
        .sort((one, other) => Number(other.id) - Number(one.id) || one.title.localeCompare(other.title));
      if (facetValues.length === 0) return undefined;
      return { facetId: id, facetTitle, type: "standard", ...shown, selected: Boolean(chosen), facetValues };
    },
  };

  /** A choice that the other filters leave nothing of must still come back, or it could not be undone. */
  function leftOver(chosen: string[], counted: object) {
    // The title is looked up in the whole range, because the products at hand no longer have the
    // value. If no product has it, the id serves as the title.
    return chosen
      .filter((id) => !Object.hasOwn(counted, id))
      .map((id) => ({
        id,
        title: id,
        ...allProducts.flatMap(valuesOf).find((value) => value.id === id),
        count: 0,
      }));
  }
}

function range(id: string, title: string, unit: string, measure: (product: Product) => number): Filter {
  // Only the second and the fourth number count: "0-100-900-500-v_max_price" means from 100 to
  // 500. A missing or unreadable number becomes 0.
  const boundsOf = ([, from, , to]: string[]) => [Number(from) || 0, Number(to) || 0] as const;
  return {
    id,
    admits(product, chosen) {
      const [from, to] = boundsOf(chosen);
      // Both ends belong to the range.
      return measure(product) >= from && measure(product) <= to;
    },
    offer(products, chosen) {
      const bounds = chosen && boundsOf(chosen);
      // The chosen bounds are measured along with the products, so the slider reaches at least as
      // far as the choice. Products from 120.5 to 340.2 give 120 to 341; with 100 to 500 chosen
      // they give 100 to 500.
      const measures = [...products.map(measure), ...(bounds ?? [])];
      const minValue = Math.floor(Math.min(...measures));
      const maxValue = Math.ceil(Math.max(...measures));
      // Without a choice, a range needs two different ends. If all products are 80 wide there is
      // nothing to slide, and with no products the minimum is Infinity, which fails this test as
      // well. A range that was chosen is always offered, so it can be undone.
      if (!bounds && !(minValue < maxValue)) return undefined;
      const [selectedMinValue, selectedMaxValue] = bounds ?? [minValue, maxValue];
      const slider = { minValue, maxValue, selectedMinValue, selectedMaxValue, unit };
      // The slider sits inside a group of its own. The child carries the id that choices use; the
      // group only adds a prefix to it.
      return {
        facetId: `group_${id}`,
        type: "group",
        group: id === "v_max_price" ? "group_price" : "group_size",
        ...shown,
        children: [{ facetId: id, title, type: "slider", ...shown, selected: Boolean(bounds), ...slider }],
      };
    },
  };
}
