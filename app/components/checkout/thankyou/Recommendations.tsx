/*
 * Loads the one CMS component that the configuration names and draws it below a rule, with the
 * renderer that fits its class. Without a code, an answer or items it draws nothing.
 */
import { getCMSComponentsAction } from "@app/actions/cms";
import { CmsFredhopperCampaignComponent } from "@app/components/cms/productcell/CmsFredhopperCampaignComponent";
import { CmsProductCellContainerComponent } from "@app/components/cms/productcell/CmsProductCellContainerComponent";
import type { CmsProductCellContainer } from "@core/cms/types";
import type { ReceivedItem } from "@core/product/received";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import { Rule } from "./Rule";

type Products = CmsProductCellContainer & { items?: ReceivedItem[] };

/** What the editors suggest after an order. */
export function Recommendations() {
  const { config } = useAppContext();
  const code = config.get("cms.thanksComponent");
  // A hook has to run on each render, so a missing code is passed on as undefined instead of
  // returning before this line.
  const { answer } = useLoad(code ? getCMSComponentsAction([code]) : undefined);
  const component: Products | undefined = answer?.components?.[0];
  if (!component?.items?.length) return null;

  // The switch concerns one provider only: RECENTLY_VIEWED without the setting gives true and
  // leaves the product cells out, while other providers give false whatever the setting.
  const { className, productProvider } = component;
  const isSwitchedOff =
    productProvider === "RECENTLY_VIEWED" &&
    !config.get("productcellContainer.recentlyViewedProducts.enabled");
  return (
    <div className="topseller">
      <Rule />
      {className === "RESTCmsProductCellContainerDTO" && !isSwitchedOff && (
        <CmsProductCellContainerComponent component={component} standalone />
      )}
      {className === "RESTCmsFredhopperCampaignComponentDTO" && (
        <CmsFredhopperCampaignComponent component={component} />
      )}
    </div>
  );
}
