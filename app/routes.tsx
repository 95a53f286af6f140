/*
 * Builds the table from addresses to screens for one shop, whose configuration supplies the local
 * words for categories, themes and order status. Two areas stand on their own; everything else is
 * nested in AppContainer. Some entries draw a screen directly, some hand it to a wrapper that
 * decides whether it is shown, and others only redirect from an older or foreign form of an
 * address. A redirect goes through the table again, so its target has to reach an entry that
 * draws, or it would go round in circles.
 */
import type { Config } from "@core/configuration/configuration";
import type { RouteMatch } from "@core/router/matchPath";
import { Redirect } from "@core/router/Redirect";
import { AppContainer } from "./components/app/AppContainer";
import { CmsPage } from "./components/cms/screens/CmsPage";
import { FrontPage } from "./components/cms/screens/FrontPage";
import { Error404 } from "./components/error/Error404";
import { Error500 } from "./components/error/Error500";
import { withBrowserOnly } from "./hoc/withBrowserOnly";
import { AuthenticatedRoute } from "./routing/AuthenticatedRoute";
import { CartRoute } from "./routing/CartRoute";
import { FeatureFlagRoute } from "./routing/FeatureFlagRoute";
import type { RouteConfig, ScreenProps } from "./routing/RouteConfig";
import * as screens from "./routing/screens";

/**
 * The address must end in digits: "123" and "sofa-blue-123" fit, "sofa" does not. The ".*" also
 * runs across slashes, so "search/v_brand-12" would fit as well, which is why the entries for
 * /p/search stand before the product's.
 */
const PRODUCT = "/p/:productUrlParam(.*-\\d+|\\d+)";
/** A category code ends in "-", a C, a digit, and more digits and Cs. */
const CATEGORY = "/:category(.*-[cC][0-9][cC0-9]*)";
/**
 * Takes the whole rest of the address, slashes included, as one parameter. It may be missing, in
 * which case the parameter is undefined; the redirects that use it therefore default it to an
 * empty text.
 */
const FACETS = "/:facets(.*)?";

/** Comes back from the configurator; the product screen finishes its work. */
const ConfigurationFinished = withBrowserOnly(
  ({ match, location }: ScreenProps) => (
    <Redirect
      to={`/p/${match.params.productCode}${location.search}`}
      state={{ configuratorRedirect: true }}
    />
  ),
  true,
);

/** The map of screens; the first entry that matches an address is drawn. */
export function createRoutes(config: Config): RouteConfig[] {
  // The entry for "/" is not exact and fits every address, so the areas without the frame have to
  // come before it. The tests also pick the framed routes as the last entry.
  return [
    { path: "/onboarding", component: screens.OnboardingRoutes },
    { path: "/orderHeaderlessStatus", component: screens.OrderHeaderlessStatusRoutes },
    { path: "/", component: AppContainer, routes: createFramedRoutes(config) },
  ];
}

/**
 * Matching stops at the first hit, so a narrow pattern must stand before a wider one that would
 * also fit.
 */
