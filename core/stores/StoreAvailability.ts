/** Where a product can be had near a postal code. */
export interface StoreAvailabilityAnswer {
  selfServiceDataList: StoreAvailability[];
  /** "ONLINEAVAILABLE" when the online shop sells it. */
  availabilityStatus?: string;
}

/** One product in one store. */
export interface StoreAvailability {
  code?: string;
  /** What the list sorts by; it shows the name of `pointOfService`. */
  name?: string;
  restType?: string;
  pointOfService?: {
    code?: string;
    name?: string;
    restType?: string;
    address?: { formattedAddress?: string };
  };
  /** 0 when the store has none, below 2 when it has few. */
  inSubsidiaryStockStatus?: number;
  /** Orders the stock: the greater, the better. */
  formattedSubsidiaryStockStatusIndex?: number;
  /** Department or floor in which the product stands. */
  formattedFloor?: string;
  /** Orders the time until it can be collected. */
  inSubsidiaryReorderTimeIndex?: number;
  /** That time in words. */
  selfServiceDeliveryTime?: string;
  /** Kilometres. */
  distance?: number;
}
