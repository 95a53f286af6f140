/*
 * Draws one item as a picture, through the general renderer, with an optional block of heading,
 * text and link below it. The config from the context is needed both to render the picture and to
 * work out the link's address, while the history is only passed on to the renderer.
 */
import { Headline } from "@app/components/common/Headline";
import { LinkComponent } from "@app/components/common/LinkComponent";
import { getRedirectUrl } from "@app/utils/cmsutils";
import type { CmsSliderItem } from "@core/cms/types";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { isEmpty } from "@core/values/isEmpty";
import type { CmsRendererProps } from "../componentTypes";
import { renderCmsComponent } from "../renderCmsComponent";

interface CmsSliderItemProps {
  component: CmsSliderItem;
  history: CmsRendererProps["history"];
}

/** A picture with a heading, a text and a link below it. */
export function CmsSliderItemComponent({ component, history }: CmsSliderItemProps) {
  const { config } = useAppContext();
  const { restType, code, media, content, link } = component;
  // An empty title counts as missing, so { title: "", headline: "Sofas" } is headed "Sofas".
  const title = component.title || component.headline;
  // The content block is drawn as soon as one of its three parts is there, so an item with nothing
  // but a picture gets no empty box below it.
  return (
    <div className="cmsslideritemcomponent" data-tracking-scope={restType} data-tracking-code={code}>
      {media && !isEmpty(media) && renderCmsComponent(config, media, {}, history)}
      {(title || content || link) && (
        <div className="cmsslideritemcomponent__content">
          {title && <Headline type="h1" className="truncate" text={title} />}
          {content && <Markup className="cmsslideritemcomponent__content--text truncate" html={content} />}
          {link && (
            <LinkComponent href={getRedirectUrl(config, link)} dataTrackingScope="cmsSliderItemLink">
              <Markup tagName="span" html={link.linkName} />
            </LinkComponent>
          )}
        </div>
      )}
    </div>
  );
}
