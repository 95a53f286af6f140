/** A store or a warehouse, as every answer of the back end names it. */
export interface Subsidiary {
  code: string;
  name: string;
  address: StoreAddress;
  /** "WAREHOUSE" marks a warehouse; all else is a store. */
  type?: string;
  /** From the position that was searched: metres as it arrives, kilometres after `convertDistance`. */
  distance?: number | null;
  /** Markup. */
  openingHours?: string;
  /** The store's group in the appointment service; without one it takes no appointments. */
  timendoGroupId?: string;
  /** Where in the store the product of the request is exhibited. */
  location?: string;
  /** The weekly menu of its restaurant, absolute or relative to the image host. */
  subsidiaryMenuCardUrl?: string;
  restType?: string;
}

export interface StoreAddress {
  street: string;
  streetNumber?: string;
  postalcode: string;
  town: string;
  phone1?: string;
  fax?: string;
  email?: string;
  latitude?: number;
  longitude?: number;
}

export interface SubsidiariesAnswer {
  subsidiaries?: Subsidiary[];
}

/** A store and whether it has all, some or none of what the customer wants. */
export interface SubsidiaryAvailability {
  subsidiary: Subsidiary;
  availability: "green" | "orange" | "red";
  restType?: string;
}

export function isWarehouse({ type }: Pick<Subsidiary, "type">): boolean {
  return type === "WAREHOUSE";
}
