import { getCMSComponentsAction } from "@app/actions/cms";
import { renderCMSComponents } from "@app/components/cms/renderCMSComponents";
import { LoadFailure } from "@app/components/common/LoadFailure";
import Message from "@app/components/common/Message";
import { DatasheetLink } from "@app/components/product/DatasheetLink";
import type { ShopStore } from "@app/store/configureStore";
import { useAppSelector } from "@app/store/hooks";
import type { Config } from "@core/configuration/configuration";
import type { Datasheet } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { useLastValue } from "@core/react/useLastValue";
import { useLoad } from "@core/requests/useLoad";
import type { RouteMatch } from "@core/router/matchPath";
import { Fragment, useState } from "react";
import { ProductSubScreen } from "./ProductSubScreen";
import { fetchRouteProduct, type ProductRoute, useRouteProduct } from "./useRouteProduct";

const RESERVE_AND_COLLECT = "productdetail-service-reserveandcollect";

/** The shop's services around a product, and the product's data sheets. */
export default function ProductServiceInfo(route: ProductRoute) {
  const { config } = useAppContext();
  const shown = useRouteProduct(route, { subPath: "/service" });
  const { product, dataSheets } = shown.productData ?? {};

  // The store has one list for the components of all screens.
  const codes = serviceCodes(config);
  const stored = useAppSelector(({ cms }) => cms.cmsComponents);
  const areServices = stored?.length && stored.every(({ code }) => code && codes.includes(code));
  const services = useLastValue(areServices ? stored : undefined);
  const [attempts, setAttempts] = useState(0);
  const { state, failure } = useLoad(!services && getCMSComponentsAction(codes), attempts);

  const offered = product?.sellable
    ? services?.filter(({ code }) => code !== RESERVE_AND_COLLECT || product.reserveable)
    : undefined;
  return (
    <ProductSubScreen
      shown={shown}
      title="product.detail.serviceitemtext"
      className="productserviceinfo"
      bodyScope="ProductServiceInfo"
      desktopAnchor="#service-and-delivery"
      loading={state === "loading"}
    >
      <div className="contentbox contentbox--noborder productdetails productdetails--service">
        {offered?.map((service) => (
          <Fragment key={service.code}>{renderCMSComponents(config, [service], "type")}</Fragment>
        ))}
        {product?.sellable && failure?.unanswered && (
          <LoadFailure onRetry={() => setAttempts(attempts + 1)} />
        )}
        {dataSheets && <Downloads dataSheets={dataSheets} />}
      </div>
    </ProductSubScreen>
  );
}

ProductServiceInfo.fetchData = (store: ShopStore, match: RouteMatch) =>
  Promise.all([
    store.dispatch(getCMSComponentsAction(serviceCodes(store.getState().config))),
    fetchRouteProduct(store, match),
  ]);

const serviceCodes = (config: Config): string[] => Object.values(config.get("cms.service") ?? {});

function Downloads({ dataSheets }: { dataSheets: Datasheet[] }) {
  const { isVok } = useAppContext().config;
  return (
    <>
      <Message
        tagName={isVok ? "p" : "h4"}
        className={isVok ? "downloadlist-title" : undefined}
        code="product.detail.downloadstext"
      />
      <ul className="downloadlist">
        {dataSheets.map((datasheet) => (
          <li key={`${datasheet.dataSheetCode} ${datasheet.dataSheetUrl}`}>
            <DatasheetLink datasheet={datasheet} />
          </li>
        ))}
      </ul>
    </>
  );
}
