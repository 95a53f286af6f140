import { usePageView } from "@app/components/page/usePageView";
import { useAppContext } from "@core/react/AppContext";

/** Reports the view of a step under the text of a message code. */
export function useStepView(titleCode: string, hasSecondLevel = false) {
  const title = useAppContext().locale.getMessage(titleCode);
  usePageView(true, { title, level0: title, ...(hasSecondLevel && { level1: title }) });
}
