/*
 * Serves the category tree and the side menu, both built anew for each call from the sandbox's
 * data, in the language of the caller's country. The tree is converted recursively, from each
 * category down to those without children. The menu depends on the caller as well: links drop out
 * according to whether the app is asking and which features its shop has switched on.
 */
import type { CategoryNode } from "@core/category/types";
import type { MenuEntry } from "@core/cms/MenuEntry";
import { type Category, categories } from "@sandbox/data/categories";
import type { CountryCode } from "@sandbox/data/countries";
import { codesOfFeature } from "@sandbox/data/features";
import { type MenuLink, menu } from "@sandbox/data/menu";
import { textFor } from "@sandbox/texts/text";
import type { Call, Family } from "./endpoints";
import { notFound } from "./failures";

/** The category tree of the range and the side menu. */
export const navigation: Family = ({ v1 }) => {
  v1.get<{ categories: CategoryNode[] }>("/navigation", ({ country }) => ({
    categories: categories.map((category) => categoryNode(country, category)),
  }));

  v1.get<MenuEntry>("/navigation/cms", (call) => {
    const { country, origin, query } = call;
    // The id carries the country, so `de_mobile_corp_navigation_root` is found only by a caller
    // whose country is `de`.
    if (query.id !== `${country}_mobile_corp_navigation_root`) {
      throw notFound(`menu ${query.id}`);
    }
    // A heading stays even when all its links drop out, with an empty list of children.
    return {
      title: "root",
      children: menu.map(({ title, links }) => ({
        title: textFor(country, title),
        children: links
          .filter((link) => isOffered(link, call))
          .map(({ title, url, picture }) => ({
            title: textFor(country, title),
            url,
            icon: picture && `${origin}/media/i/dornvale/${picture}`,
          })),
      })),
    };
  });
};

function isOffered({ isAppOnly, feature }: MenuLink, { isApp, shop }: Call): boolean {
  if (isAppOnly && !isApp) return false;
  // A link tied to a feature needs every code of that feature switched on; one without a feature
  // passes.
  return !feature || codesOfFeature(feature).every((code) => shop.features[code]);
}

function categoryNode(
  country: CountryCode,
  { code, name, icon, picture, children = [] }: Category,
): CategoryNode {
  const title = textFor(country, name);
  const description = textFor(country, {
    de: `${title} in vielen Farben und Größen, geliefert und aufgebaut.`,
    en: `${title} in many colours and sizes, delivered and assembled.`,
  });
  return {
    code,
    name: title,
    icon,
    image: picture ? { hashCode: picture, altText: title, maxWidth: 800, maxHeight: 600 } : undefined,
    restSeoDTO: {
      url: `https://www.dornvale.example/${slug(title)}-${code}`,
      title,
      description,
      noIndex: false,
      noFollow: false,
    },
    children: children.map((child) => categoryNode(country, child)),
  };
}

/**
 * Umlauts have to be spelled out before other characters turn into hyphens, or they would be lost:
 * `Stühle & Bänke` becomes `stuehle-baenke`.
 */
const umlauts: Record<string, string> = { ä: "ae", ö: "oe", ü: "ue", ß: "ss" };

/** A name as addresses write it. */
export const slug = (name: string) =>
  name
    .toLowerCase()
    .replace(/[äöüß]/g, (letter) => umlauts[letter] ?? letter)
    .replace(/[^a-z0-9]+/g, "-");
