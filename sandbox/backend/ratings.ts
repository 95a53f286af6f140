/*
 * Lists, accepts and removes ratings of a product, with the sent ones kept in the shop's rating
 * book and the samples added only when listing. Reading, writing and deleting first resolve the
 * product and fail if its ratings are switched off. Writing then checks for a duplicate, the
 * fields and the captcha, in this order, before anything is stored. Whose rating it is depends on
 * the customer who is logged in, or else on the visitor.
 */
import { randomUUID } from "node:crypto";
import type { Rating, RatingListAnswer } from "@core/product/ratings";
import type { Product } from "@sandbox/data/products";
import { sampleRatings } from "@sandbox/data/ratings";
import { refusals } from "@sandbox/texts/refusals";
import { pull } from "es-toolkit";
import { type Call, type Family, text } from "./endpoints";
import { notFound, Refusal } from "./failures";
import { type FieldError, isEmail, refuseBySubject } from "./fieldChecks";
import { productOf } from "./products";
import { ownRating, ratingBook, ratingDataFor, type WrittenRating, writtenAbout } from "./ratingBook";
import { headersAnswer } from "./rawAnswers";

const RATINGS = "/products/:code/ratings";

/** What customers say about a product. Everybody rates it once, and may take that back. */
export const ratings: Family = ({ v3 }) => {
  v3.options(RATINGS, (call) => {
    const product = productOf(call);
    // Switched-off ratings are no failure here, unlike in the other routes: the answer just allows
    // nothing but OPTIONS. Otherwise POST is missing from the list once the caller has rated.
    if (!ratingDataFor(call, product).ratingEnabled) return headersAnswer({ allow: "OPTIONS" });
    return headersAnswer({
      allow: ownRating(call, product) ? "GET, HEAD, OPTIONS" : "GET, HEAD, POST, OPTIONS",
    });
  });

  v3.get<RatingListAnswer>(RATINGS, (call) => {
    const { shop, country } = call;
    const product = ratedProductOf(call);
    // What was sent comes before the samples. The book is already sorted with the newest first, so
    // nothing is sorted here.
    return {
      ratings: [...writtenAbout(shop, product).map(ratingRecord), ...sampleRatings(country, product)],
      ratingStatisticData: ratingDataFor(call, product).ratingStatisticData,
    };
  });

  v3.post(RATINGS, (call) => {
    const { shop, body, customer, visitor } = call;
    const product = ratedProductOf(call);
    if (ownRating(call, product))
      throw new Refusal([{ type: "DuplicateError", message: refusals.ratedAlready }]);
    // All field errors are gathered and refused together. The captcha has its own step afterwards,
    // so it is reported only when the rest is in order.
    refuseBySubject([...aliasErrors(call), ...emailErrors(call, product), ...contentErrors(call)]);
    refuseBySubject(captchaErrors(call));

    const alias = fieldOf(call, "alias");
    // The first rating gives a customer without an alias the one that was sent. A customer who has
    // one keeps it, whatever the request says.
    if (customer) customer.alias ||= alias;
    else call.rememberVisitor();
    // Adding at the front keeps the newest first. A customer is stored as the object itself, which
    // is what later finds the rating again by identity and supplies its alias.
    ratingBook(shop).unshift({
      id: randomUUID(),
      model: product.model,
      stars: Number(body.ratingValue),
      headline: fieldOf(call, "headline"),
      message: fieldOf(call, "message"),
      writtenAt: new Date(),
      author: customer ?? { alias, email: fieldOf(call, "email").toLowerCase(), visitor },
    });
  });

  v3.delete(`${RATINGS}/:id`, (call) => {
    // Guests cannot take a rating back: without a customer this is undefined and ends in the same
    // refusal as a wrong id.
    const rating = call.customer && ownRating(call, ratedProductOf(call));
    if (!rating || rating.id !== call.params.id) throw new Refusal([{ message: refusals.ratingOfAnother }]);
    // Removes from the book's own array in place. This works because the rating found above is the
    // very object in the book, not a copy.
    pull(ratingBook(call.shop), [rating]);
  });
};

/**
 * Gives the product only if it can be rated, and otherwise fails as not found, just as if the
 * ratings did not exist.
 */
function ratedProductOf(call: Call): Product {
  const product = productOf(call);
  if (!ratingDataFor(call, product).ratingEnabled) throw notFound(`ratings of ${product.code}`);
  return product;
}

const ratingRecord = ({ id, stars, headline, message, writtenAt, author }: WrittenRating): Rating => ({
  id,
  ratingValue: stars,
  headline,
  message,
  alias: author.alias,
  createdTS: writtenAt.toISOString(),
  userType: "CUSTOMER",
});

const fieldOf = ({ body }: Call, field: string) => text(body[field]).trim();

/** The shop tells a customer's own ratings by the alias, so nobody else may use it. */
function aliasErrors(call: Call): FieldError[] {
  // A customer who already has an alias is not asked again, so a sent one is neither checked nor
  // used.
  if (call.customer?.alias) return [];
  const alias = fieldOf(call, "alias");
  if (!alias) return [{ field: "alias", message: refusals.fieldMissing }];
  const isTaken = call.shop.customers.some((customer) => customer.alias === alias);
  return isTaken ? [{ field: "alias", message: refusals.aliasTaken }] : [];
}

function emailErrors(call: Call, product: Product): FieldError[] {
  if (call.customer) return [];
  const email = fieldOf(call, "email").toLowerCase();
  if (!isEmail(email))
    return [{ field: "email", message: email ? refusals.emailInvalid : refusals.emailMissing }];
  // The visitor alone would not notice a guest who rates again from another device, so the address
  // is compared too, also with those of customers who have rated. Guests' addresses are stored in
  // lower case, as this one is.
  const hasRated = writtenAbout(call.shop, product).some(({ author }) => author.email === email);
  return hasRated ? [{ field: "email", message: refusals.ratedAlready }] : [];
}

function contentErrors(call: Call): FieldError[] {
  const missing = ["headline", "message"]
    .filter((field) => !fieldOf(call, field))
    .map((field) => ({ field, message: refusals.fieldMissing }));
  // Whole stars from 1 to 5 only: "0", "4.5" and "10" all count as missing. The error for the
  // stars comes before those for the texts.
  const hasStars = /^[1-5]$/.test(fieldOf(call, "ratingValue"));
  return hasStars ? missing : [{ field: "ratingValue", message: refusals.starsMissing }, ...missing];
}

/** The tokens of the sandbox's captcha begin alike. */
function captchaErrors(call: Call): FieldError[] {
  // With the feature switched off, no captcha is needed and a sent one does not matter.
  const isWanted = call.shop.features["dorncore.rating.captcha.enabled"];
  const hasPassed = fieldOf(call, "captcha").startsWith("sandbox-");
  return isWanted && !hasPassed ? [{ field: "captcha", message: refusals.captchaFailed }] : [];
}
