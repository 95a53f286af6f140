/*
 * Checks the page header and the contact box through the markup they produce. The header tests
 * look at the order and conditions of the picture sources and at when the introductory box
 * appears; the last test follows contact links from the CMS record to address and icon.
 */
import { showInShop } from "@app/testing/showInShop";
import type { ScCmsHeader } from "@core/cms/types";
import { testConfig } from "@core/testing/testConfig";
import { describe, expect, it } from "vitest";
import { CmsContactBoxComponent } from "./CmsContactBoxComponent";
import { CmsHeader } from "./CmsHeader";

describe("the header of a page", () => {
  // The expected media conditions and sizes below follow from these breakpoints.
  const config = testConfig({
    baseImageUrl: "/media/",
    srcSetImageSizes: [600],
    breakpoints: { sm: 600, xl: 1200 },
  });
  const show = (data: ScCmsHeader) => showInShop(<CmsHeader data={data} />, { config }).page;

  it("offers small screens their own picture first", () => {
    const page = show({ media: { hashCode: "wide" }, mediaMobile: { hashCode: "small" } });
    // The query string is cut off, so only the picture's path is compared.
    const sources = Array.from(page.querySelectorAll("source"), ({ srcset, media, sizes }) => [
      srcset.replace(/\?.*/, ""),
      media,
      sizes,
    ]);
    expect(sources).toEqual([
      ["/media/small", "(max-width: 600px)", "100vw"],
      ["/media/wide", "", "(min-width: 1201px) 1200px, 100vw"],
    ]);
  });

  // Null means that there is no box, an empty string that there is one without text. The "<b>" in
  // a bullet point stays visible as text, while in the subtitle it is markup.
  it.each([
    [{}, null],
    [{ paragraphMobile: "Short" }, null],
    [{ bulletpoints: [] }, ""],
    [{ subtitle: "<b>Sub</b>", bulletpoints: ["a <b>", "c"], button: { text: "Go" } }, "Suba <b>cGo"],
  ])("says of %j: %s", (data, text) => {
    expect(show(data).querySelector(".sc__introbox")?.textContent ?? null).toBe(text);
  });
});

it("shows the ways to reach the shop that lead somewhere, with the icons that the editors chose", () => {
  // The first class also contains the shorter "contact-box-button", so the phone icon depends on
  // the longer word being tested first. The last link has an icon but no target, and is left out.
  const linkComponents = [
    { linkName: "Call", url: "tel:+43", cssClass: "wide contact-box-button-phone" },
    { linkName: "Write", pageCode: "contact", cssClass: "contact-box-button" },
    { linkName: "Plain", url: "/plain" },
    { linkName: "Nowhere", cssClass: "contact-box-button" },
  ];
  const { page } = showInShop(<CmsContactBoxComponent component={{ linkComponents }} />);
  const links = Array.from(page.querySelectorAll(".sc__buttons > a"), (link) => [
    link.getAttribute("href"),
    link.className.match(/sc__icon sc__-\w+/)?.[0],
  ]);
  expect(links).toEqual([
    ["tel:+43", "sc__icon sc__-phone"],
    ["/c/contact", "sc__icon sc__-contact"],
    ["/plain", undefined],
  ]);
  // No title was given, so no heading may be drawn.
  expect(page.querySelector(".sc__title")).toBeNull();
});
