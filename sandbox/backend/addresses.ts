/*
 * Serves a customer's address book for the country of the call, and the personal data that are put
 * together from it. Handlers fetch the book with `addressBookOf` and change it in place, without a
 * separate save. A sent address passes `readAddress` first, is then added or merged into a stored
 * one, and `setDefaults` comes last because it needs the id. The book keeps its defaults as ids,
 * not as copies, so an edited address stays the default.
 */
import { randomUUID } from "node:crypto";
import type {
  AccountAddressBook,
  AddressRecord,
  PersonalDataAnswer,
  StoredAddress,
} from "@core/account/types";
import { deviceClock } from "@core/dates/datePattern";
import { type CountryCode, countryConfiguration } from "@sandbox/data/countries";
import { type AddressBook, addressBookOf, type Customer } from "@sandbox/data/customers";
import { loggedInCustomer } from "./account";
import { record } from "./bodies";
import { type Call, type Family, text } from "./endpoints";
import { notFound } from "./failures";
import { addressErrors, birthdayOf, refuse, taxNumbersOf, textsOf } from "./fieldChecks";

/** The address book; its default payment address and the birthday are the personal data. */
export const addresses: Family = ({ v1 }) => {
  v1.get<AccountAddressBook>("/account/addresses", (call) =>
    addressBookOf(loggedInCustomer(call), call.country),
  );

  v1.get<PersonalDataAnswer>("/account/addresses/defaultAddress", (call) => {
    const customer = loggedInCustomer(call);
    const { addresses, defaultPaymentAddress } = addressBookOf(customer, call.country);
    const home = addresses.find(({ id }) => id === defaultPaymentAddress);
    // `home` is spread after `email`, so an email of the address replaces that of the account.
    // Without a default address the spread adds nothing, and only email and birthday remain.
    return {
      email: customer.email,
      ...home,
      addressModelPk: home?.id,
      dateOfBirth: writtenBirthday(call.country, customer),
    };
  });

  v1.post("/account/addresses/add", (call) => {
    const book = addressBookOf(loggedInCustomer(call), call.country);
    // The arguments are worked out from the inside: a wrong address throws in `readAddress` before
    // the book has changed.
    setDefaults(book, addAddress(book, readAddress(call.country, record(call.body.address))), call.body);
  });

  v1.post<StoredAddress & PersonalDataAnswer>("/account/addresses/edit", (call) => {
    const { body, country } = call;
    const customer = loggedInCustomer(call);
    const book = addressBookOf(customer, country);
    // A refused address or an unknown id throws here, before birthday and defaults are touched.
    const stored = storeAddress(book, call);
    const sent = record(body.address);
    // `in` tells a field that was left out from one sent empty: the first keeps the stored
    // birthday, the second goes through `birthdayOf`.
    if ("dateOfBirth" in sent) customer.birthday = birthdayOf(country, sent);
    setDefaults(book, stored, body);
    // The two defaults are booleans in the answer, though the book holds ids under the same names.
    // The birthday is written anew from the customer, not echoed from the form.
    return {
      ...stored,
      addressModelPk: stored.id,
      dateOfBirth: writtenBirthday(country, customer),
      defaultPaymentAddress: book.defaultPaymentAddress === stored.id,
      defaultShippingAddress: book.defaultShippingAddress === stored.id,
      missingPhoneNumber: lacksPhoneNumber(book),
    };
  });
};

/** The carrier calls before a delivery; a number at either default address will do. */
export function lacksPhoneNumber({ addresses, defaultPaymentAddress, defaultShippingAddress }: AddressBook) {
  // A number at an address that is neither default does not count, and `phone2` is not looked at.
  // An empty book lacks a number too.
  return !addresses.some(
    ({ id, phone1 }) => phone1 && [defaultPaymentAddress, defaultShippingAddress].includes(id),
  );
}

/** The address that a form has sent; refuses a wrong one by its fields. */
export function readAddress(country: CountryCode, sent: Record<string, unknown>): AddressRecord {
  refuse(addressErrors(sent));
  // Fields are picked by name, so an `id` in the form is left behind and cannot replace that of a
  // stored address. Without a country the one of the call is used, "at" becoming "AT".
  return {
    ...textsOf(sent, ["gender", "title", "company", "streetNumber", "additional", "floor"]),
    ...textsOf(sent, ["phone1", "phone2", "email", "tarifcardNr"]),
    firstname: text(sent.firstname).trim(),
    lastname: text(sent.lastname).trim(),
    street: text(sent.street).trim(),
    postalcode: text(sent.postalcode).trim(),
    town: text(sent.town).trim(),
    country: (text(sent.country) || country).toUpperCase(),
    lift: sent.lift === true,
    salesTaxNumbers: taxNumbersOf(sent),
  };
}

/** The first address of a book becomes both of its defaults. */
export function addAddress(book: AddressBook, address: AddressRecord): StoredAddress {
  // `id` comes after the spread, so the new one wins over whatever the address brings.
  const stored = { ...address, id: randomUUID() };
  book.addresses.push(stored);
  book.defaultPaymentAddress ??= stored.id;
  book.defaultShippingAddress ??= stored.id;
  return stored;
}

/** A change of the defaults brings no address, and the first personal data of a new customer no id. */
function storeAddress(book: AddressBook, { body, country }: Call): StoredAddress {
  const sent = body.address ? readAddress(country, record(body.address)) : undefined;
  // In an empty book there is nothing to look up, so `body.id` is ignored. Without an address an
  // empty book ends in `notFound` below.
  if (sent && book.addresses.length === 0) return addAddress(book, sent);
  const stored = book.addresses.find(({ id }) => id === body.id);
  if (!stored) throw notFound(`address ${text(body.id)}`);
  // Merges into the object that the book holds, which keeps its id. An undefined `sent` changes
  // nothing.
  return Object.assign(stored, sent);
}

function setDefaults(book: AddressBook, { id }: StoredAddress, flags: Call["body"]) {
  // Only a literal true moves a default. False does not clear one; it stays until another address
  // takes it.
  if (flags.defaultPaymentAddress === true) book.defaultPaymentAddress = id;
  if (flags.defaultShippingAddress === true) book.defaultShippingAddress = id;
}

function writtenBirthday(country: CountryCode, { birthday }: Customer): string | undefined {
  if (!birthday) return undefined;
  const { year, month, day } = deviceClock(birthday);
  // The pattern's placeholders are filled one by one, with month and day padded to two digits: 14
  // June 1979 in "dd.MM.yyyy" becomes "14.06.1979".
  return countryConfiguration(country)
    .configuration.dateFormat.replace("yyyy", String(year))
    .replace("MM", String(month).padStart(2, "0"))
    .replace("dd", String(day).padStart(2, "0"));
}
