/*
 * Declares the screens of the shop as components whose code is imported on demand, so that loading
 * this list does not load the screens. Every entry pairs a chunk name with a function that imports
 * the module, and passes through `asyncComponentFactory`, directly or by one of the two helpers.
 * Entries that need an option such as `hasAnchors`, `isMainScreen` or `hasOwnFrame` call the
 * factory themselves, since the helpers do not hand these on. The order matters where one screen
 * names another as the one it leads to: the target has to be declared first.
 */
import { withBrowserOnly } from "@app/hoc/withBrowserOnly";
import { asyncComponentFactory } from "./asyncComponentFactory";
import type { Screen } from "./RouteConfig";

/**
 * The shape that `import()` yields for a module whose default export is the screen. A module that
 * only has named exports does not fit, and `Props` is inferred from that default export.
 */
type Load<Props> = () => Promise<{ default: Screen<Props> }>;

/** A chunk of its own, loaded when the screen is first drawn. */
const onDemand = <Props extends object>(
  chunkName: string,
  load: Load<Props>,
  leadsTo?: Pick<Screen, "loadScreen">,
) => asyncComponentFactory({ chunkName, load, leadsTo });

/** The same, with the loading indicator in its place on the server. */
const onDemandInBrowser = <Props extends object>(chunkName: string, load: Load<Props>) =>
  withBrowserOnly(onDemand(chunkName, load), true);

// Content
export const CategoryNavigation = onDemand(
  "CategoryNavigation",
  () => import("@app/components/navigation/CategoryNavigation"),
);
/**
 * Calls the factory directly because `onDemand` has no parameter for `hasAnchors`.
 */
export const CmsContentPage = asyncComponentFactory({
  chunkName: "CmsContentPage",
  // The import stands inside a function, so the module is requested when the function is called
  // and not when this list is evaluated.
  load: () => import("@app/components/cms/screens/CmsContentPage"),
  hasAnchors: true,
});
/**
 * The chunk name is spelled `SharedCMSPage`, unlike the constant and the module. Search for the
 * string itself when you follow a chunk back to its screen.
 */
export const SharedCmsPage = onDemandInBrowser(
  "SharedCMSPage",
  () => import("@app/components/shared/SharedCmsPage"),
);
/**
 * Does by hand what `onDemandInBrowser` does, including the `true` for the loading indicator,
 * because that helper cannot pass on `hasAnchors`.
 */
export const HelpCenterRoutes = withBrowserOnly(
  asyncComponentFactory({
    chunkName: "Helpcenter",
    load: () => import("@app/components/cms/helpcenter/HelpCenterRoutes"),
    hasAnchors: true,
  }),
  true,
);

// Products
export const ProductDetails = asyncComponentFactory({
  chunkName: "ProductDetails",
  // `ProductListing` below hands this component over as its `leadsTo` while the list is being
  // evaluated. Moved beneath it, the constant would be read before it is initialized and the whole
  // module would throw.
  load: () => import("@app/components/productdetails/ProductDetails"),
  isMainScreen: true,
});
export const ProductScannerList = onDemandInBrowser(
  "ProductScanner",
  () => import("@app/components/productscanner/ProductScannerList"),
);
export const ProductServiceInfo = onDemand(
  "ProductServiceInfo",
  () => import("@app/components/productdetails/ProductServiceInfo"),
);
export const ProductDeliveryInfo = onDemand(
  "ProductDeliveryInfo",
  () => import("@app/components/productdetails/ProductDeliveryInfo"),
);
export const ProductRatings = onDemand(
  "ProductRatings",
  () => import("@app/components/ratings/ProductRatings"),
);
export const SubmitProductRating = onDemand(
  "SubmitProductRating",
  () => import("@app/components/ratings/SubmitProductRating"),
);
export const ProductZoom = onDemand(
  "ProductZoom",
  () => import("@app/components/productdetails/ProductZoom"),
);
/**
 * Has to stay above `SchnaeppchenListing`, which takes it as the screen it leads to.
 */
export const SchnaeppchenDetails = onDemand(
  "SchnaeppchenDetails",
  () => import("@app/components/schnaeppchen/SchnaeppchenDetails"),
);

// Listings
export const ProductListing = onDemand(
  "ProductListing",
  () => import("@app/components/productlisting/ProductListing"),
  ProductDetails,
);
export const FacetsRoutes = onDemandInBrowser(
  "FacetsRoutes",
  () => import("@app/components/facets/FacetsRoutes"),
);
export const SchnaeppchenListing = onDemand(
  "SchnaeppchenListing",
  () => import("@app/components/schnaeppchen/SchnaeppchenListing"),
  SchnaeppchenDetails,
);
/**
 * Imports the same module as `FacetsRoutes` under a chunk name of its own. A change to that
 * module's default export therefore reaches both the product and the `Schnaeppchen` facets.
 */
export const SchnaeppchenFacetsRoutes = onDemandInBrowser(
  "SchnaeppchenFacetsRoutes",
  () => import("@app/components/facets/FacetsRoutes"),
);

// Search, themes and brochures
export const SearchContainer = asyncComponentFactory({
  chunkName: "Search",
  // `isMainScreen` is set for this screen, `ProductDetails` and `CheckoutRoutes`; it is the reason
  // why these three do without the helper.
  load: () => import("@app/components/search/Search"),
  isMainScreen: true,
});
export const Brochures = onDemand("Brochures", () => import("@app/components/brochures/Brochures"));
export const Inspiration = onDemandInBrowser(
  "Inspiration",
  () => import("@app/components/inspiration/Inspiration"),
);
export const ThemeNavigation = onDemand(
  "ThemeNavigation",
  () => import("@app/components/themes/ThemeNavigation"),
);
export const ThemeDetails = onDemand("ThemeDetails", () => import("@app/components/themes/ThemeDetails"));

