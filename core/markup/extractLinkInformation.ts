import { isAbsoluteUrl } from "@core/urls/address";
import { hasPhoneScheme } from "@core/urls/openWindow";
import { safeEncode } from "@core/urls/safeEncode";
import { unescape as unescapeHtml } from "es-toolkit";
import { linkAddress } from "./linkAddress";
import { mapUrl } from "./mapUrl";
import { type Attribute, attribute, without } from "./tags";

export interface LinkOptions {
  /** Addresses of other sites open in the phone's own browser, and keep their `href`. */
  systemBrowser?: boolean;
  /** The markup may run scripts, so a click that its writer gave a link goes before the shop's. */
  keepsScripts?: boolean;
  /** The link is an area of an image map. */
  isArea?: boolean;
  /** Where the back end's files lie. */
  fileHost?: string;
}

/** A link that has lost its address takes the key that every link takes. */
export const CLICK_ON_ENTER = "if (event.key === 'Enter') this.click()";

/**
 * Makes a link of the desktop shop lead to the shop's own screen, and one of another site open beside the shop.
 * Addresses that the phone handles itself ("tel:", "sms:") stay as they are.
 */
export function extractLinkInformation(attributes: Attribute[], options: LinkOptions = {}): Attribute[] {
  const written = attributes.find(({ name, value }) => name === "href" && value !== undefined)?.value;
  if (written === undefined) return attributes;

  const address = unescapeHtml(written);
  const url = linkAddress(address, options.fileHost);
  const isLeftToPhone = isAbsoluteUrl(url)
    ? url.startsWith("mailto:") && !options.isArea
    : hasPhoneScheme(url);
  if (isLeftToPhone) return url === address ? attributes : withAddress(attributes, url);

  const others = without(attributes, "target", ...(options.keepsScripts ? [] : ["onclick", "onkeydown"]));
  if (isAbsoluteUrl(url)) return _mapAbsoluteUrl(others, url, options.systemBrowser);
  const path = mapUrl(url, options.isArea);
  return options.isArea
    ? withAddress(others, path)
    : withClick(others, `vokCore.Utils.UrlHelper.handleClick(event, '${quotable(path)}')`);
}

/** Where a drawn link leads: the path that it was given here, or the address that it has kept. */
export function targetOfLink(link: Element): string {
  const [, path] = link.getAttribute("onclick")?.match(/handleClick\(event, '([^']*)'/) ?? [];
  return path ?? link.getAttribute("href") ?? "";
}

function _mapAbsoluteUrl(attributes: Attribute[], url: string, systemBrowser = false): Attribute[] {
  const click = `vokCore.Utils.UrlHelper.openInNewWindow(event, '${quotable(url)}', ${systemBrowser}, false);`;
  return systemBrowser
    ? [...withAddress(attributes, url), attribute("onclick", click)]
    : withClick(attributes, click);
}

const withAddress = (attributes: Attribute[], url: string) =>
  attributes.map((entry) => (entry.name === "href" ? attribute("href", quotable(url)) : entry));

function withClick(attributes: Attribute[], click: string): Attribute[] {
  return [
    ...without(attributes, "href"),
    attribute("role", "link"),
    attribute("tabindex", "0"),
    attribute("onclick", click),
    attribute("onkeydown", CLICK_ON_ENTER),
  ];
}

/** The address can end neither the script text that quotes it nor the attribute around that. */
function quotable(url: string): string {
  return url
    .replace(/['"\\<>\r\n\u2028\u2029]/g, (character) => (character === "'" ? "%27" : safeEncode(character)))
    .replace(/&(?![a-z\d]*=)/gi, "&amp;");
}
