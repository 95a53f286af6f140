import {
  getPeeriusProductCellDataContent,
  getProductCellCampaignContent,
  getProductCellDataContent,
} from "@app/actions/productcell/productcell";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { getColumns } from "@app/utils/cmsutils";
import { getRecentlyViewedProducts } from "@app/utils/recentlyViewedProducts";
import type { CmsProductCellContainer } from "@core/cms/types";
import type { SearchResultItem } from "@core/product/received";
import { useAppContext } from "@core/react/AppContext";
import { useLastValue } from "@core/react/useLastValue";
import { useServerMarkup } from "@core/react/useServerMarkup";
import { useWhenShown } from "@core/react/useWhenShown";
import { useLoad } from "@core/requests/useLoad";
import clsx from "clsx";
import { use } from "react";
import { CmsPageCode } from "../CmsPageCode";
import { CmsFredhopperCampaignComponent } from "./CmsFredhopperCampaignComponent";

interface CmsProductCellContainerProps {
  component: CmsProductCellContainer;
  cmsPageCode?: string;
  /** Outside a content page nobody else loads its products. */
  standalone?: boolean;
}

/** Products of a campaign, those that the customer has looked at, or what the recommendation service suggests. */
export function CmsProductCellContainerComponent(props: CmsProductCellContainerProps) {
  const { productProvider, campaign } = props.component;
  switch (productProvider) {
    case "ASYNC":
      return <CampaignProducts key={campaign} {...props} />;
    case "RECENTLY_VIEWED":
      return <RecentlyViewedProducts {...props} />;
    case "PEERIUS":
      return <RecommendedProducts key={campaign} {...props} />;
    default:
      return null;
  }
}

function CampaignProducts({ component, standalone, ...given }: CmsProductCellContainerProps) {
  const pageCode = use(CmsPageCode);
  const cmsPageCode = given.cmsPageCode ?? pageCode;
  const { campaign, maxShown, asyncLoadingAnimation } = component;
  const dispatch = useAppDispatch();
  useWhenShown(() => {
    if (!standalone || !campaign) return;
    dispatch(getProductCellCampaignContent(cmsPageCode, [{ campaignId: campaign, maxShown }]));
  });

  const campaigns = useAppSelector(({ productcell }) => productcell.asyncContent);
  const isLoading = useAppSelector(({ productcell }) => productcell.asyncContentLoading);
  const found = campaigns?.filter(({ campaignId }) => campaignId === campaign) ?? [];
  const { items } = found.find((own) => own.cmsPageCode === cmsPageCode) ?? found[0] ?? {};
  return (
    <ProductRow
      component={component}
      items={items}
      isLoading={isLoading && !items}
      showsProgress={asyncLoadingAnimation === "PROGRESS"}
    />
  );
}

function RecentlyViewedProducts({ component, standalone }: CmsProductCellContainerProps) {
  const dispatch = useAppDispatch();
  useWhenShown(() => {
    if (!standalone) return;
    const productCodes = getRecentlyViewedProducts();
    dispatch(getProductCellDataContent({ productCodes, actionTypeSufix: "RECENTLYVIEWED" }));
  });

  const content = useAppSelector(({ productcell }) => productcell.recentlyViewedContent);
  const isLoading = useAppSelector(({ productcell }) => productcell.recentlyViewedContentLoading);
  return (
    <ProductRow
      component={component}
      items={content?.listingData}
      // Whoever has not looked at anything yet gets no room kept free for it.
      isLoading={isLoading && getRecentlyViewedProducts().length > 0}
    />
  );
}

/** Asks once for each report of the service. What has failed is asked for again after the next one. */
function RecommendedProducts({ component }: CmsProductCellContainerProps) {
  const { campaign: position = "", maxShown } = component;
  const content = useAppSelector(({ productcell }) => productcell.peeriusContent[position]);
  const recommendations = Array.isArray(content) ? content : undefined;
  const variantCodes = recommendations?.map(({ selectedVariantCode }) => selectedVariantCode);
  const { state } = useLoad(
    variantCodes && getPeeriusProductCellDataContent(variantCodes.slice(0, maxShown || undefined), position),
    recommendations,
  );
  // The service may have reported before the page of the server, which knows nothing of it, is taken over.
  const isServerMarkup = useServerMarkup();

  return (
    <ProductRow
      component={component}
      items={Array.isArray(content) ? undefined : content?.listingData}
      isLoading={state === "loading" && !isServerMarkup}
    />
  );
}

interface ProductRowProps {
  component: CmsProductCellContainer;
  items?: SearchResultItem[];
  isLoading: boolean;
  showsProgress?: boolean;
}

/**
 * Keeps room for products that are on their way. Once shown they stay until their successors come: a request that
 * fails empties the store, and that may be one for a dialog in front of the page.
 */
function ProductRow({ component, items, isLoading, showsProgress = false }: ProductRowProps) {
  const { code, title, representationType, productProvider, maxShown } = component;
  const { config } = useAppContext();
  const shownItems = useLastValue(items);
  const hasProducts = Boolean(shownItems?.length);
  if (!hasProducts && !isLoading) return null;

  const rows = representationType === "LIST" && maxShown ? Math.ceil(maxShown / getColumns(config)) : 1;
  return (
    <div
      className={clsx("cmsproductcellcontainer", !hasProducts && "cmsproductcellcontainer--loading")}
      style={hasProducts ? undefined : { gridTemplateRows: `repeat(${rows}, 1fr)` }}
      data-tracking-scope="CmsProductCellContainer"
      data-tracking-code={code}
    >
      {hasProducts ? (
        <CmsFredhopperCampaignComponent
          isProductCellComponent
          component={{ items: shownItems, title, representationType, productProvider }}
        />
      ) : (
        showsProgress && <LoadingIndicator loading type="sizeable" width="100%" height="200px" />
      )}
    </div>
  );
}
