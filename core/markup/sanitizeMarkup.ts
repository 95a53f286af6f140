import { isOpenable } from "@core/urls/openWindow";
import createPurifier, { type Config, type DOMPurify } from "dompurify";
import { CLICK_ON_ENTER } from "./extractLinkInformation";
import { videoPlayerAddress } from "./videoPlayerAddress";

/** What a kind of outside markup may hold. Of an element that it may not hold, the text stays. */
interface AllowList {
  config: Config;
  /** Without it the markup has no links. */
  allowsAddress?: (url: string) => boolean;
  /** What a frame may load in place of the address that it names; a frame for which there is nothing goes. */
  frameAddress?: (url: string) => string | undefined;
}

/** The server has no document of its own; the browser's build drops the import. */
export const serverDocument = import.meta.env.SSR ? await import("jsdom") : undefined;

/**
 * Takes all that could run as a script out of markup; rewritten links and embedded videos survive. `Markup`
 * does this as it draws, so nobody else needs to.
 */
export const sanitizeMarkup = createSanitizer({
  config: { ADD_TAGS: ["iframe"], ADD_ATTR: ["target", "allowfullscreen", "frameborder"] },
  allowsAddress: isOpenable,
  frameAddress: videoPlayerAddress,
});

/** Remembers its answers: lists draw the same names again and again, and a server the same texts on every page. */
export function createSanitizer(allowList: AllowList): (markup: string) => string {
  const known = new Map<string, string>();
  let purifier: DOMPurify | undefined;

  return (markup) => {
    const hasTags = /<[a-z/!?]/i.test(markup);
    if (!hasTags) return markup;

    purifier ??= preparePurifier(allowList);
    const sanitized = known.get(markup) ?? purifier.sanitize(markup);
    if (known.size >= 5_000) known.clear();
    known.set(markup, sanitized);
    return sanitized;
  };
}

function preparePurifier({ config, allowsAddress, frameAddress }: AllowList): DOMPurify {
  const purifier = createPurifier(serverDocument ? new serverDocument.JSDOM("").window : window);
  purifier.setConfig(config);
  purifier.addHook("uponSanitizeElement", (frame) => {
    if (!frameAddress || !isFrame(frame)) return;
    const address = frameAddress(frame.getAttribute("src") ?? "");
    if (!address) return frame.remove();
    frame.setAttribute("src", address);
    frame.replaceChildren();
  });
  if (!allowsAddress) return purifier;

  purifier.addHook("uponSanitizeAttribute", (_element, attribute) => {
    const { attrName, attrValue } = attribute;
    if (attrName === "href") attribute.forceKeepAttr = allowsAddress(attrValue);
    if (attrName === "onclick") attribute.forceKeepAttr = linkClick.test(attrValue);
    if (attrName === "onkeydown") attribute.forceKeepAttr = attrValue === CLICK_ON_ENTER;
  });
  return purifier;
}

/** The calls that a rewritten link makes, with nothing but an address in them. */
const linkClick =
  /^vokCore\.Utils\.UrlHelper\.(?:handleClick|openInNewWindow)\(event, '[^'"\\<>\r\n]*'(?:, (?:true|false)){0,2}\);?$/;

/** By its name: the server has no element classes among its globals. */
function isFrame(node: Node): node is Element {
  return node.nodeName.toLowerCase() === "iframe";
}
