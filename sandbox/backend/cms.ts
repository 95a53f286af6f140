import type { CmsComponent, CmsComponentsAnswer, CmsPageData } from "@core/cms/types";
import { blocks } from "@sandbox/data/cms/blocks";
import { type Page, type Reader, readable } from "@sandbox/data/cms/content";
import { pages } from "@sandbox/data/cms/pages";
import type { Family } from "./endpoints";
import { FailedAnswer } from "./failures";

/** The content management: pages, and components that screens ask for by their code. */
export const cms: Family = ({ v1 }) => {
  v1.get<CmsPageData>("/cms/page/:code", ({ params: { code = "" }, ...reader }) => {
    const page = pages[code];
    if (!page) throw nothingFound(code);
    return pageRecord(code, page, reader);
  });

  v1.get<CmsComponent>("/cms/component/:code", ({ params: { code = "" }, ...reader }) => {
    return findBlock(code, reader) ?? Promise.reject(nothingFound(code));
  });

  // Codes that nobody has written anything for are left out.
  // A list of codes can be longer than a named parameter may be.
  v1.get<CmsComponentsAnswer>("/cms/components/*", ({ params: { "*": codes = "" }, ...reader }) => ({
    components: codes.split(",").flatMap((code) => findBlock(code, reader) ?? []),
  }));
};

export function pageRecord(
  code: string,
  { title, description, templateCode, slots }: Page,
  reader: Reader,
): CmsPageData {
  const readableTitle = readable<string>(title, reader);
  return {
    code,
    title: readableTitle,
    templateCode,
    restSeoDTO: {
      url: `https://www.${reader.brand}.example/c/${code}`,
      title: readableTitle,
      description: description && readable<string>(description, reader),
      noIndex: false,
      noFollow: false,
    },
    contentSlots: Object.entries(slots).map(([position, components]) => ({
      position,
      components: components.map((component) => readable<CmsComponent>(component, reader)),
    })),
  };
}

/** Some codes begin with the country's, whose block says the same everywhere. */
function findBlock(code: string, reader: Reader) {
  const block = blocks[code] ?? blocks[code.replace(new RegExp(`^${reader.country}(?=_)`), "")];
  return block && { code, ...readable<CmsComponent>(block, reader) };
}

export const nothingFound = (code: string) =>
  new FailedAnswer(404, { errors: [{ code: "NOT_FOUND", message: `Nobody has written ${code}` }] });
