import type { AddressRecord } from "@core/account/types";
import type { CmsComponent, RestSeoDTO } from "@core/cms/types";
import type { Media } from "@core/urls/media";

/** All by which the programme knows a holder. From the device's storage a number may be one, or both missing. */
export interface TarifoData {
  tfNr: string | number | null;
  lastname: string | null;
}

type Postal = "street" | "streetNumber" | "floor" | "postalcode" | "town" | "country";
type Personal = "gender" | "title" | "firstname" | "lastname" | "company" | "salesTaxNumbers";

/** A holder's data as the back end sends them, under the names of the card forms. */
export type HolderAnswer = Partial<Pick<AddressRecord, Personal | Postal>> & {
  /** As in "Fri Mar 07 00:00:00 CET 1980". */
  dateOfBirth?: string;
  elevatorAvailable?: boolean;
  addressAddon?: string;
  phone?: string;
  phoneAlternative?: string;
  /** The e-mail address. */
  userid?: string;
};

/** The same, ready to fill a form. */
export interface HolderRecord {
  form?: Omit<HolderAnswer, "dateOfBirth"> & { dateOfBirth?: Date; number?: TarifoData["tfNr"] };
}

export interface ActivationAnswer {
  form: { number: string; tfLastName: string };
}

export interface ChangeDataAnswer {
  form: { number: string; lastname: string };
}

/** The time for which there are offers, as two points in time. */
export interface TarifoPeriod {
  start?: string;
  end?: string;
}

export interface OfferMonth {
  year: number;
  /** From 0 for January. */
  month: number;
}

export interface MonthlyOffer {
  pk: string;
  /** Markup, like the description. */
  title?: string;
  description?: string;
  /** A price of 0 is not shown. */
  originalPrice?: number;
  offerPrice?: number;
  numberOfAsterisks?: number;
  mainPicture?: Media;
}

/** The content page with the card's vouchers: slots hold containers, and those hold the vouchers. */
export interface VoucherPage {
  restSeoDTO?: RestSeoDTO;
  contentSlots?: CmsComponent[];
}
