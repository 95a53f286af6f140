/*
 * Draws a title on a picture, coloured by a class made from the content's colour name. A tick is
 * added below the title where config.isVok is set.
 */
import { Headline } from "@app/components/common/Headline";
import type { CmsHeader } from "@core/cms/types";
import { useAppContext } from "@core/react/AppContext";
import { isEmpty } from "@core/values/isEmpty";
import { memo } from "react";
import { createProviderImage } from "../providerImage";

/** The head of a page: its title on a picture. */
export const CmsHeaderComponent = memo(function CmsHeaderComponent({ component }: { component: CmsHeader }) {
  const { config } = useAppContext();
  if (isEmpty(component)) return null;
  const { title, backgroundImage, fontColor = "" } = component;
  // Hyphens and underscores are removed and the case is lowered, so "DV_RED" and "dv-red" share
  // the class ending in dvred. Without a colour the default lets replace run, and the class ends
  // in a hyphen.
  return (
    <div className={`cmsheadercomponent cmsheadercomponent-${fontColor.replace(/[-_]/g, "").toLowerCase()}`}>
      {createProviderImage(config, backgroundImage)}
      <div className="cmsheadercomponent__title-outerwrapper">
        <div className="cmsheadercomponent__title-wrapper">
          <Headline type="h1" text={title} />
          {config.isVok && (
            <div className="cmsheadercomponent__tick">
              <span />
            </div>
          )}
        </div>
      </div>
    </div>
  );
});
