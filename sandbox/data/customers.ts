import type { AccountAddressBook, AddressRecord, StoredAddress } from "@core/account/types";
import type { CountryCode } from "./countries";
import { homeIn, officeIn } from "./homes";

export type AddressBook = AccountAddressBook & { addresses: StoredAddress[] };

export interface Customer {
  email: string;
  password: string;
  alias: string;
  /** May edit texts and clear caches from inside the shop. */
  isEditor: boolean;
  /** A day of the calendar, at midnight of this machine. */
  birthday?: Date;
  /** The card that is linked to the account. */
  priceCard?: { number: string; lastname: string };
  /** Each country's shop keeps a book of its own; read it with `addressBookOf`. */
  addressBooks: Partial<Record<CountryCode, AddressBook>>;
  /** What a country's book holds at first. */
  firstAddresses: (country: CountryCode) => AddressRecord[];
}

export function newCustomer(email: string, password: string): Customer {
  return { email, password, alias: "", isEditor: false, addressBooks: {}, firstAddresses: () => [] };
}

/** The oldest address first. */
export function addressBookOf(customer: Customer, country: CountryCode): AddressBook {
  customer.addressBooks[country] ??= firstBook(customer, country);
  return customer.addressBooks[country];
}

/** The customers that a freshly opened shop knows. */
export function sampleCustomers(): Customer[] {
  return [
    sample(
      { gender: "FEMALE", firstname: "Mia", lastname: "Muster" },
      (country) => [homeIn(country), officeIn(country)],
      {
        // A day on which Prague's clocks were ahead of Vienna's.
        birthday: new Date(1979, 5, 14),
      },
    ),
    sample(
      { gender: "MALE", title: "DR", firstname: "Paul", lastname: "Preis" },
      (country) => [homeIn(country), homeIn(abroad(country))],
      {
        birthday: new Date(1980, 2, 7),
        priceCard: { number: "1234567890123", lastname: "Preis" },
      },
    ),
    sample(
      { gender: "FEMALE", firstname: "Eva", lastname: "Edler" },
      (country) => [{ ...homeIn(country), phone1: undefined, company: "Edler Text" }],
      {
        birthday: new Date(1991, 10, 23),
        isEditor: true,
      },
    ),
    sample({ gender: "MALE", firstname: "Tom", lastname: "Fern" }, (country) => [homeIn(abroad(country))], {
      birthday: new Date(1968, 0, 30),
    }),
  ];
}

type Person = Pick<AddressRecord, "gender" | "title"> & { firstname: string; lastname: string };

function sample(
  person: Person,
  homes: (country: CountryCode) => Omit<AddressRecord, keyof Person>[],
  own: Partial<Customer>,
): Customer {
  const name = person.firstname.toLowerCase();
  const email = `${name}@example.org`;
  return {
    ...newCustomer(email, `${name}-sandbox-1`),
    alias: person.firstname,
    firstAddresses: (country) => homes(country).map((home) => ({ ...person, ...home, email })),
    ...own,
  };
}

const abroad = (country: CountryCode): CountryCode => (country === "hr" ? "at" : "hr");

function firstBook({ firstAddresses }: Customer, country: CountryCode): AddressBook {
  const addresses = firstAddresses(country).map((address, place) => ({
    ...address,
    id: `${(address.firstname ?? "").toLowerCase()}-${country}${place > 0 ? `-${place + 1}` : ""}`,
  }));
  return { addresses, defaultPaymentAddress: addresses[0]?.id, defaultShippingAddress: addresses[0]?.id };
}
