/*
 * Lets customers log in with a price card, look up its holder, link it to an account, apply for a
 * new one, activate it, change its data or have its number mailed to them. The cards live in a
 * list for each shop, and the handlers change them in place. A customer holds only a copy of the
 * card's number and last name, which link writes. So a handler first reads and checks the form,
 * then changes the card, and links last.
 */
import type { ActivationAnswer, ChangeDataAnswer, HolderAnswer } from "@core/tarifo/types";
import { addressBookOf, type Customer } from "@sandbox/data/customers";
import { holderOf, type PriceCard, samplePriceCards } from "@sandbox/data/priceCards";
import { accountMails } from "@sandbox/texts/accountMails";
import { refusals } from "@sandbox/texts/refusals";
import { loggedInCustomer, register } from "./account";
import { addAddress, readAddress } from "./addresses";
import { type Call, type Family, text } from "./endpoints";
import { Refusal } from "./failures";
import { addressErrors, birthdayOf, passwordErrors, refuse, taxNumbersOf, textsOf } from "./fieldChecks";
import { mailTo } from "./mail";
import { shopMemory } from "./memory";

export const priceCardsOf = shopMemory(samplePriceCards);

/**
 * A new card gets this plus the length of the list: with 5 cards known it is 7000000000005. The
 * numbers stay distinct as long as cards are only ever added to the list.
 */
const FIRST_NEW_NUMBER = 7_000_000_000_000;

export const priceCards: Family = ({ v1 }) => {
  v1.post("/tfc/login", (call) => {
    if (!namedCard(call).isActivated) throw new Refusal([{ message: refusals.cardNotActivated }]);
  });

  // Only the refusal matters here; void keeps the card itself out of the answer.
  v1.post("/tfc/check", (call) => void namedCard(call));

  v1.post<{ form?: HolderAnswer }>("/tfc/user", (call) => {
    const card = namedCard(call);
    return { form: { ...holderOf(card, call.country), dateOfBirth: writtenBirthday(card) } };
  });

  v1.post("/tfc/assign", (call) => link(loggedInCustomer(call), namedCard(call)));

  v1.post("/tfc/register", (call) => {
    const cards = priceCardsOf(call.shop);
    // readHolder stands before accountOfHolder because it refuses a faulty form, and no account
    // should be left behind by one.
    const card = { number: String(FIRST_NEW_NUMBER + cards.length), isActivated: true, ...readHolder(call) };
    const customer = accountOfHolder(call);
    cards.push(card);
    link(customer, card);
    mailTo(call, customer.email, accountMails.newCard, card.number);
  });

  v1.post<ActivationAnswer>("/tfc/activate", (call) => {
    // This form names the present holder in tfLastName, while lastname is the name to be stored.
    // If number or tfLastName is missing, namedCard falls back to its defaults, tfNr and lastname.
    const card = namedCard(call, call.body.number, call.body.tfLastName);
    if (card.isActivated) throw new Refusal([{ message: refusals.cardActivated }]);
    const sent = readHolder(call);
    const customer = accountOfHolder(call);
    // The card is changed in place, so the shop's list has the new holder too. Object.assign runs
    // before link, which therefore copies the new last name.
    link(customer, Object.assign(card, sent));
    return { form: { number: card.number, tfLastName: card.holder.lastname } };
  });

  v1.post<ChangeDataAnswer>("/tfc/changeData", (call) => {
    const { shop, body, country } = call;
    const card = priceCardsOf(shop).find(({ number }) => number === text(body.number));
    if (!card) throw new Refusal([{ message: refusals.cardUnknown }]);
    const { holder, birthday } = readHolder(call);
    // This form has one field for both.
    const streetAndNumber = holder.street?.match(/^(?<street>.+?)\s+(?<streetNumber>\d\S*)$/)?.groups;
    // Later spreads win: the known data, then what was sent, then the split street. "Am Markt 12a"
    // becomes street "Am Markt" and streetNumber "12a"; a street without a number at its end
    // doesn't match, and the spread of undefined then changes nothing.
    Object.assign(card, { birthday, holder: { ...holderOf(card, country), ...holder, ...streetAndNumber } });
    // Customers hold a copy of the last name, so each one with this card is linked again to renew
    // it.
    for (const customer of shop.customers) {
      if (customer.priceCard?.number === card.number) link(customer, card);
    }
    return { form: { number: card.number, lastname: holder.lastname } };
  });

  v1.post("/tfc/lostTF", (call) => {
    const { holder, birthday } = readHolder(call);
    // Birthdays are compared by their time, as two Date objects for the same day are never
    // identical.
    const card = priceCardsOf(call.shop).find(
      (known) => isHeldBy(known, holder.lastname) && known.birthday?.getTime() === birthday?.getTime(),
    );
    if (!card) throw new Refusal([{ message: refusals.holderUnknown }]);
    // The address kept with the card comes first; the one in the form serves only a card that has
    // none.
    mailTo(call, card.holder.userid ?? text(holder.userid), accountMails.newCard, card.number);
  });
};

