/*
 * Runs the rating endpoints through a test visitor and compares what the product, its tile and the
 * filtered search then report. A helper opens one visitor and one product; from it each test takes
 * sessions with their own tokens, so that two customers can act on the same book of ratings. One
 * more test checks the sample data directly, without any request.
 */
import type { Rating } from "@core/product/ratings";
import { products } from "@sandbox/data/products";
import { sampleRatings } from "@sandbox/data/ratings";
import { samples } from "@sandbox/data/samples";
import { meanBy, round, uniqBy } from "es-toolkit";
import { expect, test } from "vitest";
import { createTestVisitor } from "./testVisitor";

const oneStar = { ratingValue: "1", headline: "Oh", message: "No", captcha: "sandbox-1" };

/**
 * All sessions made from one call share the visitor and therefore what was written before; a
 * second call starts with a new visitor.
 */
async function openRatings(code = samples.fewRatings) {
  const visitor = await createTestVisitor();
  const path = `/api/v3/dornvale.de/products/${code}/ratings`;

  // With a name it logs in as that customer, without one it gets a guest's token. The CSRF token
  // is fetched with the bearer token and both go along with every later request.
  async function as(name?: string) {
    const { access_token } = await visitor.oauth(
      name
        ? { grant_type: "password", username: `${name}@example.org`, password: `${name}-sandbox-1` }
        : { grant_type: "client_credentials" },
    );
    const bearer = { authorization: `Bearer ${access_token}` };
    const { csrfToken } = await visitor.get("/api/v3/dornvale.de/csrf/token", { headers: bearer });
    const headers = { ...bearer, "x-csrf-token": csrfToken };
    return {
      list: async (): Promise<Rating[]> => (await visitor.get(path, { headers })).ratings,
      // Gives the errors of the answer, so undefined means that the rating was accepted.
      rate: async (body: object) => (await visitor.send("POST", path, { body, headers })).body.errors,
      remove: async (id = "") => (await visitor.send("DELETE", `${path}/${id}`, { headers })).status,
    };
  }

  /** What the product, its tile and the search say of it. */
  async function summaries() {
    // Undefined when the listing has no tile for the product, which is how the search shows that a
    // filter has shut it out.
    const tileOf = async (address: string) =>
      (await visitor.get(`/rest/mobile/v2/product/${address}`)).data.listingData.find(
        (item: { selectedVariantCode: string }) => item.selectedVariantCode === code,
      )?.variantProductWrapperMap[code].data.ratingData.ratingStatisticData;
    const { product } = (await visitor.get(`/m/mobile/de/v1/product/${code}`)).data;
    return {
      product: product.ratingData.ratingStatisticData,
      tile: await tileOf(`cellData?codes=${code}`),
      fromFourStars: await tileOf(`search/4-v_ratingaveragestars?fh_search=${code}`),
    };
  }
  return { as, summaries };
}

test("the samples of every model add up to its average and its count", () => {
  for (const product of uniqBy(products, ({ model }) => model)) {
    const ratings = sampleRatings("de", product);
    const stars = ({ ratingValue = 0 }: Rating) => ratingValue;
    // A model without samples gives undefined here, which must then match a product without a
    // rating.
    const summary = ratings[0] && { average: round(meanBy(ratings, stars), 1), count: ratings.length };
    expect(summary, product.model).toEqual(product.rating);
  }
});

test("a rating counts everywhere until its author takes it back", async () => {
  const { as, summaries } = await openRatings();
  const [mia, paul] = [await as("mia"), await as("paul")];
  const before = { ratingAverageRounded: 4.5, ratingCount: 2 };
  // Two samples averaging 4.5 make 9 stars; one more star makes 10 over 3 ratings, which is 3.33
  // and rounds to 3.3.
  const after = { ratingAverageRounded: 3.3, ratingCount: 3 };

  expect(await mia.rate(oneStar)).toBeUndefined();
  expect(await mia.rate(oneStar)).toMatchObject([{ type: "DuplicateError" }]);
  const [newest] = await paul.list();
  expect(newest).toMatchObject({ alias: "Mia", ratingValue: 1, headline: "Oh" });
  // An average of 3.3 rounds to 3 stars, so the product drops out of the search from four stars.
  expect(await summaries()).toEqual({ product: after, tile: after, fromFourStars: undefined });

  // The order matters: Paul's attempt has to fail while the rating still exists, before Mia
  // removes it.
  expect([await paul.remove(newest?.id), await mia.remove(newest?.id)]).toEqual([400, 200]);
  expect(await mia.list()).toHaveLength(2);
  expect(await summaries()).toEqual({ product: before, tile: before, fromFourStars: before });
});

// The first guest sends no captcha either, yet it is not listed, because the captcha is looked at
// only once all other fields have passed.
test.each([
  [{ alias: "Erika", email: "e@example.org" }, ["ratingValue", "headline", "message"]],
  [{ ...oneStar, alias: "Mia", email: "e@example" }, ["alias", "email"]],
  [{ ...oneStar, alias: "Erika", email: "e@example.org", captcha: "" }, ["captcha"]],
])("a guest's %j is refused for %j", async (rating, subjects) => {
  const guest = await (await openRatings()).as();
  expect(await guest.rate(rating)).toMatchObject(subjects.map((subject) => ({ subject })));
});
