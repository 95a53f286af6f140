import type { Config } from "@core/configuration/configuration";
import type { AddressLayout } from "./addressLayout";

/** What each form of a stored address holds. Those that it does not show are sent back as they came. */
export const postalFields = [
  "gender",
  "title",
  "firstname",
  "lastname",
  "street",
  "streetNumber",
  "floor",
  "lift",
  "additional",
  "postalcode",
  "town",
  "company",
  "phone1",
  "phone2",
  "email",
] as const;

/** To whom and where goods go: the upper rows of an address, in the address book and in the checkout. */
export const postalRows = ({ isVok }: Config): AddressLayout => [
  "gender",
  "title",
  "firstname",
  "lastname",
  ["street", "streetNumber"],
  isVok && ["floor", "lift"],
  isVok && "additional",
  ["postalcode", "town"],
  "company",
];
