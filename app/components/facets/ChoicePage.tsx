import { Headline } from "@app/components/common/Headline";
import { redirectBack, replaceUrl } from "@app/utils/historyutils";
import type { EnhancedHistory } from "@core/history/types";
import { fillMarkup } from "@core/markup/fillMarkup";
import { useAppContext } from "@core/react/AppContext";
import { useRouter } from "@core/router/RouterContext";
import { type ReactNode, useRef } from "react";
import { FacetReset } from "./FacetReset";
import { FilterPage } from "./FilterPage";
import { pathOf, readFilterAddress } from "./filterAddress";

interface ChoicePageProps {
  bodyScope: string;
  loading?: boolean;
  onApply: () => void;
  /** The query that the overview has from then on, where the choice changes it. */
  overviewSearch?: string;
  children: ReactNode;
}

/** A screen below the filter overview; applying its choice leads back there. */
export function ChoicePage({ bodyScope, onApply, overviewSearch, ...page }: ChoicePageProps) {
  const { config, locale, history } = useAppContext();
  const route = useRouter();
  const isApplied = useRef(false);

  function apply() {
    // A step back takes a moment, and a second one would leave the overview too.
    if (isApplied.current) return;
    isApplied.current = true;
    onApply();
    const { base, segment, rest } = readFilterAddress(config, route);
    const overview = pathOf(base, segment, rest) + (overviewSearch ?? route.location.search);
    if (overviewSearch !== undefined && history.hasEarlierPage()) replaceOnArrival(history, base, overview);
    redirectBack(history, overview);
  }

  const title = locale.getMessage("productlisting.facetOverview.filterSort");
  return <FilterPage {...page} metaData={{ title, bodyScope }} onApply={apply} />;
}

/** Gives the next page another address, if it is one below `base` and once it has begun to slide in. */
function replaceOnArrival(history: EnhancedHistory, base: string, address: string) {
  const stopListening = history.listen(({ location }) => {
    stopListening();
    setTimeout(() => {
      if (history.location === location && location.pathname.startsWith(base)) replaceUrl(history, address);
    });
  });
}

interface FacetHeadProps {
  /** Of a text with a place for the facet's title. */
  code: string;
  facetTitle?: string;
  onReset: () => void;
}

export function FacetHead({ code, facetTitle, onReset }: FacetHeadProps) {
  const { config, locale } = useAppContext();
  return (
    <>
      <Headline
        type="h2"
        text={fillMarkup(locale.getMessage(code), [facetTitle])}
        borderBottom={!config.isSndr}
      />
      {config.isSndr && <hr />}
      <FacetReset messageCode="facet.reset.select.text" onReset={onReset} />
    </>
  );
}
