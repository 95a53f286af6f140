/** Features that the shop asks for by name: one code for each setting. */
const named: Record<string, boolean> = {
  amazonPay: true,
  amazonpayDeliveryDifferentAddress: true,
  amazonpayPayAsCompany: true,
  // Switches tracking off for good, for apps with a consent screen of their own.
  appSettings: false,
  canonicalLink: true,
  checkout: true,
  configurator: true,
  cookieNotice: true,
  coupons: true,
  dudezIvozu: true,
  footerAgb: true,
  footerImprint: true,
  footerNewsletter: true,
  footerPriceDisclaimer: true,
  footerPrivacy: true,
  footerSaleTerms: true,
  frontpageTopcategories: true,
  gdpr: true,
  listingSavedAmount: true,
  mainmenuVouchers: true,
  nativeUpdateCheck: true,
  newsletter: true,
  // Sends a device's first start through the welcome screens.
  onboarding: false,
  orderDetails: true,
  orderstatusAppointment: true,
  orderstatusNew: true,
  productAvailability: true,
  pushNotifications: true,
  ratings: true,
  reservation: true,
  "sharing.email": true,
  "sharing.facebook": true,
  "sharing.instagram": true,
  "sharing.pinterest": true,
  "sharing.twitter": true,
  "sharing.whatsApp": true,
  showBrandsWithoutPicture: true,
  showNoAccumulationMessage: true,
  tracking: true,
  trustmarkHandelsverband: true,
  wishlist: true,
};

const settings = ["dornmobile.native", "dornmobile.web", "dorncore.native", "dorncore.web"];

/** Every feature code and whether it is on when the shop opens. */
export const features: Record<string, boolean> = {
  ...Object.fromEntries(
    settings.flatMap((setting) =>
      Object.entries(named).map(([name, enabled]) => [`${setting}.${name}`, enabled]),
    ),
  ),
  "dorncore.rating.captcha.enabled": true,
  "dorncore.ratings.enabled": true,
  "dorncore.responsive.product.availability.check": true,
  "dudivev.contact.center.ringback.shown": true,
  // On, the account lists only the orders of the online shop, in a plainer form.
  "responsive.order.enabled": false,
  "sharedcomp.productdetail.availability.showOnlineShop": true,
};

/** These lead to screens that only the phone app draws. */
const appOnly = [
  "dornmobile.web.orderDetails",
  "dornmobile.web.ratings",
  "dorncore.web.orderDetails",
  "dorncore.web.ratings",
  "dorncore.ratings.enabled",
  "dorncore.responsive.product.availability.check",
];

/** The switches as the web shop is told them. */
export const inWebShop = (switches: Record<string, boolean>) => ({
  ...switches,
  ...Object.fromEntries(appOnly.map((code) => [code, false])),
});

/** A feature's code in every setting; a full code stands for itself. */
export const codesOfFeature = (name: string) =>
  name in named ? settings.map((setting) => `${setting}.${name}`) : [name];

/** The name that a feature has in all settings. */
export const featureName = (code: string) =>
  Object.keys(named).find((name) => codesOfFeature(name).includes(code)) ?? code;
