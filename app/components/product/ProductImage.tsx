import { Image } from "@app/components/common/Image";
import type { Media } from "@core/urls/media";
import type { CSSProperties } from "react";

interface ProductImageProps {
  picture?: Media;
  width?: number;
  height?: number;
  style?: CSSProperties;
}

/** The small picture of an entry of cart, reservation or wish list. */
export function ProductImage({ picture, width = 56, height = 45, style }: ProductImageProps) {
  if (!picture?.filename && !picture?.hashCode && !picture?.hashcode) return null;
  return (
    <div className="product__image">
      <Image image={picture} width={width} height={height} style={style} />
    </div>
  );
}
