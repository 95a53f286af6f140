/*
 * Shows the page of the one store whose code stands in the address, with its map, address and
 * buttons. useStore takes the store from the app's store if it is the right one and loads it
 * otherwise; until then the page shows as loading, and a failure replaces it with an error page.
 * Two query parameters change the page: "appointment" also loads the data of that product, and
 * "reservation" leaves only the route button.
 */
import { getAppointmentProductData, getSubsidiary } from "@app/actions/subsidiaries";
import { Headline } from "@app/components/common/Headline";
import { handlePossibleError } from "@app/components/error/ErrorPageHandler";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { usePageView } from "@app/components/page/usePageView";
import type { ShopStore } from "@app/store/configureStore";
import { useAppSelector } from "@app/store/hooks";
import { mapMobileToDesktopUrl } from "@app/utils/desktopUrls";
import { parseUrlQuery } from "@app/utils/linkutils";
import { getMapsLink } from "@app/utils/maputils";
import { openInNewWindow } from "@app/utils/urlutils";
import { isDrawnByServer } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import type { RouteMatch } from "@core/router/matchPath";
import type { RouteProperties } from "@core/router/RouterContext";
import { addressText } from "@core/stores/addressTexts";
import { useState } from "react";
import { MapContainer } from "./MapContainer";
import { SubsidiaryAddress } from "./SubsidiaryAddress";
import { SubsidiaryButtons } from "./SubsidiaryButtons";
import { SubsidiaryMap } from "./SubsidiaryMap";
import "./SubsidiaryDetails.css";

const TITLE = "subsidiary.details.title";
/**
 * Goes to the outer container and to the map, which has a container of its own, so both get the
 * same height: 320 pixels in a window 800 high.
 */
const MAP_SIZE = 0.4;

/** One store: where it is, when it is open, and what the customer can do there. */
export default function SubsidiaryDetails({ match, location }: Pick<RouteProperties, "match" | "location">) {
  const { config, locale } = useAppContext();
  const { store, failure } = useStore(match.params.subsidiaryCode ?? "");
  const appointmentProduct = parseUrlQuery(location.search, "appointment");
  // Hooks must run on every draw, so the condition is in the argument: without an appointment in
  // the address there is nothing to load.
  useLoad(appointmentProduct ? getAppointmentProductData(appointmentProduct) : undefined);
  const title = locale.getMessage(TITLE);
  usePageView(true, { title, level0: title, level1: title });

  function showInMapsApplication() {
    // Before the store has come, or without an address text, the button does nothing.
    const address = addressText(store?.address);
    if (address) openInNewWindow(getMapsLink(address), true);
  }

  // Stands after all hooks, because React needs the same ones on every draw.
  if (failure) return handlePossibleError(failure);

  // Waits for the store's name, as the desktop address is made with the store. An empty name or a
  // null result ends as undefined, which means no canonical address.
  const desktopUrl = (store?.name && mapMobileToDesktopUrl(config, location.pathname, store)) || undefined;
  const mapButton = {
    text: "subsidiary.map",
    className: "subheader__button--right subheader__button--inv subheader__button--full",
    callback: showInMapsApplication,
  };
  return (
    <TitleBarContainer
      loading={!store}
      buttons={{ back: {}, right1: mapButton }}
      metaData={{
        title,
        noIndex: false,
        noFollow: false,
        canonical: desktopUrl,
        bodyScope: "SubsidiaryDetails",
        bodyCode: store?.code,
      }}
    >
      <div className="subsidiarydetails">
        <Headline type={config.isSndr ? "h1" : "h2"} borderBottom={config.isPllr} code={TITLE} />
        {store && (
          <>
            <MapContainer mapSizeFactor={MAP_SIZE}>
              <SubsidiaryMap subsidiary={store} mapSizeFactor={MAP_SIZE} />
            </MapContainer>
            <div className="contentbox">
              <SubsidiaryAddress subsidiary={store} />
            </div>
            <SubsidiaryButtons
              store={store}
              routeOnly={Boolean(parseUrlQuery(location.search, "reservation"))}
            />
          </>
        )}
      </div>
      {store && <Footer desktopUrl={desktopUrl} />}
    </TitleBarContainer>
  );
}

// Asks with the same code as the component, including the empty fallback, so that useStore can
// find the answer in the slice by that code.
SubsidiaryDetails.fetchData = (store: ShopStore, match: RouteMatch) =>
  store.dispatch(getSubsidiary(match.params.subsidiaryCode ?? ""));

/** The store of this code, and never another one that the slice still holds. */
function useStore(code: string) {
  // The slice has room for one store, which may be the one looked at before.
  const { subsidiary, error } = useAppSelector((state) => state.subsidiaries);
  // If the slice holds "W1" and the address asks for "G2", held is undefined and "G2" is loaded,
  // so "W1" is not shown meanwhile. If the codes match, useLoad gets false instead of a request.
  const held = subsidiary.code === code ? subsidiary : undefined;
  const load = useLoad(!held && getSubsidiary(code), code);
  // The server's error page stays until the browser has more luck.
  const [servedFailure] = useState(() => (isDrawnByServer() ? error : null));

  // The load's own answer serves while the slice does not hold this code.
  const store = held ?? load.answer;
  // A store at hand outweighs any failure, so an earlier error disappears once a load succeeds.
  // Without a store, the browser's own failure comes before the one from the server.
  return { store, failure: !store && (load.failure ?? servedFailure) };
}
