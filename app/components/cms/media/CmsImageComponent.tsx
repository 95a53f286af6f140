/*
 * Draws a component's media through createProviderImage, sized by the component's columns. memo
 * skips the redraw while the parent passes the same component object.
 */
import type { CmsComponent } from "@core/cms/types";
import { useAppContext } from "@core/react/AppContext";
import { memo } from "react";
import { createProviderImage } from "../providerImage";

export const CmsImageComponent = memo(function CmsImageComponent({ component }: { component: CmsComponent }) {
  const { config } = useAppContext();
  return (
    <div className="cmsimagecomponent">
      {createProviderImage(config, component.media, "", component.columns)}
    </div>
  );
});