/**
 * Finds the card by number and last name together. An unknown number and a wrong name get the same
 * refusal, so the answer doesn't tell which of them was wrong.
 */
function namedCard({ shop, body }: Call, number = body.tfNr, lastname = body.lastname): PriceCard {
  const card = priceCardsOf(shop).find((known) => known.number === text(number).trim());
  if (!card || !isHeldBy(card, text(lastname))) throw new Refusal([{ message: refusals.cardUnknown }]);
  return card;
}

const isHeldBy = ({ holder }: PriceCard, lastname: string) =>
  holder.lastname.toLowerCase() === lastname.trim().toLowerCase();

/**
 * Linking also activates the card. It has to run after any change to the holder, since it copies
 * the last name.
 */
function link(customer: Customer, card: PriceCard) {
  card.isActivated = true;
  customer.priceCard = { number: card.number, lastname: card.holder.lastname };
}

/**
 * Refuses a form with address errors before anything is read from it. elevatorAvailable and
 * salesTaxNumbers are set only if their fields were sent, so that changeData, which merges the
 * result over the old holder, doesn't wipe out what a form leaves out.
 */
function readHolder({ body, country }: Call): Pick<PriceCard, "holder" | "birthday"> {
  refuse(addressErrors(body));
  const holder = {
    ...textsOf(body, ["gender", "title", "firstname", "phone", "phoneAlternative", "userid", "company"]),
    ...textsOf(body, ["street", "streetNumber", "floor", "addressAddon", "postalcode", "town", "country"]),
    ...("elevatorAvailable" in body && { elevatorAvailable: body.elevatorAvailable === true }),
    ...("company" in body && { salesTaxNumbers: taxNumbersOf(body) }),
    lastname: text(body.lastname).trim(),
  };
  return { holder, birthday: birthdayOf(country, body) };
}

/** A holder who chooses a password gets an account with their data; any other has one and is logged in. */
function accountOfHolder(call: Call): Customer {
  const { body, country } = call;
  if (!body.password) return loggedInCustomer(call);
  // Checked before register, so a bad password creates no account.
  refuse(passwordErrors(body, "passwordConfirmation"));
  const customer = register(call);
  // The address book names some fields differently, hence phone1 and lift beside the fields of the
  // form. The email is the one of the new account.
  const address = { ...body, phone1: body.phone, email: customer.email, lift: body.elevatorAvailable };
  addAddress(addressBookOf(customer, country), readAddress(country, address));
  customer.birthday = birthdayOf(country, body);
  return customer;
}

/** The card programme writes a day with a time and a zone, as in "Fri Mar 07 00:00:00 CET 1980". */
function writtenBirthday({ birthday }: PriceCard): string | undefined {
  // getMonth counts from 0, so 3 to 9 are April to October. The days at the edges of summer time
  // are not told apart: all of March is CET and all of October CEST.
  const isSummer = birthday && birthday.getMonth() >= 3 && birthday.getMonth() <= 9;
  // toDateString gives "Mon Jul 07 1980"; the time and zone are put before the year, which makes
  // "Mon Jul 07 00:00:00 CEST 1980". A card without a birthday gives undefined.
  return birthday?.toDateString().replace(/ (\d+)$/, ` 00:00:00 ${isSummer ? "CEST" : "CET"} $1`);
}
