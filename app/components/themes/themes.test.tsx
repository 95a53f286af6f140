/*
 * Runs the theme and brochure screens in a whole shop with prepared answers per request path. The
 * tests cover layout and title, late answers for a theme the customer has left, repeated requests
 * after a lost answer, and answers without a list.
 */
import { accepted, heldAnswer, lost, refused } from "@app/testing/basketShop";
import { openProductShop } from "@app/testing/productShop";
import { expect, it } from "vitest";

/**
 * Returns a function, since the shop calls it for each request. The answer nests its list as
 * products.products, whereas ThemeDetails passes a plain array on.
 */
const theme =
  (code: string, productCodes: string[] = []) =>
  () =>
    accepted({
      code,
      name: `<i>Theme</i> ${code}`,
      products: { products: productCodes.map((code) => ({ code, name: code, price: 5 })) },
    });

it("shows a theme's products in rows of two, and its name without tags as the title", async () => {
  const { appears, find } = await openProductShop("/themes/a", {
    "theme/detail/a": theme("a", ["1", "2", "3"]),
  });
  const list = await appears(".theme .productlist");
  // Counts links, so the empty tile that fills the second row is left out and three products give
  // [2, 1].
  const rows = [...list.children].map((row) => row.querySelectorAll("a").length);
  expect(rows).toEqual([2, 1]);
  expect([find("h1")?.innerHTML, document.title]).toEqual([
    "<i>Theme</i> a",
    expect.stringContaining("Theme a"),
  ]);
});

it.each([
  ["answer", theme("b")],
  ["failure", () => refused("No")],
])("keeps each address to its own theme, whatever late %s another gets", async (_, late) => {
  // Holds back the answer for b until the customer is on a again, so that it arrives while another
  // theme is on the screen.
  const b = heldAnswer();
  const { store, go, find, sentTo } = await openProductShop("/themes/a", {
    "theme/detail/a": theme("a"),
    "theme/detail/b": b.hold,
    "theme/detail/c": theme("c"),
  });
  const headline = () => find("h1")?.textContent;
  await expect.poll(headline).toBe("Theme a");
  go("/themes/b");
  go("/themes/a");
  await b.give(late);
  // Waits until the store has settled; before that, the headline could be right merely because the
  // late answer hasn't been handled yet.
  await expect.poll(() => store.getState().themes.loading).toBe(false);
  // One request for a in all: on the way back its theme is still in the store and is used again.
  expect([headline(), sentTo("theme/detail/a").length]).toEqual(["Theme a", 1]);

  go("/themes/c");
  await expect.poll(headline).toBe("Theme c");
});

it("asks for the next theme while one is still loading", async () => {
  // The answer for a is never given, so the first request is still open when the address changes.
  // The code "b c" is asked for as b%20c.
  const { go, find } = await openProductShop("/themes/a", {
    "theme/detail/a": heldAnswer().hold,
    "theme/detail/b%20c": theme("b c"),
  });
  go("/themes/b c");
  await expect.poll(() => find("h1")?.textContent).toBe("Theme b c");
});

it.each([
  ["/themes", "theme/all", { themes: [{ code: "a", name: "A" }] }, ".navigationlist a[href='/themes/a']"],
  ["/brochures", "brochures/all", { categories: [{ brochures: [{ title: "A" }] }] }, ".brochure"],
])("asks for %s until it has it, and then no more", async (address, path, data, content) => {
  // The first request is lost and the second succeeds. Any further one would be lost again, so the
  // count of two at the end shows that the third visit used what the store had.
  const answers = [lost, () => accepted(data)];
  const { go, find, appears, sentTo } = await openProductShop(address, {
    [path]: () => answers.shift()?.() ?? lost(),
  });
  await expect.poll(() => find("[role=alert]")).not.toBeNull();
  expect(find(content)).toBeNull();
  for (const _visit of [2, 3]) {
    go("/subsidiaries");
    go(address);
    await appears(content);
  }
  expect(sentTo(path)).toHaveLength(2);
});

// Neither a missing list nor null may pass for an empty navigation: both have to end on the 404
// page.
it.each([{}, { themes: null }])("takes the answer %o for no list of themes", async (data) => {
  const { appears, find } = await openProductShop("/themes", { "theme/all": () => accepted(data) });
  await appears(".error404");
  expect(find(".themesnavigation")).toBeNull();
});
