/*
 * Draws a list of frequent questions with a title and an optional link to the whole theme. The
 * outer component lays out title and link and hands the CMS record to `Questions`, which splits
 * the rows into those shown at once and those behind a button. Each row is a `Question`, which
 * reads from the same record whether it unfolds a preview or only links to the help center. The
 * one piece of state is whether the remaining rows have been opened.
 */
import type { CmsFaq, CmsFaqQuestion } from "@core/cms/types";
import { environment } from "@core/environment";
import { Markup } from "@core/markup/Markup";
import { replaceImgTags } from "@core/markup/replaceImgTags";
import { useAppContext } from "@core/react/AppContext";
import { FoldingPanel } from "@core/react/FoldingPanel";
import { Link } from "@shared/components/link/Link";
import { Headline } from "@shared/components/text/Headline";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { getHelpCenterPageUrl } from "@shared/utils/url";
import clsx from "clsx";
import { useEffect, useRef, useState } from "react";
import "./CmsFaqComponent.css";

/** Frequent questions, which unfold a short answer or lead to the long one in the help center. */
export const CmsFaqComponent = ClassNamePrefix(function CmsFaqComponent({
  component,
}: {
  component: CmsFaq;
}) {
  const { showAllQuestionsButton, themeCmsPageCode = "" } = component;
  // On mobile the line breaks are taken out with nothing in their place, so "One<br>Two" becomes
  // "OneTwo".
  const title = environment().isMobile ? component.title?.replace(/<\s*br\s*\/?\s*>/gi, "") : component.title;
  return (
    <div
      className={clsx("cmsfaqcomponent _m-s2-b", !showAllQuestionsButton && "_flex-sm-up -row")}
      data-tracking-scope="CmsFaqComponent"
    >
      <Headline
        tagName="div"
        size="headline3"
        className={clsx("_p-s2-b", showAllQuestionsButton && "-full")}
        text={title}
      />
      <div>
        <Questions faq={component} />
        {component.showThemeLink && (
          <Link
            href={getHelpCenterPageUrl(themeCmsPageCode)}
            title={component.themeLinkText}
            className="button -default -outlined-secondary _col-10-sm-down _m-s2-t"
          />
        )}
      </div>
    </div>
  );
});

const Questions = ClassNamePrefix(function Questions({ faq }: { faq: CmsFaq }) {
  // Without a limit all questions are shown. The default applies only to undefined, so a limit of
  // 0 is kept and leaves just the button.
  const { questions = [], initialShownQuestions = questions.length } = faq;
  // Goes from false to true and not back, since the button is hidden once the rows are open.
  const [expanded, setExpanded] = useState(false);
  const remainingRows = useRef<HTMLDivElement>(null);

  // The button that was pressed is gone.
  useEffect(() => {
    // Focus moves to the first focusable element among the new rows, so keyboard users carry on
    // where the button was. Nothing happens on the first render, when `expanded` is false.
    if (expanded)
      remainingRows.current?.querySelector<HTMLElement>("a, [tabindex]")?.focus({ preventScroll: true });
  }, [expanded]);

  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (questions.length === 0) return null;
  // The question's text is the key, so it has to be unique within the list.
  const rows = questions.map((entry) => <Question key={entry.question} entry={entry} faq={faq} />);
  // With three questions and a limit of 1, the first is shown and two remain. They are drawn only
  // if the button is wanted.
  const remaining = rows.slice(initialShownQuestions);
  return (
    <div className="question-list _p-s0-l">
      {rows.slice(0, initialShownQuestions)}
      {faq.showAllQuestionsButton && remaining.length > 0 && (
        <FoldingPanel
          header={
            <Markup
              tagName="span"
              data-tracking-scope="showAllFaqQuestions"
              html={faq.allQuestionsButtonText}
            />
          }
          headerClass={
            expanded ? "_hidden" : "button -default -outlined-secondary _col-10-sm-down _m-s2-t -expander"
          }
          showArrow={false}
          open={expanded}
          onToggle={() => setExpanded(true)}
        >
          <div ref={remainingRows} className="question-list _p-s0-l">
            {remaining}
          </div>
        </FoldingPanel>
      )}
    </div>
  );
});

const Question = ClassNamePrefix(function Question({ entry, faq }: { entry: CmsFaqQuestion; faq: CmsFaq }) {
  const { config } = useAppContext();
  const { question, questionPreviewText, cmsPageCode = "" } = entry;
  const tracking = { "data-tracking-scope": "CmsFaqQuestion", "data-tracking-code": cmsPageCode };
  const answerLink = { href: getHelpCenterPageUrl(cmsPageCode), trackingScope: "HelpCenterLink" };

  // Without previews the panel has a header but no content: the row is just a link to the answer.
  if (!faq.showQuestionPreview) {
    const header = (
      <div {...tracking}>
        <i className="arrow" />
        <Link {...answerLink} title={question} />
      </div>
    );
    return <FoldingPanel header={header} headerClass="question _p-s2-l" />;
  }
  return (
    <FoldingPanel
      header={<Markup {...tracking} html={question} />}
      headerClass="question _p-s2-l -arrow"
      showArrow={false}
    >
      <div className="preview _p-s2-l">
        <Markup className="preview-text" html={replaceImgTags(config, questionPreviewText)} />
        {faq.showQuestionPreviewButton && (
          <Link
            {...answerLink}
            title={faq.questionPreviewButtonText}
            className="button -default -outlined-secondary"
          />
        )}
      </div>
    </FoldingPanel>
  );
});
