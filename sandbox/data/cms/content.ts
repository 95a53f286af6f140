import type { CmsComponent, CmsHeadline, CmsLinkComponent, CmsParagraph } from "@core/cms/types";
import type { Media } from "@core/urls/media";
import { type Brand, brands } from "@sandbox/data/brands";
import type { CountryCode } from "@sandbox/data/countries";
import { localPrice } from "@sandbox/data/prices";
import { type Text, textFor } from "@sandbox/texts/text";

/**
 * A record whose texts may still be in every language. In them "{brand}" stands for the name of the shop that is
 * read, "{domain}" for where its mail arrives, and "{sofa}" for the colour of its sofas.
 */
export type Written<Value> = Value extends string
  ? Value | Text | TwoWays
  : Value extends number
    ? Value | Price
    : Value extends (infer Entry)[]
      ? Written<Entry>[]
      : Value extends object
        ? { [Key in keyof Value]: Written<Value[Key]> }
        : Value;

/** A number that the reader gets in the own currency. */
interface Price {
  euros: number;
}

/** For what leads to a screen that only the phone app draws: the web shop's reader is shown another way. */
interface TwoWays {
  inApp: string | Text;
  inWeb: string | Text;
}

export interface Page {
  title: Text;
  description?: Text;
  templateCode?: string;
  /** Components by the name of their slot. */
  slots: Record<string, Written<CmsComponent>[]>;
}

let lastId = 0;

/** A component of the type that its name says, such as "CmsParagraphComponent". */
export function component<Fields = CmsComponent>(
  restType: string,
  fields: Written<Fields>,
): Written<CmsComponent> {
  lastId += 1;
  return { className: `REST${restType}DTO`, restType, uid: `cms${lastId}`, ...fields };
}

export const paragraph = (title: Text, content: Written<string>, more: Written<CmsParagraph> = {}) =>
  component<CmsParagraph>("CmsParagraphComponent", { title, content, ...more });

export const link = (linkName: Text, fields: Written<CmsLinkComponent>) =>
  component<CmsLinkComponent>("CmsLinkComponent", { linkName, ...fields });

/** Where a reader can write to customer service. */
export const contactAddress = { inApp: "/kontaktcenter", inWeb: "/c/kontakt" };

/** A drawing of what the file name speaks of, in the size that the name ends with. */
export function picture(hashCode: string, altText?: Text): Written<Media> {
  const [maxWidth = 800, maxHeight = 600] = (hashCode.match(/\d+x\d+$/)?.[0] ?? "800x600")
    .split("x")
    .map(Number);
  return { hashCode, maxWidth, maxHeight, altText };
}

/** A small line drawing. */
export const sign = (name: string): Media => ({ hashCode: `sign-${name}`, maxWidth: 44, maxHeight: 44 });

/** A page of plain text: headings and what they say. */
export const textPage = (title: Text, sections: [heading: Text, content: Text][]): Page => ({
  title,
  slots: {
    top: [
      component<CmsHeadline>("CmsHeadingComponent", {
        title,
        headingTag: "H1",
        fontSize: "HEADLINE1",
        alignment: "LEFT",
      }),
      ...sections.map(([heading, content]) => paragraph(heading, content)),
    ],
  },
});

export interface Reader {
  country: CountryCode;
  brand: Brand;
  isApp: boolean;
}

/** What a reader gets of a record: one language, and the name of the own shop. */
export function readable<Value>(value: Written<Value>, reader: Reader): Value {
  return translate(value, reader) as Value;
}

function translate(value: unknown, reader: Reader): unknown {
  if (typeof value === "string") {
    return value
      .replaceAll("{brand}", brands[reader.brand].name)
      .replaceAll("{sofa}", brands[reader.brand].sofa)
      .replaceAll("{domain}", `${reader.brand}.example`);
  }
  if (Array.isArray(value)) return value.map((entry) => translate(entry, reader));
  if (typeof value !== "object" || value === null) return value;
  if (isText(value)) return translate(textFor(reader.country, value), reader);
  if (isTwoWays(value)) return translate(reader.isApp ? value.inApp : value.inWeb, reader);
  if (isPrice(value)) return localPrice(reader.country, value.euros);
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, translate(field, reader)]));
}

const isTwoWays = (value: object): value is TwoWays => "inWeb" in value;
const isPrice = (value: object): value is Price => "euros" in value;
const isText = (value: object): value is Text => "de" in value && "en" in value;
