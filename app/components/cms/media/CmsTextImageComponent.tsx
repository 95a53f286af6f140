/*
 * Draws a picture, a heading and a text inside a single link. Title and text first pass through
 * replaceImgTags, and each is left out when nothing remains of it. The picture is created once and
 * placed before or after the words, depending on the style type.
 */
import { Headline } from "@app/components/common/Headline";
import { LinkComponent } from "@app/components/common/LinkComponent";
import type { CmsTextImage } from "@core/cms/types";
import { Markup } from "@core/markup/Markup";
import { replaceImgTags } from "@core/markup/replaceImgTags";
import { useAppContext } from "@core/react/AppContext";
import { createProviderImage } from "../providerImage";

/**
 * STYLE3 puts the picture above the heading; another style, or none at all, puts it below the
 * text.
 */
const STYLES_WITH_PICTURE_FIRST = ["STYLE3", "STYLE4"];

/** A picture with a heading and a text, all of them one link. */
export function CmsTextImageComponent({ component }: { component: CmsTextImage }) {
  const { config } = useAppContext();
  const { code, url, styleType = "", image } = component;
  const title = replaceImgTags(config, component.title);
  const text = replaceImgTags(config, component.text);
  const isPictureFirst = STYLES_WITH_PICTURE_FIRST.includes(styleType);
  const picture = createProviderImage(config, image);

  return (
    <div className="cmstextimagecomponent" id={code}>
      <LinkComponent href={url}>
        {isPictureFirst && picture}
        {title && <Headline type="h3" text={title} />}
        {text && <Markup tagName="p" html={text} />}
        {!isPictureFirst && picture}
      </LinkComponent>
    </div>
  );
}
