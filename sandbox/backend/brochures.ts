/*
 * Lists the brochures by category and writes the PDF of a single one when it is asked for. Both
 * routes read the same categories, and each record's download address leads to the PDF route with
 * the brochure's code, so the two paths have to change together. The PDF's blocks are put together
 * anew at each request from the product data, in the language texts and prices of the call's
 * country.
 */
import type { BrochureList, BrochureRecord } from "@core/brochures/types";
import { brochureCategories, type SampleBrochure } from "@sandbox/data/brochures";
import { writtenPrice } from "@sandbox/data/prices";
import { productsIn } from "@sandbox/data/products";
import { type PdfBlock, writePdf } from "@sandbox/media/pdf";
import { textFor } from "@sandbox/texts/text";
import { uniqBy } from "es-toolkit";
import type { Call, Family } from "./endpoints";
import { notFound } from "./failures";
import { fileAnswer } from "./rawAnswers";

/** The brochures, and their files with the range's products and prices. */
export const brochures: Family = ({ v1, plain }) => {
  v1.get<BrochureList>("/brochures/all", (call) => ({
    categories: brochureCategories.map(({ code, name, brochures }) => ({
      code,
      restType: "BrochureCategory",
      name: textFor(call.country, name),
      brochures: brochures.map((brochure) => brochureRecord(call, brochure)),
    })),
  }));

  plain.get("/medias/brochures/:code/brochure.pdf", ({ country, params }) => {
    const brochure = brochureCategories
      .flatMap(({ brochures }) => brochures)
      .find(({ code }) => code === params.code);
    if (!brochure) throw notFound(`brochure ${params.code}`);
    // One offer for each model: uniqBy keeps the first product, so further variants with the same
    // model add no block.
    const offers = uniqBy(productsIn(brochure.category), ({ model }) => model).flatMap(
      ({ code, name, teaser, price }): PdfBlock[] => [
        { heading: textFor(country, name) },
        { text: textFor(country, teaser) },
        { rows: [[code, writtenPrice(country, price)]] },
      ],
    );
    const blocks = [{ text: textFor(country, brochure.text) }, ...offers];
    return fileAnswer("application/pdf", writePdf(textFor(country, brochure.title), blocks));
  });
};

function brochureRecord({ country, origin }: Call, brochure: SampleBrochure): BrochureRecord {
  const { code, title, text, cover, months } = brochure;
  const today = new Date();
  // Date.UTC rolls months past December into the next year, and day 0 is the last day of the month
  // before. In December, months = 2 gives month 13, day 0, which is 31 January; months = 1 ends
  // with the current month.
  const noonOf = (monthsAhead: number, day: number) =>
    Date.UTC(today.getFullYear(), today.getMonth() + monthsAhead, day, 12);
  return {
    code,
    restType: "Brochure",
    title: textFor(country, title),
    text: textFor(country, text),
    thumbnail: { hashCode: `${cover}-600x850`, maxWidth: 600, maxHeight: 850 },
    validFrom: noonOf(0, 1),
    validTo: noonOf(months, 0),
    downloadUrl: `${origin}/medias/brochures/${code}/brochure.pdf`,
  };
}
