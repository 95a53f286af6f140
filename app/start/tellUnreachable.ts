import { staticText } from "@app/components/error/staticErrorMessages";
import { isShopThere } from "@app/utils/isShopThere";
import type { Config } from "@core/configuration/configuration";

/** By country, as the back end's texts are not there. All others speak German. */
const reloadTexts: Record<string, string> = {
  cz: "Načíst znovu",
  hr: "Učitaj ponovno",
  hu: "Újratöltés",
  se: "Ladda om",
  si: "Znova naloži",
  sk: "Načítať znova",
};

/**
 * Says that a script can't be had without which the page does nothing, and lets the customer try again. What the server
 * has drawn stays. Returns what takes the notice back once the script has come after all.
 */
export function tellUnreachable(config: Config): () => void {
  const button = element(
    "button",
    "btn btn--secondary",
    reloadTexts[config.get("countryCode") ?? ""] ?? "Neu laden",
  );
  // Without the shop a reload would leave the customer with nothing at all.
  button.onclick = async () => {
    button.disabled = true;
    // The script may have come meanwhile, and the customer gone on. The shop also repeats the last press of all.
    if ((await isShopThere()) && notice.isConnected) location.reload();
    button.disabled = false;
  };
  // The device says so a moment before its connection works.
  window.ononline = () => setTimeout(() => button.click(), 1000);

  document.getElementById("fallback_loading_indicator")?.remove();
  const page = document.querySelector(".app-container:not(:has(.app-loading-indicator))");
  const words = staticText(config, "error.500.headLine1");
  const notice = page
    ? element("div", "topbar cookiebar", element("div", "cookiebar__text", words), button)
    : element("div", "error500", element("h1", "", words), button);
  notice.role = "alert";
  if (page) page.append(notice);
  else document.getElementById("react")?.replaceChildren(notice);

  return () => {
    notice.remove();
    window.ononline = null;
  };
}

function element<Name extends "div" | "h1" | "button">(
  name: Name,
  className: string,
  ...content: (Node | string)[]
) {
  const created = document.createElement(name);
  created.className = className;
  created.append(...content);
  return created;
}
