/*
 * Renders `Text`, `Headline` and `ContentBoxWrapper` and checks tag, classes and inner markup of
 * what comes out.
 */
import { showInShop } from "@app/testing/showInShop";
import type { ReactElement } from "react";
import { expect, it } from "vitest";
import { ContentBoxWrapper } from "./ContentBoxWrapper";
import { Headline } from "./Headline";
import { Text } from "./Text";

const messages = { "shared.pages": "Page {0}" };

/**
 * The cases below look these elements up by name, so a name has to change in both places.
 */
const texts: Record<string, ReactElement> = {
  "an empty text": <Text />,
  "the text of a code": (
    <Text code="shared.pages" messageParams={[3]} tagName="p" type="C" variant="label">
      not shown
    </Text>
  ),
  "a headline": <Headline size="headline1" text="<b>Hi</b>" code="shared.pages" tagName="h1" />,
  "a code without text": <Headline code="shared.none" className="own" />,
  "nothing without a text": <Headline size="headline2" />,
};

it.each([
  ["an empty text", "SPAN sc__text sc__-typeA sc__-normal", ""],
  ["the text of a code", "P sc__text sc__-typeC sc__-label", "Page 3"],
  ["a headline", "H1 sc__headline sc__-h1 sc___m-s2-y", "<b>Hi</b>"],
  ["a code without text", "SPAN sc__own own", "shared.none"],
  ["nothing without a text", undefined, undefined],
])("shows %s", (name, outside, inside) => {
  const { page } = showInShop(<main>{texts[name]}</main>, { messages });
  const element = page.querySelector("main > *");
  // The `Set` drops repeated class names before the comparison. Where nothing is rendered the left
  // side is null, which the missing expectation becomes through `?? null`.
  expect(element && [element.tagName, ...new Set(element.classList)].join(" ")).toEqual(outside ?? null);
  expect(element?.innerHTML).toBe(inside);
});

it("puts a title over a box only where there is one", () => {
  const { page } = showInShop(<ContentBoxWrapper title="" className="cmscontactbox" />);
  // The one child is the padded body; a title would add a second.
  expect(page.querySelector(".sc__contentbox.sc__cmscontactbox")?.children).toHaveLength(1);
  const titled = showInShop(<ContentBoxWrapper title="<i>Call</i> us" className="cmscontactbox" />).page;
  expect(titled.querySelector(".sc__title-wrapper > .sc__title")?.innerHTML).toBe("<i>Call</i> us");
});
