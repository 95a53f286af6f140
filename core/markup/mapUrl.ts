import { getRelativePath } from "@core/urls/address";

/** The app path of a desktop shop address; the areas of an image map keep the query of a content page. */
export function mapUrl(url: string, isArea = false): string {
  // A part of this page.
  if (url.startsWith("#")) return url;
  const rule = (isArea ? areaRules : linkRules).find(([pattern]) => pattern.test(url));
  return getRelativePath(rule ? url.replace(...rule) : url);
}

// The localised path words of the desktop shop in the countries served.
export const productsMappingGroup = "(produkte|produkter|products|produkty|termekek|izdelki|proizvodi)";
export const searchMappingGroup = "(suche|search|sok|trazi|pretraga|iskanje|hledat|hladanie|hledani)";
/** A word that another one begins with stands behind it, or its rest would end up in the path. */
export const categoriesMappingGroup = "(kategorien|categories|kategoriak|kategorije|kategorier|kategorie)";

type Rule = [pattern: RegExp, appPath: string];

const productSearch = `/${productsMappingGroup}/${searchMappingGroup}`;

/** The first rule that fits anywhere in an address replaces the part that it fits. */
const rules = (contentPage: RegExp): Rule[] => [
  [/\/cms\/frontpage/, "/"],
  [/\/cms\/page\/rueck(\?(.*))*/, "c/rueck_m&$2"],
  [/\/cms\/page\/adventkalender2014([^?]*)(\?(.*))*/, "c/m-adventkalender&$3"],
  [/\/cms\/page\/adventskalender2014([^?]*)(\?(.*))*/, "c/m-adventskalender&$3"],
  [/\/cms\/page\/DORN-Stadtfest-Neustadt/, "c/DORN-Stadtfest-Neustadt-mobile"],
  [/\/cms\/page\/([^?]*)(\?(.*))*/, "c/$1"],
  [/\/cms\/about\/([^?]*)(\?(.*))*/, "c/$1"],
  [/\/cms\/([^?]*)(\?(.*))*/, "c/$1"],
  [/\/cmspage\/code\/([^?]*)(\?(.*))*/, "c/$1"],
  [new RegExp(`${productSearch}/${categoriesMappingGroup}([^?]*)(\\?(.*))*`), "$4?$6"],
  [new RegExp(`${productSearch}/([^?]*)(\\?(.*))*`), "p/search/$3?$5"],
  [new RegExp(`${productSearch}/?(\\?(.*))*`), "p?$4"],
  [/((?:(?:^|.*[/&?!.]))produkt-([^&?/]*).*)/, "p/$2"],
  [/\/c\/rueck(\?(.*))*/, "c/rueck_m&$2"],
  [/\/c\/adventkalender2014([^?]*)(\?(.*))*/, "c/m-adventkalender&$3"],
  [/\/c\/adventskalender2014([^?]*)(\?(.*))*/, "c/m-adventskalender&$3"],
  [/\/c\/DORN-Stadtfest-Neustadt/, "c/DORN-Stadtfest-Neustadt-mobile"],
  [contentPage, "c/$1"],
  [/([?&])fh_search=([^&#]*)/, "$1s=$2"],
];

const linkRules = rules(/\/c\/([^?]*)(\?(.*))*/);
const areaRules = rules(/\/c\/([^?]*)/);
