/*
 * Draws the head of a content page from one CMS record: title, brand logo, a picture that may
 * differ on small screens, and a box with introductory text. `CmsHeader` lays out the parts,
 * `pictureSources` turns the two media into sources for the image, and `IntroBox` decides by
 * itself whether there is enough text to appear. Texts that may hold images pass through
 * `replaceImgTags` with the config before they become markup.
 */
import type { ScCmsHeader } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import { Markup } from "@core/markup/Markup";
import { replaceImgTags } from "@core/markup/replaceImgTags";
import { useAppContext } from "@core/react/AppContext";
import { Image, type PictureSource } from "@shared/components/image/Image";
import { Button } from "@shared/components/link/Button";
import { Headline } from "@shared/components/text/Headline";
import { createImageUrl } from "@shared/utils/createImageUrl";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import "./CmsHeader.css";

/**
 * The width asked of `createImageUrl` for the logo.
 */
const LOGO_WIDTH = 240;

/** The head of a content page: title, logo, picture and what the page is about. */
export const CmsHeader = ClassNamePrefix(function CmsHeader({ data }: { data: ScCmsHeader }) {
  const { config } = useAppContext();
  const { uid, inspiringHeader, title, brandLogo, media } = data;
  return (
    <section id={uid} className={clsx("cms-header-component", inspiringHeader && "inspiring")}>
      {title && <Headline tagName="h1" size="headline1" text={title} />}
      <div className="cms-header-body">
        {brandLogo && (
          <img
            className="brand-logo"
            src={createImageUrl(config, brandLogo, LOGO_WIDTH) || undefined}
            alt={brandLogo.altText ?? ""}
          />
        )}
        <Image
          className="main-image"
          defaultImageSource={media}
          pictureSources={pictureSources(config, data)}
        />
        <IntroBox data={data} />
      </div>
    </section>
  );
});

/** Small screens have a picture of their own, if there is one. */
function pictureSources(config: Config, { media, mediaMobile }: ScCmsHeader): PictureSource[] {
  // The defaults step in for a missing breakpoint as well as for a missing `breakpoints` entry.
  const { sm = 600, xl = 1200 } = config.get("breakpoints") ?? {};
  const sources: PictureSource[] = [];
  // The small picture has to come first: a browser takes the first source that matches, and the
  // wide one has no media condition, so it would win on every screen.
  if (mediaMobile) sources.push({ imageSource: mediaMobile, media: `(max-width: ${sm}px)` });
  // With `xl` at 1200 this reads `(min-width: 1201px) 1200px, 100vw`: the picture stops growing at
  // 1200 pixels and fills the width below that.
  if (media) sources.push({ imageSource: media, sizes: `(min-width: ${xl + 1}px) ${xl}px, 100vw` });
  return sources;
}

const IntroBox = ClassNamePrefix(function IntroBox({ data }: { data: ScCmsHeader }) {
  const { config } = useAppContext();
  const { subtitle, bulletpoints, paragraph, paragraphMobile, button } = data;
  // A mobile paragraph alone does not bring up the box, as it is a variant of the main one. An
  // empty list of bullet points does, since an empty array is truthy; the box then has no content.
  if (!subtitle && !bulletpoints && !paragraph && !button) return null;
  return (
    <div className="introbox">
      {subtitle && <Markup className="subtitle" html={replaceImgTags(config, subtitle)} />}
      {bulletpoints && bulletpoints.length > 0 && (
        <ul className="header-list">
          {bulletpoints.map((bulletpoint, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a point is its place in the list
            <li key={position} className="header-list-item">
              {bulletpoint}
            </li>
          ))}
        </ul>
      )}
      {paragraph && (
        <Markup
          className={clsx("paragraph", paragraphMobile && "has-mobile-paragraph")}
          html={replaceImgTags(config, paragraph)}
        />
      )}
      {paragraphMobile && (
        <Markup className="paragraph-mobile" html={replaceImgTags(config, paragraphMobile)} />
      )}
      {button && (
        <Button
          className={`button ${button.style || "primary"}`}
          href={button.url}
          target={button.target}
          title={button.text}
        />
      )}
    </div>
  );
});
