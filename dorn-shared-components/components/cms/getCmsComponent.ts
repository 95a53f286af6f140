import type { CmsComponent } from "@core/cms/types";
import type { FunctionComponent } from "react";
import { CmsHeader } from "./CmsHeader";

type CmsRenderer = FunctionComponent<{ data: CmsComponent }>;

/** What the package draws of a content page, by the type's name at the back end. */
export const cmsComponents: Partial<Record<string, CmsRenderer>> = {
  ScCmsHeaderComponent: CmsHeader,
};

export function getCmsComponent({ restType = "" }: CmsComponent): CmsRenderer | undefined {
  return Object.hasOwn(cmsComponents, restType) ? cmsComponents[restType] : undefined;
}
