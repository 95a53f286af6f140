/*
 * Picks a title and a flat list of buttons out of the infobox content in the state. The result is
 * memoized, so it stays the same object until the infobox changes.
 */
import { topLevelComponents } from "@core/cms/topLevelComponents";
import type { CmsComponent } from "@core/cms/types";
import type { SharedState } from "@shared/reducers/reducers";
import { createSelector } from "reselect";

const infoboxSelector = ({ sharedContent }: SharedState) => sharedContent.infobox;

/** The country infobox as its dialog shows it. */
export const getCountryInfobox = createSelector(infoboxSelector, (infobox) => {
  const components = topLevelComponents(infobox ?? {});
  const ofType = (restType: string) => (component: CmsComponent) => component.restType === restType;
  // The last matching paragraph becomes the title, or null if there is none. Containers without
  // components add no buttons.
  return {
    titleComponent: components.findLast(ofType("CmsParagraphComponent")) ?? null,
    buttonComponents: components
      .filter(ofType("CmsComponentContainer"))
      .flatMap((container) => container.components ?? []),
  };
});
