/*
 * Draws a picture with a heading and a text on it, all inside one link. As the text may bring
 * links of its own, it goes through replaceATags and Markup is told that it is in a link.
 */
import { Headline } from "@app/components/common/Headline";
import { LinkComponent } from "@app/components/common/LinkComponent";
import type { CmsExtendedHeader } from "@core/cms/types";
import { Markup } from "@core/markup/Markup";
import { replaceATags } from "@core/markup/replaceATags";
import { useAppContext } from "@core/react/AppContext";
import { isEmpty } from "@core/values/isEmpty";
import clsx from "clsx";
import { memo } from "react";
import { createProviderImage } from "../providerImage";

/** The head of a page with a few words on its picture; all of it is one link. */
export const CmsExtendedHeaderComponent = memo(function CmsExtendedHeaderComponent({
  component,
}: {
  component: CmsExtendedHeader;
}) {
  const { config } = useAppContext();
  // Stays below the hook, since React needs the same hooks to run on each render. An empty
  // component leaves neither a link nor a box.
  if (isEmpty(component)) return null;
  const { headline, content, backgroundImage, overlayEffect, link } = component;
  // Only "gradient", in whatever case, turns the overlay on; here the class goes on the outer box,
  // so it spans picture and text.
  const hasOverlay = overlayEffect?.toLowerCase() === "gradient";
  return (
    <LinkComponent href={link?.url}>
      <div className={clsx("cmsextendedheadercomponent", hasOverlay && "overlayEffect")}>
        {createProviderImage(config, backgroundImage)}
        <div className="cmsextendedheadercomponent__content">
          <Headline type="h1" text={headline} />
          <Markup
            className="cmsextendedheadercomponent__continous-text"
            html={replaceATags(config, content)}
            isInLink
          />
        </div>
      </div>
    </LinkComponent>
  );
});
