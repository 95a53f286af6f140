import { closeAddToCartModal } from "@app/actions/modal";
import { CustomSlider, type Slider } from "@app/components/common/CustomSlider";
import { Headline } from "@app/components/common/Headline";
import { CampaignTile } from "@app/components/product/CampaignTile";
import { ProductTile } from "@app/components/product/ProductTile";
import { useAppDispatch } from "@app/store/hooks";
import { getColumns } from "@app/utils/cmsutils";
import { convertItems, isCampaign } from "@app/utils/convertProducts";
import type { CmsProductCellContainer } from "@core/cms/types";
import type { ReceivedItem } from "@core/product/received";
import { useAppContext } from "@core/react/AppContext";
import { chunk } from "es-toolkit";
import { type Ref, useImperativeHandle, useMemo, useRef } from "react";

/** Products with their title, from whatever source; `productProvider` names it. */
interface CmsFredhopperCampaign
  extends Pick<
    CmsProductCellContainer,
    "title" | "representationType" | "productProvider" | "restType" | "uid"
  > {
  items?: ReceivedItem[];
}

export interface CampaignCarousel {
  goToSlide(slide: number): void;
}

interface CmsFredhopperCampaignProps {
  component: CmsFredhopperCampaign;
  /** How many tiles stand side by side, if the page's grid is that wide. */
  columns?: number;
  /** The items are those of product cells, not of a campaign inside a content page. */
  isProductCellComponent?: boolean;
  /** The carousel moves tile by tile, so that each can become the current one, also the last. */
  isHotspotCarousel?: boolean;
  afterChange?: (slide: number) => void;
  ref?: Ref<CampaignCarousel>;
}

/** Product tiles in rows or in a carousel. */
export function CmsFredhopperCampaignComponent({
  component: { items, title, representationType, productProvider, restType, uid },
  columns = 2,
  isProductCellComponent = false,
  isHotspotCarousel = false,
  afterChange,
  ref,
}: CmsFredhopperCampaignProps) {
  const { config } = useAppContext();
  const dispatch = useAppDispatch();
  const slider = useRef<Slider>(null);
  useImperativeHandle(ref, () => ({ goToSlide: (slide) => slider.current?.goTo(slide) }), []);

  const isList = representationType === "LIST";
  const products = useMemo(() => {
    const converted = convertItems(items, isProductCellComponent);
    if (isList || isHotspotCarousel) return converted;
    return converted.filter((item) => isCampaign(item) || item.name);
  }, [items, isProductCellComponent, isHotspotCarousel, isList]);
  if (products.length === 0) return null;

  const tracking = productProvider
    ? { "data-tracking-scope": "productProvider", "data-tracking-code": productProvider }
    : { "data-tracking-scope": restType, "data-tracking-code": uid };
  const tilesInView = getColumns(config, columns);
  const tiles = products.map((product, position) =>
    isCampaign(product) ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: a tile is its place in the row
      <CampaignTile key={position} campaign={product} />
    ) : (
      <ProductTile
        // biome-ignore lint/suspicious/noArrayIndexKey: a tile is its place in the row
        key={position}
        product={product}
        className={isList ? "product--inline-block" : "product--cell"}
        imageHeight={config.get("dimensions.productTileImageHeight")}
        showEnergyLabel
        onClick={() => dispatch(closeAddToCartModal())}
      />
    ),
  );

  if (isList) {
    return (
      <div className="cmsproductlist fredhopperlist productlist" {...tracking}>
        {title && <Headline type="h1" text={title} />}
        <div className="cmsfredhoppercampaign--listcontainer">
          {chunk(tiles, tilesInView).map((row) => (
            <div key={row[0]?.key} className="productlist__row">
              {row}
            </div>
          ))}
        </div>
      </div>
    );
  }
  return (
    <div className="cmscarousel productcarousel productlist" {...tracking}>
      {title && <Headline type="h2" text={title} />}
      <CustomSlider
        sliderRef={slider}
        className="slick-slider--cms"
        slidesToShow={tilesInView}
        slidesToScroll={isHotspotCarousel ? 1 : tilesInView}
        afterChange={afterChange}
      >
        {tiles.map((tile) => (
          <div key={tile.key} className="cmsfredhoppercampaign--slidecontainer">
            {tile}
          </div>
        ))}
        {isHotspotCarousel && <div className="cmsfredhoppercampaign--slidecontainer" />}
      </CustomSlider>
    </div>
  );
}
