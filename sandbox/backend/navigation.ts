import { type Category, categories } from "@sandbox/data/categories";
import type { CountryCode } from "@sandbox/data/countries";
import { textFor } from "@sandbox/texts/text";
import type { Family } from "./endpoints";

/** The category tree of the range. */
export const navigation: Family = ({ v1 }) => {
  v1.get("/navigation", ({ country }) => ({
    categories: categories.map((category) => categoryNode(country, category)),
  }));
};

function categoryNode(country: CountryCode, { code, name, icon, picture, children = [] }: Category): object {
  const title = textFor(country, name);
  const description = textFor(country, {
    de: `${title} bei Dornvale: in vielen Farben und Größen, geliefert und aufgebaut.`,
    en: `${title} at Dornvale: in many colours and sizes, delivered and assembled.`,
  });
  return {
    code,
    name: title,
    icon,
    image: picture && { hashCode: picture, altText: title, maxWidth: 800, maxHeight: 600 },
    restSeoDTO: { url: `https://www.dornvale.example/${slug(title)}-${code}`, title, description },
    children: children.map((child) => categoryNode(country, child)),
  };
}

const umlauts: Record<string, string> = { ä: "ae", ö: "oe", ü: "ue", ß: "ss" };

/** A name as addresses write it. */
const slug = (name: string) =>
  name
    .toLowerCase()
    .replace(/[äöüß]/g, (letter) => umlauts[letter] ?? letter)
    .replace(/[^a-z0-9]+/g, "-");
