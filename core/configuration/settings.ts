import type { HostMatcher } from "./activeProfile";

/** Every setting that the two configuration tables know, as one merged record. */
export interface Settings {
  countryCode: string;
  lang: string;
  countrySuffix?: string;
  /** Country of the active profile; the back end may correct it. */
  country?: string;
  /** Shop title of the host that was matched. */
  title?: string;
  /** Language of the texts; German while absent. */
  iso?: string;
  baseUrlMatchers: HostMatcher[];
  initialState: {
    countryCode: string;
    /** The store that page views report. */
    subsidiary?: string;
  };
  rail: string;
  appName: string;
  localizedRoutes: {
    orderstatus: string;
    themes: string;
    categories: string;
  };
  categoryFacet: string;
  categorySuffixFacet: string;
  parentCategoryFacet: string;
  geoFacet: string;
  schnaeppchenSearchRadius: number;
  schnaeppchenCategory: string;
  rootCategoryCode: string;
  desktopUrlMapperTemplate: string;
  desktopDirectUrlTemplate: string;
  /** Where the trust seal's certificates lie. */
  trustedShopUrl: string;
  cms: {
    frontpage: string;
    contentpage: string;
    navigationroot: string;
    agb: string;
    privacy: string;
    imprint: string;
    saleterms: string;
    thanksComponent: string;
    onboardingIntroSliderContainer: string;
    onboardingRegisterOverview: string;
    orderstatus: string;
    productdetailpage: string;
    addtocartpage: string;
    emptysearchpage: string;
    pageType: {
      productdetailpage: "PRODUCTDETAIL";
      addtocartpage: "ADDTOCART";
      emptysearchpage: "EMPTYSEARCH";
    };
    service: {
      payment: string;
      delivery: string;
      reservable: string;
      payonline: string;
      assembly: string;
    };
    slotOrder: {
      landingpage02: string[];
      tfc_voucher_overview_template: string[];
    };
    maxGridWidth: number;
    numberOfFaqQuestions: number;
    dudezIvozu: string;
    stickyfooter: string;
  };
  featureFlagCodes: {
    ratings: string;
    ratingCaptcha: string;
  };
  featureFlagRefreshInterval: number;
  sessionTimeout: number;
  nativeUpdateCheck: {
    cooldown: number;
  };
  clearSiteCacheTimeout: number;
  clearSiteCacheMaxRetry: number;
  error: {
    500: {
      pollingInterval: string;
    };
  };
  productListingPageSize: number;
  sortings: string[];
  suggestSearchMinChars: number;
  suggestSearchResultCount: number;
  allowEmptySearch: boolean;
  eyeCatchers: {
    offer: boolean;
    sale: boolean;
    new: boolean;
    liveshopping: boolean;
    saved?: boolean;
    bestprice?: boolean;
  };
  onlineOnly: {
    showPromotionMessage: boolean;
    showValidUntilPriceInfo: boolean;
  };
  productcellContainer: {
    recentlyViewedProducts: {
      enabled: boolean;
      maxStored: number;
    };
  };
  productScannerListMaxLength: number;
  dimensionalUnit: string;
  pinCouponPattern: string;
  bcCouponPattern: string;
  baseImageUrl: string;
  baseVideoUrl: string;
  baseDataSheetsUrl: string;
  videoPreset: string;
  defaultImageProtocolPrefix: string;
  srcSetImageSizes: number[];
  breakpoints: {
    xs: number;
    sm: number;
    md: number;
    lg: number;
    xl: number;
    xxl: number;
  };
  dimensions: {
    headerHeight: number;
    subHeaderHeight: number;
    productTileImageHeight: number;
    campaignTileImageHeight: number;
  };
  map: {
    /** Of the maps service. */
    scriptUrl: string;
    icon: string;
    iconWarehouse: string;
    title: string;
  };
  coreDateFormat: string;
  defaultDateFormat: string;
  dateFormat: string;
  cookieSyncDomains: string[];
  pinterestAppId: string;
  virtualTrackingUrlPathElements: string[];
  siteCacheBlacklistedUrlPatterns: string[];
  onlineofflineordersFilter: {
    additionalFilterOptions: {
      value: string;
      label: string;
    }[];
    timespanOptions: {
      value: string;
      label: string;
    }[];
  };
  appStore: {
    android: {
      url: string;
      id: string;
    };
    ios: {
      url: string;
      id: string;
    };
  };
  deviceType: string;
  csrftokenUrl: string;
  defaultTimeout: number;
  checkoutTimeoout: number;
  defaultCacheObject: {
    timestamp: number;
    hoursTillGarbage: number;
    storage: string;
  };
  reduxCaching: {
    common: number;
    productcell: number;
    product: number;
  };
  suggestSearchDefer: number;
  oauthTokenKey: string;
  oauthAnonymousTokenKey: string;
  defaultMapCenter: {
    latitude: number;
    longitude: number;
    zoom: number;
  };
  googleMapLanguageCode: string;
  priceFormat: {
    currency: string;
    showCurrency: boolean;
    leftPositionedCurrency: boolean;
    fractionSeparator: string;
    zeroesAfterFractionSeparator: boolean;
  };
  currency: string;
  displayWarehouses: boolean;
  orderStatusUrl: string;
  trustedShopId: string;
  baseSite: string;
  desktopUrlTerms: {
    subsidiary: string;
    subsidiaries: string;
  };
  pushIconColor: string;
  googleMapsApiKey: string;
  instagramUserId: string;
  logLevel: string;
  nativeTrackingScheme: string;
  gtm: {
    trackToLive: boolean;
    masterGTM: string;
    /** Where another tag manager than the public one lies, without a scheme: "//host:port/gtm.js". */
    host?: string;
  };
  enableBasicAuthDialog: boolean;
  fbAppId: string;
  baseUrl: string;
  desktopBaseUrl: string;
  baseHybrisImageUrl: string;
  tracking: {
    brand: string;
    country: string;
    siteId: string;
  };
  pushNotifications: {
    androidSenderId: string;
  };
  /** Credentials of the shop's two clients at the back end's authorization server. */
  oauthClients: {
    anonymous: { id: string; secret: string };
    user: { id: string; secret: string };
  };
  captcha?: {
    /** Takes the place of the captcha in builds for the phone app. */
    nativeToken?: string;
    /** Of the captcha service. */
    scriptUrl?: string;
    sitekey?: string;
    /** The key for pages whose visitor keeps `magicToken`, which is then sent in place of every answer. */
    testSitekey?: string;
    magicToken?: string;
  };
  /** The shop's account at the provider of the card form. */
  gpn: {
    company: string;
    merchantId: string;
    /** Where the shop's logo lies, and its path there. */
    imageUrl: string;
    logoPath: string;
    /** From where its frame may report, beside the origins of its script and of the payment's address. */
    frameOrigins: string[];
  };
  /** Plays the videos that are named by their id there. */
  videoPlatform: {
    /** The player's page, up to the id. */
    playerUrl: string;
    imageUrl: string;
  };
  onlineOnlyEyecatcher?: boolean;
  orderDetailDefaultImageWidth?: number;
  orderStatusMock?: boolean;
  /** Markup that replaces the built-in loading outline. */
  loadingIndicatorContent?: string;
  native?: boolean;
}
