/*
 * Shows the first questions of a component and, after a press on the button, all of them. One flag
 * in the state decides which part of the list is drawn, and the limit also marks the question that
 * takes the focus when the list grows. Questions and theme button build their paths in the same
 * way: without a tab title the questions are plain text and the theme button does nothing.
 */
import { Button } from "@app/components/common/Button";
import { redirectTo } from "@app/utils/historyutils";
import type { CmsFaq } from "@core/cms/types";
import type { EnhancedHistory } from "@core/history/types";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { Link } from "@core/router/Link";
import { useState } from "react";

interface CmsFaqComponentProps {
  component: CmsFaq;
  history: EnhancedHistory;
}

/** Questions that lead to their answers in the help center; at first only some of them are shown. */
export function CmsFaqComponent({ component, history }: CmsFaqComponentProps) {
  const { config } = useAppContext();
  const [showAllQuestions, setShowAllQuestions] = useState(false);
  const { questions = [], tabTitle, themeCmsPageCode } = component;
  // Breaks are removed without a space in their place: "Frequent<br>questions" becomes
  // "Frequentquestions".
  const title = component.title?.replace(/<br\s*\/?>/gi, "");
  // A limit of 0 counts as not set and falls back to the configured number. With five questions
  // and a limit of 3, indices 0 to 2 are drawn first, and index 3 is the one to focus later.
  const firstQuestions = component.initialShownQuestions || config.get("cms.numberOfFaqQuestions");
  const shownQuestions = showAllQuestions ? questions : questions.slice(0, firstQuestions);
  const hasMore = shownQuestions.length > 0 && shownQuestions.length < questions.length;

  // Yields an empty or undefined value when the page code or the tab title is missing, so callers
  // must test it before use.
  const answerPath = (pageCode?: string) => pageCode && tabTitle && `/helpcenter/code/${pageCode}`;
  const themePath = answerPath(themeCmsPageCode);

  return (
    <div className="cmsfaqcomponent">
      {title && <Markup className="cmsfaqcomponent__title" html={title} />}
      {shownQuestions.length > 0 && (
        <ul>
          {shownQuestions.map(({ question, cmsPageCode }, position) => {
            // The ref below is a function from outside the component and so stays the same between
            // renders; React calls it when the link mounts, and later renders don't pull the focus
            // back.
            const path = answerPath(cmsPageCode);
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: the list only grows at its end
              <li key={position} className="faq-expander">
                {path ? (
                  <Link to={path} ref={position === firstQuestions ? takeFocus : undefined}>
                    {question}
                  </Link>
                ) : (
                  question
                )}
              </li>
            );
          })}
        </ul>
      )}
      {component.showThemeLink && themeCmsPageCode && (
        <Button
          className="btn btn--full btn--action"
          text={component.themeLinkText}
          isRawText
          useATag={false}
          onClick={() => themePath && redirectTo(history, themePath)}
        />
      )}
      {component.showAllQuestionsButton && hasMore && (
        <Button
          className="btn btn--full"
          text={component.allQuestionsButtonText}
          isRawText
          useATag={false}
          onClick={() => setShowAllQuestions(true)}
        />
      )}
    </div>
  );
}

/** For the question that appears in the place of the button that was pressed. */
const takeFocus = (link: HTMLElement | null) => link?.focus();
