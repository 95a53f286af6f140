/** The code of one article of every kind that the shop treats in a way of its own. */
export const samples = {
  /** Small, in stock, and with nothing special about it. */
  parcel: "29020101",
  /** Comes by carrier, and can be assembled. */
  bulky: "21040101",
  reduced: "21020101",
  withPriceNote: "21010301",
  new: "21010201",
  bestPrice: "21050101",
  liveShopping: "21030201",
  inCampaign: "22030401",
  /** Its wider size is not made in yellow. */
  twoAxes: "21010102",
  withoutVariants: "28030401",
  configurable: "23030101",
  pricedByArea: "29010201",
  withEnergyLabel: "24020101",
  withBrandTerms: "22010101",
  withVideo: "21010401",
  withDataSheets: "23010301",
  madeToOrder: "21011401",
  withSeries: "22030101",
  withoutSeries: "21030101",
  manyRatings: "23020101",
  fewRatings: "22020401",
  noRatings: "23040101",
  ratingsDisabled: "27030101",
  onlineOnly: "21020201",
  storeOnly: "21060101",
  soldOut: "21010204",
  bargain: "90010101",
  soldBargain: "90010103",
};

export const sampleCategories = {
  /** Fills more than three pages. */
  long: "C1C1C2",
  short: "C1C3",
  /** Out of season. */
  empty: "C7C4",
};
