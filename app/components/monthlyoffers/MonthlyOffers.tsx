/*
 * Shows the offers of one month in a slider, or the list of months in its place while showMonth is
 * set. Offers, month, errors and loading state live in the store, which this page shares with the
 * list: a month chosen there arrives here through the store. The page itself loads the present
 * month when there are no offers yet, or when an address names an offer while another month is in
 * the store. What stands below the offers depends on the brand.
 */
import { setPostalCodeAction } from "@app/actions/setPostalCodeAction";
import { showError } from "@app/actions/showError";
import { getCurrentTarifo } from "@app/actions/tarifo/getCurrentTarifo";
import { getMonthlyOffers } from "@app/actions/tarifo/getMonthlyOffers";
import { setShowMonth } from "@app/actions/tarifo/setShowMonth";
import { AccountPage } from "@app/components/account/AccountPage";
import { CustomSlider } from "@app/components/common/CustomSlider";
import { Headline } from "@app/components/common/Headline";
import { LinkList } from "@app/components/common/LinkList";
import Message from "@app/components/common/Message";
import { Notice } from "@app/components/common/Notice";
import { usePageView } from "@app/components/page/usePageView";
import { PostalCodeSearch } from "@app/components/shop/PostalCodeSearch";
import { advantagesLink } from "@app/components/tarifo/programmeLinks";
import type { ShopStore } from "@app/store/configureStore";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { getMonthName } from "@app/utils/dateutils";
import { useAppContext } from "@core/react/AppContext";
import { useNewRecord } from "@core/react/useNewRecord";
import { useWhenShown } from "@core/react/useWhenShown";
import { useLoad } from "@core/requests/useLoad";
import type { RouteProperties } from "@core/router/RouterContext";
import type { MonthlyOffer } from "@core/tarifo/types";
import { MonthList } from "./MonthList";
import { MonthlyOfferItem } from "./MonthlyOfferItem";
import "./MonthlyOffers.css";

const TITLE = "tfc.title";

/** What holders of a price card get for less in one month. */
export default function MonthlyOffers({ match }: Pick<RouteProperties, "match">) {
  const { config, locale } = useAppContext();
  const dispatch = useAppDispatch();
  const { offers, loading, error, haveOffersFailed, showMonth, currentMonth } = useAppSelector(
    ({ monthlyOffers }) => monthlyOffers,
  );
  const { offerKey } = match.params;
  // Only offers of the present month have addresses, and the customer may have looked at another month since.
  const isOtherMonth = Boolean(offerKey) && currentMonth !== new Date().getMonth();
  // Without an offer key, the offers of another month stay, since the customer chose them. With a
  // key, a store at month 3 and a present month of 2, the present month is loaded again, as the
  // linked offer can only be found there.
  const firstLoad = useLoad((offers.length === 0 || isOtherMonth) && getMonthlyOffers());
  // Covers this page's own load as well as one started from the list of months. While either runs,
  // neither outdated offers nor the notice about missing ones is drawn.
  const isLoading = loading || firstLoad.state === "loading";

  const title = locale.getMessage(TITLE);
  usePageView(true, { title, level0: title });
  // A link to an offer must lead to that offer, so a list of months that was left open is closed.
  // Without a key it stays open.
  useWhenShown(() => offerKey && dispatch(setShowMonth(false)));
  // The list of months has gone by the time that its request fails.
  useNewRecord(error, (failure) => failure && showError("error.title.attention", failure));

  // Has to come after all the hooks above, because React needs the same hooks in the same order on
  // each render.
  if (showMonth) return <MonthList />;

  // The text is a finished month name and not a message code, so it must not be looked up again.
  const monthButton = {
    text: getMonthName(locale, currentMonth),
    isMessageCode: false,
    className: "subheader__button--listingright",
    // The list needs the current period first, so the button requests that. If the request fails,
    // the offers stay on the page.
    callback: () => dispatch(getCurrentTarifo()),
  };
  // An empty list can mean a month without offers or a failed request. After a failure the notice
  // gets no code and shows its general error text, so that the customer is not told that there is
  // nothing.
  return (
    <AccountPage
      title={TITLE}
      headline={{
        code: "tarifo.monthlyOffers.title",
        type: config.isPllr ? "h2" : "h1",
        borderBottom: config.isPllr,
      }}
      bodyScope="MonthlyOffers"
      metaData={{ noFollow: false }}
      className="monthlyoffers"
      buttons={{ back: {}, right1: monthButton }}
      loading={isLoading}
    >
      {!isLoading && offers.length > 0 && <Offers offers={offers} offerKey={offerKey} />}
      {!isLoading && offers.length === 0 && (
        <Notice code={haveOffersFailed ? undefined : "search.noresult.title"} />
      )}
      {config.isVok ? (
        <>
          <Message tagName="div" code="tfc.smallText" className="contentbox smallprint" />
          <StoreSearch />
        </>
      ) : (
        <LinkList links={[{ code: "tfc.store.allStores", href: "subsidiaries" }, advantagesLink]} />
      )}
    </AccountPage>
  );
}

// Lets the offers be loaded before the page is drawn. With offers of the present month in the
// store, the page then starts no request of its own.
MonthlyOffers.fetchData = (store: ShopStore) => store.dispatch(getMonthlyOffers());

/**
 * Mounted only once loading has ended, so the slider starts with the final offers and can open at
 * the linked one.
 */
function Offers({ offers, offerKey }: { offers: MonthlyOffer[]; offerKey?: string }) {
  // An unknown or absent key gives -1, which is raised to 0, the first offer.
  const linkedOffer = offers.findIndex(({ pk }) => pk === offerKey);
  return (
    <CustomSlider initialSlide={Math.max(linkedOffer, 0)}>
      {offers.map((offer) => (
        <MonthlyOfferItem key={offer.pk} offer={offer} />
      ))}
    </CustomSlider>
  );
}

/**
 * A postal code that is found goes into the store, from which the field is filled again. A
 * received position leads straight to the page of subsidiaries instead.
 */
function StoreSearch() {
  const { history } = useAppContext();
  const dispatch = useAppDispatch();
  const postalCode = useAppSelector(({ common }) => common.postalCode);
  return (
    <div className="contentbox">
      <Headline type="h2" code="tfc.store.find" />
      <PostalCodeSearch
        postalCode={postalCode}
        locationSearchButtonMessageCode="tfc.store.search"
        callImmediately={false}
        onPostalCodeSet={(found) => dispatch(setPostalCodeAction(found))}
        onPositionReceived={() => history.push("/subsidiaries")}
      />
    </div>
  );
}