// Stores
export const ProductAvailabilityInfo = onDemand(
  "ProductAvailabilityInfo",
  () => import("@app/components/productdetails/ProductAvailabilityInfo"),
);
/**
 * Unlike the other screens from `components/shared` in this list, this one is not wrapped for the
 * browser only.
 */
export const SharedProductAvailabilityInfo = onDemand(
  "SharedProductAvailabilityInfo",
  () => import("@app/components/shared/SharedProductAvailabilityInfo"),
);
export const Subsidiaries = onDemand(
  "Subsidiaries",
  () => import("@app/components/subsidiaries/Subsidiaries"),
);
/**
 * Of the three `Subsidiaries` screens only the map is kept to the browser; on the server the
 * indicator takes its place.
 */
export const SubsidiariesMap = onDemandInBrowser(
  "SubsidiariesMap",
  () => import("@app/components/subsidiaries/SubsidiariesMap"),
);
export const SubsidiaryDetails = onDemand(
  "SubsidiaryDetails",
  () => import("@app/components/subsidiaries/SubsidiaryDetails"),
);
export const Restaurants = onDemand("Restaurants", () => import("@app/components/restaurant/Restaurants"));

// Checkout
export const CheckoutRoutes = asyncComponentFactory({
  chunkName: "CheckoutRoutes",
  // `CartOverview` below names this component as its `leadsTo`, so the declaration has to come
  // before it.
  load: () => import("@app/components/checkout/CheckoutRoutes"),
  isMainScreen: true,
});

// Cart, wish list and reservation
export const CartOverview = onDemand(
  "CartOverview",
  () => import("@app/components/cart/CartOverview"),
  CheckoutRoutes,
);
export const CartStoreSelection = onDemand(
  "CartStoreSelection",
  () => import("@app/components/cart/CartStoreSelection"),
);
export const ReservationRoutes = onDemandInBrowser(
  "ReservationRoutes",
  () => import("@app/components/reservation/ReservationRoutes"),
);
export const WishlistOverview = onDemandInBrowser(
  "WishlistOverview",
  () => import("@app/components/wishlist/WishlistOverview"),
);

// Account, newsletter and push messages
export const AccountRoutes = onDemand("Account", () => import("@app/components/account/AccountRoutes"));
/**
 * Shares the chunk name `Account` with `AccountRoutes` although each loads a module of its own, so
 * the name alone does not tell the two apart.
 */
export const Account = onDemand("Account", () => import("@app/components/account/Account"));
export const Newsletter = onDemand("Newsletter", () => import("@app/components/newsletter/Newsletter"));
/**
 * Kept to the browser, while `Newsletter` itself goes through plain `onDemand`.
 */
export const NewsletterStatus = onDemandInBrowser(
  "NewsletterStatus",
  () => import("@app/components/newsletter/NewsletterStatus"),
);
export const NotificationsOverview = onDemandInBrowser(
  "NotificationsOverview",
  () => import("@app/components/notifications/NotificationsOverview"),
);

// Orders of the account
export const SharedOrderOverviewPage = onDemandInBrowser(
  "OrderOverview",
  () => import("@app/components/shared/SharedOrderOverviewPage"),
);
export const SharedOrderDetailPage = onDemandInBrowser(
  "OrderDetail",
  () => import("@app/components/shared/SharedOrderDetailPage"),
);
export const SharedOnlineOfflineOrderOverviewPage = onDemandInBrowser(
  "OnlineOfflineOrderOverview",
  () => import("@app/components/shared/SharedOnlineOfflineOrderOverviewPage"),
);
export const SharedOnlineOfflineOrderDetailPage = onDemandInBrowser(
  "OnlineOfflineOrderDetail",
  () => import("@app/components/shared/SharedOnlineOfflineOrderDetailPage"),
);

// Price card and onboarding
export const OnboardingRoutes = withBrowserOnly(
  asyncComponentFactory({
    chunkName: "Onboarding",
    // The only entry with `hasOwnFrame`. As with the help center, the wrapper is written out
    // because `onDemandInBrowser` takes no options.
    load: () => import("@app/components/onboarding/OnboardingRoutes"),
    hasOwnFrame: true,
  }),
  true,
);
export const MonthlyOffers = onDemand(
  "MonthlyOffers",
  () => import("@app/components/monthlyoffers/MonthlyOffers"),
);
export const TarifoRoutes = onDemandInBrowser("Tarifo", () => import("@app/components/tarifo/TarifoRoutes"));
export const VoucherRoutes = onDemandInBrowser(
  "VoucherRoutes",
  () => import("@app/components/voucher/VoucherRoutes"),
);

// Order status
export const OrderHeaderlessStatusRoutes = onDemandInBrowser(
  "OrderHeaderlessStatus",
  () => import("@app/components/orderstatus/OrderHeaderlessStatusRoutes"),
);
export const OrderStatusRoutes = onDemandInBrowser(
  "Orderstatus",
  () => import("@app/components/orderstatus/OrderStatusRoutes"),
);

// Contact center
export const SharedContactCenterRoutes = onDemandInBrowser(
  "ContactCenter",
  () => import("@app/components/shared/SharedContactCenterRoutes"),
);

// Appointments
export const CmsTimendoComponent = onDemandInBrowser(
  "CmsAppointment",
  () => import("@app/components/cms/timendo/CmsTimendoComponent"),
);
