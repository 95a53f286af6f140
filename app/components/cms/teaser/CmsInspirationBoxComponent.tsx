/*
 * Draws a whole box as one link: a picture with a heading on it and, if there is content, a text
 * block below. HTML does not allow a link within a link, which shapes the text block: links in the
 * editors' text go through replaceATags, Markup is told that it is in a link, and the link's name
 * is a plain span.
 */
import { Headline } from "@app/components/common/Headline";
import { LinkComponent } from "@app/components/common/LinkComponent";
import type { CmsInspirationBox } from "@core/cms/types";
import { Markup } from "@core/markup/Markup";
import { replaceATags } from "@core/markup/replaceATags";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";
import { memo } from "react";
import { createProviderImage } from "../providerImage";

/** A picture with a heading on it and a text below it, all of them one link. */
export const CmsInspirationBoxComponent = memo(function CmsInspirationBoxComponent({
  component,
}: {
  component: CmsInspirationBox;
}) {
  const { config } = useAppContext();
  const { backgroundImage, headline, content, cssClass, fontColor, overlayEffect, link } = component;
  // Compared without regard to case, so "GRADIENT" and "gradient" both give the overlay; other
  // values give none.
  const hasOverlay = overlayEffect?.toLowerCase() === "gradient";
  // The link's name belongs to the text block, so a box without content does not show it, though
  // the box still leads to the address.
  return (
    <LinkComponent href={link?.url}>
      <div className={clsx("cmsinspirationboxcomponent", fontColor?.toLowerCase())}>
        <div className={clsx("cmsinspirationboxcomponent__title-wrapper", hasOverlay && "overlayEffect")}>
          {createProviderImage(config, backgroundImage)}
          <div className="cmsinspirationboxcomponent__title-wrapper__text">
            <Headline type="h1" text={headline} />
          </div>
        </div>
        {content && (
          <div className={clsx("cmsinspirationboxcomponent__content", cssClass?.toLowerCase())}>
            <Markup
              className="cmsinspirationboxcomponent__content__text"
              html={replaceATags(config, content)}
              isInLink
            />
            {link?.url && link.linkName && (
              // Only looks like a link: the one around the box leads to the same place.
              <span className="cmsinspirationboxcomponent__content__link">{link.linkName}</span>
            )}
          </div>
        )}
      </div>
    </LinkComponent>
  );
});
