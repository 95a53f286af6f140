import { posix } from "node:path";
import { urlWithoutSecrets } from "@core/utils/withoutSecrets";
import type { WebBuild } from "./webBuild";

const SHEET = /<link rel="stylesheet" crossorigin href="\/([^"]*)">/g;

/**
 * The built start page with the `files` of the screens that are loaded on demand: scripts would else be asked for
 * only once the shop's own runs. All sheets are written into the page, which so shows without a further request.
 * Browsers then ask for fonts and pictures with the page's whole address, so one that holds a secret keeps the links.
 */
export async function withFiles(
  built: string,
  files: string[],
  { sheet }: WebBuild,
  url: string,
): Promise<string> {
  const links = files.filter((file) => !built.includes(file)).map(linkTo);
  let page = built.replace("</head>", `${links.join("")}</head>`);
  if (urlWithoutSecrets(url) !== url) return page;
  for (const [link, file = ""] of page.matchAll(SHEET)) {
    const styles = asElement(await sheet(file), file);
    // By the link, switched off, the loader of the screens knows that the sheet is there.
    page = page.replace(link, () => styles + link.replace(">", " disabled>"));
  }
  return page;
}

const linkTo = (file: string) =>
  `<link rel="${file.endsWith(".css") ? "stylesheet" : "modulepreload"}" crossorigin href="/${file}">`;

/** A sheet names fonts and pictures from its own folder, and no text in it may end the element. */
function asElement(sheet: string, file: string): string {
  const styles = sheet
    .replace(/(?<=url\(["']?)\.\.?\//g, (step) => posix.join("/", posix.dirname(file), step))
    .replaceAll("</", "<\\/");
  return `<style>${styles}</style>`;
}
