/*
 * Renders the question list with varying settings and checks which rows a visitor can reach, where
 * the focus goes and where the links lead. The tests share one helper, which mounts the component
 * and returns queries that read the page anew at each call, so they can be repeated after a click.
 */
import { showInShop } from "@app/testing/showInShop";
import type { CmsFaq } from "@core/cms/types";
import { setEnvironment } from "@core/testing/setEnvironment";
import { update } from "@core/testing/show";
import { expect, it } from "vitest";
import { CmsFaqComponent } from "./CmsFaqComponent";

/**
 * One-letter questions let a whole list be compared as a short string such as "abc".
 */
const questions = ["a", "b", "c"].map((code) => ({
  question: code,
  questionPreviewText: `About ${code}`,
  cmsPageCode: code,
}));

/**
 * The given fields are spread last, so a test can replace the defaults, as the one with no
 * questions does.
 */
function showFaq(fields: CmsFaq) {
  const { page } = showInShop(
    <CmsFaqComponent component={{ questions, allQuestionsButtonText: "+", ...fields }} />,
  );
  // Folded content stays in the page but is inert, so whatever lies inside an inert element does
  // not count as shown.
  const shown = (selector: string) =>
    [...page.querySelectorAll<HTMLElement>(selector)].filter((found) => !found.closest("[inert]"));
  return {
    page,
    shown,
    rows: () =>
      shown(".sc__question, .sc__-expander")
        .map((row) => row.textContent)
        .join(""),
  };
}

// With three questions, a limit of 3 leaves nothing for the button, and a limit of 0 leaves the
// button alone. Without the button, a limit of 2 drops the third question altogether.
it.each<[CmsFaq, string]>([
  [{ showAllQuestionsButton: true }, "abc"],
  [{ showAllQuestionsButton: true, initialShownQuestions: 3 }, "abc"],
  [{ showAllQuestionsButton: true, initialShownQuestions: 0 }, "+"],
  [{ initialShownQuestions: 2 }, "ab"],
])("shows with %o the rows %s", (fields, rows) => {
  expect(showFaq(fields).rows()).toBe(rows);
});

it("puts the remaining questions in the place of their button, focus included", () => {
  const { shown, rows } = showFaq({ showAllQuestionsButton: true, initialShownQuestions: 1 });
  expect(rows()).toBe("a+");
  update(() => shown(".sc__-expander")[0]?.click());
  expect(rows()).toBe("abc");
  // "b" is the first question that the button had held back.
  expect(document.activeElement?.textContent).toBe("b");
});

it.each([
  [true, ["/helpcenter/code/b"]],
  [false, []],
])("unfolds a short answer, with the button %s", (showQuestionPreviewButton, links) => {
  setEnvironment({ isMobile: true });
  const { shown } = showFaq({ showQuestionPreview: true, showQuestionPreviewButton });
  update(() => shown(".sc__question")[1]?.click());
  expect(shown(".sc__preview-text").map((text) => text.textContent)).toEqual(["About b"]);
  expect(shown("a").map((link) => link.getAttribute("href"))).toEqual(links);
});

// The break is written as `<BR />` to cover capitals and the space before the slash.
it.each([
  [true, "OneTwo", "/helpcenter/code/all"],
  [false, "One<br>Two", "/cms/page/all"],
])("keeps title and theme link without questions; mobile: %s", (isMobile, title, address) => {
  setEnvironment({ isMobile });
  const { page } = showFaq({
    questions: [],
    title: "One<BR />Two",
    showThemeLink: true,
    themeCmsPageCode: "all",
  });
  expect(page.querySelector(".sc__headline")?.innerHTML).toBe(title);
  expect(page.querySelector("a")?.getAttribute("href")).toBe(address);
});
