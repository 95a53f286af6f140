/*
 * Shows the brochures grouped by category once the store has them. The component hands the store's
 * answer and error to useKeptAnswer together with the action that loads them, and draws from what
 * comes back: a failure replaces the whole screen, otherwise the list stands in the title bar's
 * frame. The static fetchData dispatches the same action for callers that hold a store and want
 * the data without rendering.
 */
import { getBrochuresAction } from "@app/actions/brochures";
import { Headline } from "@app/components/common/Headline";
import { handlePossibleError } from "@app/components/error/ErrorPageHandler";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { useKeptAnswer } from "@app/components/page/useKeptAnswer";
import { usePageView } from "@app/components/page/usePageView";
import type { ShopStore } from "@app/store/configureStore";
import { useAppSelector } from "@app/store/hooks";
import type { BrochureCategoryRecord } from "@core/brochures/types";
import { useAppContext } from "@core/react/AppContext";
import { Brochure } from "./Brochure";
import "./Brochures.css";

/** The brochures to download, by category. */
export default function Brochures() {
  const { config, locale } = useAppContext();
  const { brochures, error } = useAppSelector((state) => state.brochures);
  const { answer, failure, loading } = useKeptAnswer(brochures, error, getBrochuresAction());
  const title = locale.getMessage("cms.brochures.title");
  // Must stay above the return for a failure, as hooks have to run in the same order in every
  // render.
  usePageView(true, { title, level0: title });

  if (failure) return handlePossibleError(failure);
  // The footer waits for the end of loading. A category without a name takes its position as key,
  // so that siblings without names stay distinct.
  return (
    <TitleBarContainer loading={loading} metaData={{ title, bodyScope: "Brochures" }}>
      <div className="brochures" data-tracking-scope="brochuresList">
        <Headline type={config.isSndr ? "h1" : "h2"} code="cms.brochures.title" />
        <div className="brochurelist">
          {answer?.categories?.map((category, position) => (
            <BrochureCategory key={category.name || position} category={category} />
          ))}
        </div>
        {!loading && <Footer />}
      </div>
    </TitleBarContainer>
  );
}

// Returns what the dispatch returns, so a caller can wait for it if that is a promise.
Brochures.fetchData = (store: ShopStore) => store.dispatch(getBrochuresAction());

function BrochureCategory({ category }: { category: BrochureCategoryRecord }) {
  const { name, code = "", restType = "", brochures } = category;
  // A category without brochures vanishes together with its heading.
  if (!brochures?.length) return null;
  return (
    <div className="brochure--category" data-tracking-scope={restType} data-tracking-code={code}>
      <p className="title--high">{name}</p>
      {brochures.map((brochure, position) => (
        <Brochure key={brochure.downloadUrl || position} brochure={brochure} />
      ))}
    </div>
  );
}
