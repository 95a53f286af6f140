/*
 * Draws the offer's picture inside a link to `monthlyoffers/` and its `pk`, or nothing at all when
 * the `pk` or the picture's hash code is missing.
 */
import { LinkComponent } from "@app/components/common/LinkComponent";
import type { CmsProductOffer } from "@core/cms/types";
import { createProviderImageFixedSize } from "../providerImage";

const HEIGHT = 160;

/** The picture of a monthly offer, which leads to it. */
export function CmsProductOfferComponent({ component }: { component: CmsProductOffer }) {
  const { mainPicture, pk, code, name } = component;
  if (!mainPicture?.hashCode || !pk) return null;
  // An `altText` in the picture itself wins over the offer's name, because the picture is spread
  // after it.
  return (
    <div id={code} className="cmsproductoffercomponent">
      <LinkComponent href={`monthlyoffers/${pk}`}>
        {createProviderImageFixedSize({ image: { altText: name, ...mainPicture }, height: HEIGHT })}
      </LinkComponent>
    </div>
  );
}
