/*
 * Plants hostile markup in the texts of the shop and in product names, and expects a real browser
 * to run none of it. The first test stores its text on the server through rewriteText before it
 * opens the page; the second changes JSON answers on their way to the page. Both end in
 * expectCalm, which reads the DOM and the complaints that the page has gathered.
 */
import { attacks } from "@sandbox/data/cms/hostileMarkup";
import { expect, it } from "vitest";
import { type ShopPage, startJourney } from "./browser";

const { at, open } = startJourney();

it.each(["ssr.de.dornvale.localhost", "de.dornvale.localhost"])(
  "runs nothing that editors have written into content and texts at %s",
  async (host) => {
    await rewriteText("mobile.footer.desktop", `Zum großen Shop${attacks.join("")}`);
    const page = await open(at(host, "/c/fremdes-markup"));
    await page.getByText("Zum großen Shop").scrollIntoViewIfNeeded();
    await expectCalm(page);

    // A page that could not be taken over would have complained by now.
    await page.getByText("ein Link im Link").click();
    await page.waitForURL("**/c/agb");
    expect(complaintsOf(page)).toEqual([]);
  },
);

it("runs nothing that stands in the name of a product", async () => {
  const page = await open("about:blank");
  // Set while the page is still blank, so that the first requests of the shop already pass through
  // here.
  await page.route(/\/(campaign|cellData)\?/, async (route) => {
    const url = route.request().url();
    const answer = await fetch(url.replace(new URL(url).hostname, "127.0.0.1"));
    // The reviver visits fields at any depth, so nested products are renamed too.
    const json: unknown = JSON.parse(await answer.text(), (field, value) =>
      field === "name" && typeof value === "string" ? `Gekapert${attacks.join("")}` : value,
    );
    await route.fulfill({ json });
  });
  await page.goto(at("localhost"));
  await page.locator(".producttile").getByText("Gekapert").first().waitFor();
  await expectCalm(page);
});

/** Every picture has failed by then, which is when most of the attacks would strike. */
async function expectCalm(page: ShopPage) {
  // A picture counts as complete when it has failed as well as when it has loaded.
  await page.waitForFunction(() =>
    Array.from(document.querySelectorAll<HTMLImageElement>('img[src$="x"]')).every(
      ({ complete }) => complete,
    ),
  );
  expect(await page.locator("#react :is([onerror], [srcdoc], script)").count()).toBe(0);
  expect(complaintsOf(page)).toEqual([]);
}

const complaintsOf = (page: ShopPage) =>
  page.complaints.filter((complaint) => !complaint.startsWith("Failed to load resource"));

async function rewriteText(key: string, message: string) {
  const editor = await open(at("de.dornvale.localhost", "/version.json"));
  const saved = await editor.evaluate(
    async (change) => {
      // Declared in here because the callback runs in the page, where the functions of this module
      // do not exist.
      async function write(method: string, path: string, body: object) {
        // Fetched anew for each write, so the change of the text does not reuse the token from
        // before the login.
        const token = await (await fetch("/m/mobile/de/v1/csrftoken")).json();
        const headers = { "content-type": "application/json", "x-csrf-token": JSON.stringify(token.data) };
        return (
          await fetch(`/m/mobile/de/v1/${path}`, { method, headers, body: JSON.stringify(body) })
        ).json();
      }
      await write("POST", "account/login", { username: "eva@example.org", password: "eva-sandbox-1" });
      return write("PUT", "messages", change);
    },
    { key, message },
  );
  expect(saved).toMatchObject({ success: true });
}
