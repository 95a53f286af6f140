import { Image } from "@app/components/common/Image";
import type { Media } from "@core/urls/media";

/** A picture in its own size. */
export function CmsIcon({ image }: { image?: Media }) {
  return <Image image={image} width={image?.maxWidth} style={{ maxHeight: image?.maxHeight }} />;
}
