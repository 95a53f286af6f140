import { addToCart } from "@app/actions/cart/addToCart";
import { getProduct } from "@app/actions/product/getProduct";
import { handlePossibleError } from "@app/components/error/handlePossibleError";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { ProductDetailsHeader } from "@app/components/product/ProductDetailsHeader";
import { makeProductStateByProductCodeSelector } from "@app/selectors/product";
import { useAppSelector } from "@app/store/hooks";
import { replaceUrl } from "@app/utils/historyutils";
import { loadGoogleMaps } from "@app/utils/maputils";
import { getSeoUrl, isNewUrl } from "@app/utils/urlutils";
import { getProductCodeFromUrlParam } from "@core/product/productCode";
import { useAppContext } from "@core/react/AppContext";
import { useNewRecord } from "@core/react/useNewRecord";
import { useWhenShown } from "@core/react/useWhenShown";
import { useLoad, useSubmit } from "@core/requests/hooks";
import type { RouteProperties } from "@core/router/RouterContext";
import { AvailabilityPage } from "@shared/pages/AvailabilityPage";
import { getRootClassNames } from "@shared/utils/classes";
import { useState } from "react";
import { SharedGate } from "./SharedGate";
import "./SharedProductAvailabilityInfo.css";

/** A product, and under it the shared package's page of the stores that have it. */
export default function SharedProductAvailabilityInfo({
  match,
  location,
}: Pick<RouteProperties, "match" | "location">) {
  const { config, history } = useAppContext();
  const code = getProductCodeFromUrlParam(match.params.productUrlParam);
  const load = useLoad(code ? getProduct(code) : undefined);
  const [selectProduct] = useState(makeProductStateByProductCodeSelector);
  const product = useAppSelector((state) => selectProduct(state, { match })?.productData?.product);
  const adding = useSubmit(addToCart);

  // Without the maps service the page still takes a postal code from its suggestions.
  const [hasWaitedForMaps, setHasWaitedForMaps] = useState(false);
  useWhenShown(() => {
    const goOn = () => setHasWaitedForMaps(true);
    loadGoogleMaps(config).then(goOn, goOn);
  });

  // An outdated or shortened address becomes the product's own.
  useNewRecord(load.answer?.product.desktopUrl, (desktopUrl) => {
    const isStillHere = history.location.pathname === location.pathname;
    if (!desktopUrl || !isStillHere || isNewUrl(history.getCurrentPath(), desktopUrl)) return;
    replaceUrl(history, `${getSeoUrl(desktopUrl)}/availability${location.search}`, true);
  });

  if (load.failure) return handlePossibleError(load.failure);
  return (
    <TitleBarContainer
      loading={load.state === "loading" || adding.isRunning}
      metaData={{
        ...product?.restSeoDTO,
        bodyScope: "ProductAvailabilityInfo",
        bodyCode: product?.code,
        noIndex: true,
        baseStoreRelatedItems: {},
      }}
    >
      {hasWaitedForMaps && (
        <div
          className={`${getRootClassNames()} --border-bottom productavailability`}
          data-country={config.get("countryCode")}
        >
          {product && (
            <ProductDetailsHeader
              title="product.detail.availabilityitemtext"
              product={product}
              addToCart={adding.submit}
              showAddToCart={["dornvale-native", "dornvale"].includes(config.get("appName") ?? "")}
            />
          )}
          <SharedGate>
            <AvailabilityPage match={match} />
          </SharedGate>
        </div>
      )}
      <Footer desktopUrl={product?.desktopUrl && `${product.desktopUrl}#stores`} />
    </TitleBarContainer>
  );
}
