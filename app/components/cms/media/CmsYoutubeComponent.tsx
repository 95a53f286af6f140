/*
 * Shows a video in one of two ways: a videoId leads to the platform's player in an iframe,
 * otherwise the hash code of mediaDTO leads to a file for the Video component. While server markup
 * is in use, the platform's video is only a still picture, and the player takes its place
 * afterwards.
 */
import { Video } from "@app/components/common/Video";
import { createVideoPoster, createVideoUrl } from "@app/utils/urlutils";
import type { CmsYoutube } from "@core/cms/types";
import { useAppContext } from "@core/react/AppContext";
import { useServerMarkup } from "@core/react/useServerMarkup";
import { useViewportWidth } from "@core/react/useViewportWidth";
import { safeEncode } from "@core/urls/safeEncode";

/** A video of the video platform in its player, or one of the shop's own media host. */
export function CmsYoutubeComponent({ component }: { component: CmsYoutube }) {
  const { config } = useAppContext();
  const isServerMarkup = useServerMarkup();
  const width = useViewportWidth();
  const { videoId, mediaDTO, name } = component;

  // Hooks are already done here, so these early returns don't change their order.
  if (videoId && isServerMarkup) return <Thumbnail videoId={videoId} />;
  // The videoId wins even if mediaDTO is present. It is encoded, so that "a/b" becomes "a%2Fb" and
  // adds no path segment to the address.
  if (videoId) {
    return (
      <div className="cmsyoutubecomponent">
        <iframe
          src={`${config.get("videoPlatform.playerUrl")}${safeEncode(videoId)}`}
          title={name || "Video"}
          allow="encrypted-media; fullscreen; picture-in-picture"
          allowFullScreen
          onLoad={tellOfNewSize}
        />
      </div>
    );
  }
  // With neither a videoId nor a hash code there is nothing to play, and not even the frame is
  // drawn.
  if (!mediaDTO?.hashCode) return null;
  return (
    <div className="cmsyoutubecomponent">
      <Video
        src={createVideoUrl(config, mediaDTO.hashCode)}
        poster={createVideoPoster(config, mediaDTO, { width })}
        width={width}
      />
    </div>
  );
}

/** What stands around the player measures itself anew. */
const tellOfNewSize = () => window.dispatchEvent(new Event("resize"));

function Thumbnail({ videoId }: { videoId: string }) {
  const { config } = useAppContext();
  // Folder and ending must fit together. The WebP source comes first because a browser takes the
  // first source whose type it supports.
  const address = (folder: string, format: string) =>
    `${config.get("videoPlatform.imageUrl")}/${folder}/${safeEncode(videoId)}/mqdefault.${format}`;
  return (
    <picture>
      <source srcSet={address("vi_webp", "webp")} type="image/webp" />
      <source srcSet={address("vi", "jpg")} type="image/jpg" />
      <img className="cmsyoutubecomponent__thumbnail" src={address("vi", "jpg")} alt="" />
    </picture>
  );
}
