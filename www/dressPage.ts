import { contentPolicy } from "./contentPolicy";
import { brandOf, type HostSettings } from "./hostSettings";

/** A plain host sends the page as it was built: brand, icons and content policy follow its settings here. */
export function dressPage(hostSettings: HostSettings): void {
  // The shop's own server has done it all.
  if (document.querySelector("meta[http-equiv=Content-Security-Policy]")) return;
  const policy = { httpEquiv: "Content-Security-Policy", content: contentPolicy(hostSettings) };
  document.head.append(Object.assign(document.createElement("meta"), policy));

  const brand = brandOf(hostSettings);
  document.documentElement.dataset.brand = brand;
  // The first brand's pictures lie in the common folder.
  if (brand === "dornvale") return;
  for (const icon of document.querySelectorAll<HTMLLinkElement>("link[rel$=icon]")) {
    icon.href = icon.href.replace("/resources/images/", `$&${brand}/`);
  }
}
