/*
 * Draws a text in one of two forms, chosen by the component's className alone. The plain form
 * shows the title and the text. The extended form can add a number above and a link below, and its
 * fields are ignored in the plain form even when they are filled.
 */
import { Headline } from "@app/components/common/Headline";
import { LinkComponent } from "@app/components/common/LinkComponent";
import type { CmsParagraph } from "@core/cms/types";
import { Markup } from "@core/markup/Markup";
import { replaceImgTags } from "@core/markup/replaceImgTags";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";
import { memo } from "react";

/** A text with its heading. The extended form has a heading of its own, a number above it and a link below. */
export const CmsParagraphComponent = memo(function CmsParagraphComponent({
  component,
}: {
  component: CmsParagraph;
}) {
  const { config } = useAppContext();
  const { className, content, paragraphStyle, link } = component;
  const isExtended = className === "RESTCmsExtendedParagraphComponentDTO";
  // There is no fallback between the two fields: an extended paragraph with an empty headline has
  // no heading, even if it has a title.
  const heading = isExtended ? component.headline : component.title;
  const style = (paragraphStyle || "small").toLowerCase();

  // The link needs both a name and an address, so neither an empty link nor one that leads nowhere
  // is drawn.
  return (
    <div className={clsx("cmsparagraphcomponent", style, isExtended && "extended")}>
      {isExtended && component.anchorPointHeadline && (
        <Markup className="headline__anchor" html={component.anchorPointHeadline} />
      )}
      {heading && <Headline type="h2" text={heading} />}
      <Markup html={replaceImgTags(config, content)} />
      {isExtended && link?.linkName && link.url && (
        <LinkComponent className="link--extended" href={link.url}>
          <Markup tagName="span" html={link.linkName} />
        </LinkComponent>
      )}
    </div>
  );
});
