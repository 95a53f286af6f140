/*
 * Checks the text components by drawing them in a test shop and reading the markup: which tag and
 * classes a heading gets, which fields a paragraph reads, that rich text runs its scripts, and how
 * a header writes its colour. The last test clicks links that lie within another link, which
 * concerns components of three folders' worth of content alike.
 */
import { showInShop } from "@app/testing/showInShop";
import type { CmsHeader } from "@core/cms/types";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import type { ReactElement } from "react";
import { expect, it, vi } from "vitest";
import { CmsTextImageComponent } from "../media/CmsTextImageComponent";
import { CmsInspirationBoxComponent } from "../teaser/CmsInspirationBoxComponent";
import { CmsExtendedHeaderComponent } from "./CmsExtendedHeaderComponent";
import { CmsHeaderComponent } from "./CmsHeaderComponent";
import { CmsHeadlineComponent } from "./CmsHeadlineComponent";
import { CmsParagraphComponent } from "./CmsParagraphComponent";
import { CmsWysiwygComponent } from "./CmsWysiwygComponent";

const markupOf = (element: ReactElement) => showInShop(element).page.innerHTML;

it.each([
  [{ title: "A" }, "H2", "heading black center headline2 headline-2"],
  [
    { title: "A", headingTag: "h4", fontSize: "HEADLINE1", alignment: "LEFT", fontColor: "Red" },
    "H4",
    "heading red left headline1",
  ],
  [{ title: "alert(1)", headingTag: "SCRIPT" }, "H2", "heading black center headline2 headline-2"],
])("draws the heading %j", (component, tag, classes) => {
  const { page } = showInShop(<CmsHeadlineComponent component={component} />);
  // Takes whatever element is there instead of asking for a heading, so a wrong tag would show up
  // in the comparison.
  const heading = page.querySelector(".cmsheadlinecomponent > *");
  expect([heading?.tagName, heading?.className]).toEqual([tag, classes]);
});

it("reads of a paragraph only the fields of its form", () => {
  const component = {
    title: "Title",
    headline: "Headline",
    anchorPointHeadline: "01",
    content: "Body",
    link: { url: "/c/a", linkName: "More" },
  };
  // The fields given here win over the common ones, so a test can also blank a field.
  const textOf = (fields: object) =>
    showInShop(<CmsParagraphComponent component={{ ...component, ...fields }} />).page.textContent;
  const className = "RESTCmsExtendedParagraphComponentDTO";
  expect(textOf({})).toBe("TitleBody");
  expect(textOf({ className })).toBe("01HeadlineBodyMore");
  // The empty headline is not replaced by "Title", and the link without a name is gone although it
  // has an address.
  expect(textOf({ className, headline: "", link: { url: "/c/a", linkName: "" } })).toBe("01Body");
});

it("runs the scripts of rich text", () => {
  const run = vi.fn();
  // The script in the content finds the function by its global name.
  vi.stubGlobal("runFromContent", run);
  const content = "<p>Text</p><script>runFromContent()</script>";
  const { page } = showInShop(<CmsWysiwygComponent component={{ name: "rich", content }} />);
  expect(run).toHaveBeenCalledOnce();
  // Without a uid the name serves as the id, here "rich".
  expect(page.querySelector(".cmswysiwygcomponent > #rich > p")).not.toBeNull();
  expect(markupOf(<CmsWysiwygComponent component={{ name: "rich" }} />)).toBe("");
});

it("gives a header one class for each way to write its colour, and the main brand's a tick", () => {
  // Returns the class of the outer element and whether there is a tick, for a config that differs
  // from the test's usual one in isVok at most.
  const show = (component: CmsHeader, isVok = true) => {
    const { page } = showInShop(<CmsHeaderComponent component={component} />, {
      config: { ...testConfig(), isVok },
    });
    return [page.firstElementChild?.className, page.querySelector(".cmsheadercomponent__tick") !== null];
  };
  expect(show({ fontColor: "DV_RED" })).toEqual(["cmsheadercomponent cmsheadercomponent-dvred", true]);
  expect(show({ fontColor: "dv-red" }, false)).toEqual([
    "cmsheadercomponent cmsheadercomponent-dvred",
    false,
  ]);
  expect(show({ title: "A" })).toEqual(["cmsheadercomponent cmsheadercomponent-", true]);
  // An empty component draws nothing, so there is no class to read and no tick, even for the main
  // brand.
  expect(show({})).toEqual([undefined, false]);
});

it.each([
  ["a header", CmsExtendedHeaderComponent],
  ["an inspiration box", CmsInspirationBoxComponent],
  ["a picture with a text", CmsTextImageComponent],
])("follows a link in the text of %s instead of the one around it", (_name, Component) => {
  const text = "Call <a href='tel:+431'>us</a> or see the <a href='/cms/page/sofas'>sofas</a>";
  // The text and the address are each given under both names, so that one object suits all three
  // components.
  const component = { content: text, text, url: "/c/box", link: { url: "/c/box" } };

  const { page, history } = showInShop(<Component component={component} />, { address: "/c/ideas" });
  const phone = page.querySelector<HTMLElement>("a a[href='tel:+431']");
  let isLeftToPhone = false;
  // Notes whether the click on the phone link arrives with its default action still allowed, and
  // only then prevents it, so the test environment does not act on the address.
  page.addEventListener("click", (event) => {
    isLeftToPhone = event.target === phone && !event.defaultPrevented;
    event.preventDefault();
  });
  update(() => phone?.click());
  // The unchanged path shows that the link around the text did not follow the same click.
  expect([isLeftToPhone, history.location.pathname]).toEqual([true, "/c/ideas"]);

  // A link to a page is no longer an a element here but one with the role of a link, and its
  // address /cms/page/sofas has become /c/sofas.
  const sofas = page.querySelector<HTMLElement>("a [role=link]");
  expect(sofas?.getAttribute("onclick")).toBe("vokCore.Utils.UrlHelper.handleClick(event, '/c/sofas')");
  sofas?.addEventListener("click", (event) => event.preventDefault());
  update(() => sofas?.click());
  expect(history.location.pathname).toBe("/c/ideas");
  // The first a element is the link around the box. That it does change the path shows that the
  // earlier clicks were held back and not simply without effect.
  update(() => page.querySelector("a")?.click());
  expect(history.location.pathname).toBe("/c/box");
});