function createFramedRoutes(config: Config): RouteConfig[] {
  // The words are put into the path patterns as they are, so they must not contain characters with
  // a meaning there, such as brackets or a colon.
  const categories = config.route("categories");
  const themes = config.route("themes");
  // Unlike the other two words, this one causes no redirect: the local and the English address
  // both draw the order status.
  const orderstatus = config.route("orderstatus");

  // Some places where the order counts: /account/newsletter before /account, /subsidiaries/map
  // before the store code, /s/facets before the filters of /s, and /h/facets and /h/search before
  // the product under /h. The bare category comes near the end because its pattern runs across
  // slashes: it would take "/hs/sofas-c12" as a category named "hs/sofas-c12" and draw the wrong
  // listing. The last entry catches whatever is left.
  return [
    { path: "/", exact: true, component: FrontPage },
    { path: "/account/newsletter", exact: true, render: () => <Redirect to="/newsletter" /> },
    { path: "/account", component: screens.AccountRoutes },
    { path: "/brochures", exact: true, component: screens.Brochures },
    {
      path: "/cart",
      exact: true,
      component: screens.CartOverview,
      // CartRoute gets the screen and may lead elsewhere instead; in the tests /cart ends at the
      // front page. The screen is named twice in such entries, and both places have to change
      // together.
      render: (route) => <CartRoute {...route} component={screens.CartOverview} />,
    },
    {
      path: "/cart/mycart",
      exact: true,
      component: screens.Account,
      // Although it lies below /cart, this address goes through AuthenticatedRoute and not
      // CartRoute.
      render: (route) => <AuthenticatedRoute {...route} component={screens.Account} />,
    },
    {
      path: "/cart/options/:productCode/storeselection",
      exact: true,
      component: screens.CartStoreSelection,
      render: (route) => <CartRoute {...route} component={screens.CartStoreSelection} />,
    },
    {
      path: `/(${categories}|${categories}/|categories)`,
      exact: true,
      component: screens.CategoryNavigation,
      // Compares the whole matched address because the closing slash counts: with the word
      // "kategorien", both /kategorien and /categories lead to /kategorien/, and only that one is
      // drawn.
      render: (route) =>
        route.match.url === `/${categories}/` ? (
          <screens.CategoryNavigation {...route} />
        ) : (
          <RedirectWithQuery {...route} to={`/${categories}/`} />
        ),
    },
    {
      path: `/(${categories}|categories)/:categoryCode`,
      exact: true,
      component: screens.CategoryNavigation,
      // The first group holds the word that was used. With "kategorien", /categories/123?x=1 leads
      // to /kategorien/123?x=1. Where the local word is "categories" itself, the comparison holds
      // at once and nothing redirects to itself.
      render: (route) =>
        route.match.params[0] === categories ? (
          <screens.CategoryNavigation {...route} />
        ) : (
          <RedirectWithQuery {...route} to={`/${categories}/${route.match.params.categoryCode}`} />
        ),
    },
    {
      path: "/(c|c/content|cmspage|cmspage/code)",
      exact: true,
      // These addresses name no page, so they lead to the content screen, without their query. The
      // entry has to precede /c/:code, which would take "content" for a page's code.
      render: () => <Redirect to="/content" />,
    },
    // The second as in the desktop shop, to which the links of editors lead.
    movedWithQuery("/(cmspage/code|cms/page)/:code", ({ code }) => `/c/${code}`),
    { path: "/content", exact: true, component: screens.CmsContentPage },
    {
      path: "/c/:code",
      exact: true,
      component: CmsPage,
      // The entry has to be exact, or it would also take /c/:code/appointment, which comes after
      // it.
      render: (route) => <CmsPage {...route} showTitle={false} />,
    },
    { path: "/c/:code/appointment", component: screens.CmsTimendoComponent },
    { path: "/timendo/cancel/:storeId?/:appointmentId?", component: screens.CmsTimendoComponent },
    { path: "/timendo/new/:storeId?/:areaId?", component: screens.CmsTimendoComponent },
    { path: "/timendo/pds/:masterAreaId?/:productCode", component: screens.CmsTimendoComponent },
    { path: "/testcmspage/:code", exact: true, component: screens.SharedCmsPage },
    { path: "/checkout", component: screens.CheckoutRoutes },
    { path: "/(helpcenter|helpcenteroverview)", component: screens.HelpCenterRoutes },
    { path: "/inspiration/:themeCode", exact: true, component: screens.Inspiration },
    { path: "/kontaktcenter", component: screens.SharedContactCenterRoutes },
    { path: "/monthlyoffers/:offerKey?", exact: true, component: screens.MonthlyOffers },
    { path: "/newsletter", exact: true, component: screens.Newsletter },
    { path: "/newslettersubscribed", exact: true, component: screens.NewsletterStatus },
    { path: `/(${orderstatus}|orderstatus)`, component: screens.OrderStatusRoutes },
    {
      path: "/(tarifo|registerpass|orderpass|lostpass|tarifoactivate|tarifoactivateform|tarifochangedata|tarifomerge|tarifozoom)",
      exact: true,
      component: screens.TarifoRoutes,
    },
    { path: "/productscanner", exact: true, component: screens.ProductScannerList },

    // Addresses of products and listings as they were, then as they are.
    movedWithQuery("/products/:code/info", ({ code }) => `/p/${code}`),
    movedWithQuery(
      "/products/:code/(delivery|service|availability|ratings)",
      ({ code, 0: page }) => `/p/${code}/${page}`,
    ),
    movedWithQuery(
      "/products/:productCode/image/:imageHashCode/zoom",
      ({ productCode, imageHashCode }) => `/p/${productCode}/image/${imageHashCode}/zoom`,
    ),
    {
      path: "/products/configurationFinished/:productCode",
      exact: true,
      component: ConfigurationFinished,
    },
    movedWithQuery("/p", () => "/s"),
    movedWithQuery("/products", () => "/s"),
    movedWithQuery("/productlisting", () => "/s"),
    { path: "/s", exact: true, component: screens.ProductListing },
    moved("/productlisting/facets/*", ({ 0: rest }) => `/s/facets/${rest}`),
    moved("/productlisting/facets", () => "/s/facets"),
    moved("/productlisting/*", ({ 0: rest }) => `/s/${rest}`),
    { ...movedWithQuery("/p/facets(/.*)?", ({ 0: rest = "" }) => `/s/facets${rest}`), exact: false },
    { path: "/s/facets", component: screens.FacetsRoutes },
    movedWithQuery(
      `/p/search${CATEGORY}${FACETS}`,
      ({ category, facets = "" }) => `/s/${category}/${facets}`,
    ),
    { path: `/s${CATEGORY}${FACETS}`, component: screens.ProductListing },
    movedWithQuery(`/p/search${FACETS}`, ({ facets = "" }) => `/s/${facets}`),
    { path: `/s${FACETS}`, exact: true, component: screens.ProductListing },

    { path: PRODUCT, exact: true, component: screens.ProductDetails, isOnePage: true },
    { path: `${PRODUCT}/service`, exact: true, component: screens.ProductServiceInfo },
    { path: `${PRODUCT}/delivery`, exact: true, component: screens.ProductDeliveryInfo },
    {
      path: `${PRODUCT}/availability`,
      exact: true,
      component: screens.SharedProductAvailabilityInfo,
      // The flag chooses between two screens for the same address, so the address works whether it
      // is on or off.
      render: (route) => (
        <FeatureFlagRoute
          {...route}
          featureFlag="dorncore.responsive.product.availability.check"
          component={screens.SharedProductAvailabilityInfo}
          fallbackComponent={screens.ProductAvailabilityInfo}
        />
      ),
    },
    {
      path: `${PRODUCT}/ratings`,
      exact: true,
      component: screens.ProductRatings,
      // With the flag off the address behaves like an unknown one. The 404 appears only once the
      // flag's answer is in, not while it is awaited.
      render: (route) => (
        <FeatureFlagRoute
          {...route}
          featureFlag="dorncore.ratings.enabled"
          component={screens.ProductRatings}
          fallbackComponent={Error404}
        />
      ),
    },
    {
      path: `${PRODUCT}/ratings/submit`,
      exact: true,
      component: screens.SubmitProductRating,
      // Uses the same flag as the ratings themselves, so reading and submitting are switched
      // together.
      render: (route) => (
        <FeatureFlagRoute
          {...route}
          featureFlag="dorncore.ratings.enabled"
          component={screens.SubmitProductRating}
          fallbackComponent={Error404}
        />
      ),
    },
    { path: `${PRODUCT}/image/:imageHashCode/zoom`, exact: true, component: screens.ProductZoom },

    movedWithQuery("/h", () => "/hs"),
    movedWithQuery("/schnaeppchen", () => "/hs"),
    movedWithQuery("/schnaeppchenlisting", () => "/hs"),
    movedWithQuery("/schnaeppchenlisting/:category", () => "/hs"),
    { path: "/hs", exact: true, component: screens.SchnaeppchenListing },
    moved("/schnaeppchenlisting/:category/*", ({ 0: rest }) => `/hs/${rest}`),
    { ...movedWithQuery("/h/facets(/.*)?", ({ 0: rest = "" }) => `/hs/facets${rest}`), exact: false },
    { path: "/hs/facets", component: screens.SchnaeppchenFacetsRoutes },
    movedWithQuery(
      `/h/search${CATEGORY}${FACETS}`,
      ({ category, facets = "" }) => `/hs/${category}/${facets}`,
    ),
    { path: `/hs${CATEGORY}${FACETS}`, exact: true, component: screens.SchnaeppchenListing },
    movedWithQuery(`/h/search${FACETS}`, ({ facets = "" }) => `/hs/${facets}`),
    { path: `/hs${FACETS}`, exact: true, component: screens.SchnaeppchenListing },
    { path: "/h/:productUrlParam/image/:imageHashCode/zoom", exact: true, component: screens.ProductZoom },
    { path: "/h/:productUrlParam", exact: true, component: screens.SchnaeppchenDetails },

    { path: "/subsidiaries", exact: true, component: screens.Subsidiaries },
    { path: "/subsidiaries/map", exact: true, component: screens.SubsidiariesMap },
    { path: "/subsidiaries/:subsidiaryCode", exact: true, component: screens.SubsidiaryDetails },
    {
      path: `/(${themes}|themes)`,
      exact: true,
      component: screens.ThemeNavigation,
      // In a shop whose word is "ideje", /themes leads to /ideje. Where the word is "themes", both
      // alternatives are the same and the screen is drawn directly.
      render: (route) =>
        route.match.params[0] === themes ? (
          <screens.ThemeNavigation {...route} />
        ) : (
          <RedirectWithQuery {...route} to={`/${themes}`} />
        ),
    },
    {
      path: `/(${themes}|themes)/:themeCode`,
      exact: true,
      component: screens.ThemeDetails,
      // The same choice as for the overview, with the theme's code carried over to the new
      // address.
      render: (route) =>
        route.match.params[0] === themes ? (
          <screens.ThemeDetails {...route} />
        ) : (
          <RedirectWithQuery {...route} to={`/${themes}/${route.match.params.themeCode}`} />
        ),
    },
    { path: "/push/inbox", exact: true, component: screens.NotificationsOverview },
    { path: "/reservation", component: screens.ReservationRoutes },
    { path: "/restaurants", exact: true, component: screens.Restaurants },
    { path: "/(voucherdetail|voucher)", component: screens.VoucherRoutes },
    { path: "/wishlist", exact: true, component: screens.WishlistOverview },
    { path: `${CATEGORY}${FACETS}`, component: screens.ProductListing },
    { path: "/error/500", exact: true, component: Error500 },
    { path: "/*", component: Error404 },
  ];
}

/** An address that has moved, with everything below it; the query is left behind. */
function moved(path: string, target: (params: RouteMatch["params"]) => string): RouteConfig {
  return { path, render: ({ match }) => <Redirect to={target(match.params)} /> };
}

/** An address that has moved and takes its query along. */
function movedWithQuery(path: string, target: (params: RouteMatch["params"]) => string): RouteConfig {
  // Being exact keeps /products from swallowing /products/123/info. The two entries for facets
  // switch this off; their pattern takes the rest with its leading slash, so "/p/facets/color"
  // gives "/color" and "/p/facets" gives nothing.
  return {
    path,
    exact: true,
    // The route's properties are passed on because the redirect needs the location for its query.
    render: (route) => <RedirectWithQuery {...route} to={target(route.match.params)} />,
  };
}

function RedirectWithQuery({ to, location }: ScreenProps & { to: string }) {
  // The search text brings its own question mark or is empty, so it can simply be appended; the
  // target must therefore have no query of its own. A hash is not carried over.
  return <Redirect to={to + location.search} />;
}
