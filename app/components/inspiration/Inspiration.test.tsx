/*
 * Tests the stack of inspiration cards with answers that the tests control, from the first load to
 * the last card. A helper opens the screen with four products, one of them on the wish list
 * already, and returns functions to press buttons, drag the top card and list the cards and
 * requests. The tests then check when a drag decides, how the buttons grow, and that additions to
 * the wish list run one after the other, even after a failure.
 */
import { accepted, dialogShows, heldAnswer, lost, openBasketShop, refused } from "@app/testing/basketShop";
import { sampleProduct } from "@core/testing/sampleBasket";
import { update } from "@core/testing/show";
import { expect, it } from "vitest";
import Inspiration from "./Inspiration";

const wishlist = (...codes: string[]) =>
  accepted({ entries: codes.map((code) => ({ product: sampleProduct(code) })) });

/** Of the products 1 to 4, the second is on the wish list already. */
async function openStack(answers: Parameters<typeof openBasketShop>[0] = {}) {
  // The products are held back until the wish list is in the store. The stack compares the two
  // just once, when the products arrive, so the other order would let product 2 into the stack.
  const products = heldAnswer();
  const match = { path: "", url: "", isExact: true, params: { themeCode: "oak" } };
  const { page, store, sent } = openBasketShop(
    {
      "wishlist/get": () => wishlist("2"),
      "wishlist/add/1": () => wishlist("2", "1"),
      "wishlist/add/3": () => wishlist("2", "1", "3"),
      "theme/oak/products": products.hold,
      ...answers,
    },
    ["wishlist"],
    "/",
    { screen: <Inspiration match={match} /> },
  );
  const find = (selector: string) => page.querySelector<HTMLElement>(selector);
  const cards = () =>
    Array.from(page.querySelectorAll<HTMLElement>(".producttile"), ({ dataset }) => dataset.trackingCode);
  await expect.poll(() => store.getState().wishlist.wishlistData.entries).toHaveLength(1);
  await products.give(() =>
    accepted({ products: ["1", "2", "3", "4"].map((code) => ({ code, name: code })) }),
  );
  // Two cards are drawn at a time, so product 4 exists but does not show yet.
  await expect.poll(cards).toEqual(["1", "3"]);

  return {
    find,
    cards,
    // Drops the first recorded request, which belongs to opening the screen, so that a list
    // without any decision is empty.
    requests: () => sent.slice(1).map(([path]) => path.replace("wishlist/", "")),
    press: (selector: string) => update(() => find(selector)?.click()),
    point(step: "down" | "move" | "up", clientX = 0, clientY = 0) {
      const card = find(".inspiration__card--top");
      // The events are made up and have no real pointer behind them, so capturing is replaced by a
      // function that does nothing.
      if (card) card.setPointerCapture = () => {};
      const event = new PointerEvent(`pointer${step}`, { clientX, clientY, isPrimary: true, bubbles: true });
      update(() => void card?.dispatchEvent(event));
    },
  };
}

// A drag decides from 30 pixels sideways, and the card then flies ten times as far: -30 by 5 gives
// -300 by 50. At 29 pixels it returns to rest, however far it went up or down. A discard sends no
// request.
it.each([
  [30, 0, "translate(300px, 0px)", ["3", "4"], ["add/1", "get"]],
  [-30, 5, "translate(-300px, 50px)", ["3", "4"], []],
  [29, 400, "translate(0px, 0px)", ["1", "3"], []],
])("decides a drag of %i by %i pixels", async (x, y, flight, left, sent) => {
  const { point, find, cards, requests } = await openStack();
  point("down");
  point("move", x, y);
  point("up", x, y);
  // Read at once, while the decided card is still in flight and therefore still on top.
  expect(find(".inspiration__card--top > div")?.style.transform).toBe(flight);
  await expect.poll(() => [cards(), requests()]).toEqual([left, sent]);
});

it("lets the button on the side of a drag grow", async () => {
  const { point, find } = await openStack();
  const look = () => [find(".button__discard")?.style.transform, Boolean(find(".button--deciding"))];
  point("down");
  point("move", -25);
  // 25 pixels divided by 20 give 1.25. At 40 the result would be 2, which is capped at 1.5, and
  // reaching that cap marks the button as deciding.
  expect(look()).toEqual(["scale(1.25)", false]);
  point("move", -40);
  expect(look()).toEqual(["scale(1.5)", true]);
  point("up");
  expect(look()).toEqual(["scale(1)", false]);
});

it("takes a double tap for two cards, adds them in turn, and loads the list once", async () => {
  const first = heldAnswer();
  const { press, find, cards, requests } = await openStack({ "wishlist/add/1": first.hold });
  press(".button__addtowishlist");
  press(".button__addtowishlist");
  // Both cards have gone, yet the second request waits until the first is answered.
  await expect.poll(() => [cards(), requests()]).toEqual([["4"], ["add/1"]]);
  await first.give(() => refused("On the list already"));
  // A refusal does not stop the queue: product 3 follows, and the wish list is loaded after the
  // last addition instead of after each.
  await expect.poll(requests).toEqual(["add/1", "add/3", "get"]);

  press(".button__discard");
  // By now the stack has run out, so this press finds no card and the number of requests stays at
  // three.
  press(".button__addtowishlist");
  await expect.poll(() => find(".backtile")).not.toBeNull();
  expect([Boolean(find(".button__discard--disabled")), requests().length]).toEqual([true, 3]);
});

it("tells when a product has not reached the wish list, and goes on", async () => {
  const { press, requests } = await openStack({ "wishlist/add/1": lost });
  press(".button__addtowishlist");
  press(".button__addtowishlist");
  await dialogShows("error.message.default");
  await expect.poll(requests).toEqual(["add/1", "add/3", "get"]);
});
