/*
 * Renders the list of questions inside the shop, with a configured limit of three and questions
 * numbered from 0. The tests look at how many are shown before and after the button is pressed,
 * where the links and the theme button lead, and where the focus goes.
 */
import { showInShop } from "@app/testing/showInShop";
import type { CmsFaq } from "@core/cms/types";
import { useRouter } from "@core/router/RouterContext";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { expect, it } from "vitest";
import { CmsFaqComponent } from "./CmsFaqComponent";

/**
 * Takes the history from the router, so that what the component pushes can be read from the
 * history that showFaq returns.
 */
const Faq = ({ component }: { component: CmsFaq }) => (
  <CmsFaqComponent component={component} history={useRouter().history} />
);

function showFaq(questionCount: number, fields: CmsFaq = {}) {
  const questions = Array.from({ length: questionCount }, (_, index) => ({
    question: `Question ${index}?`,
    cmsPageCode: `answer-${index}`,
  }));
  const config = testConfig({ cms: { numberOfFaqQuestions: 3 } });
  const component = { questions, showAllQuestionsButton: true, allQuestionsButtonText: "All", ...fields };
  return showInShop(<Faq component={component} />, { config });
}

// The values are the number of questions, the fields that differ, the number shown at first and
// whether the button is offered. With three questions and a limit of three nothing is hidden, so
// there is no button although it is switched on.
it.each([
  [5, {}, 3, true],
  [5, { initialShownQuestions: 4 }, 4, true],
  [5, { showAllQuestionsButton: false }, 3, false],
  [3, { initialShownQuestions: 3 }, 3, false],
  [0, {}, 0, false],
])("of %i questions with %j shows %i", (count, fields, shown, offersMore) => {
  const { page } = showFaq(count, fields);
  expect(page.querySelectorAll("li")).toHaveLength(shown);
  const button = page.querySelector("button");
  expect(button !== null).toBe(offersMore);

  update(() => button?.click());
  expect(page.querySelectorAll("li")).toHaveLength(offersMore ? count : shown);
  expect(page.querySelector("button")).toBeNull();
});

it("leads to the answers in the help center, but not without the title of a tab", () => {
  const theme = { showThemeLink: true, themeCmsPageCode: "theme", themeLinkText: "Theme" };
  const visit = (fields: CmsFaq) => {
    const { page, history } = showFaq(1, { ...theme, ...fields });
    update(() => page.querySelector<HTMLElement>("li a")?.click());
    // A single question leaves nothing to expand, so the first button on the page is the one for
    // the theme.
    update(() => page.querySelector("button")?.click());
    return history.getHistoryStack();
  };
  expect(visit({ tabTitle: "Help" })).toEqual(["/", "/helpcenter/code/answer-0", "/helpcenter/code/theme"]);
  // Without a tab title the question is not a link and the theme button has no path, so neither
  // press leaves the start address.
  expect(visit({})).toEqual(["/"]);
});

it("joins a title that is broken into lines", () => {
  const { page } = showFaq(0, { title: "Frequent<BR />questions" });
  expect(page.querySelector(".cmsfaqcomponent__title")?.textContent).toBe("Frequentquestions");
});

it("lets the keyboard go on with the first question that was hidden", () => {
  const { page } = showFaq(5, { tabTitle: "Help" });
  expect(page.contains(document.activeElement)).toBe(false);
  update(() => page.querySelector("button")?.click());
  // Indices 0 to 2 were visible before, so the first question revealed is the one at index 3.
  expect(document.activeElement?.textContent).toBe("Question 3?");
});
