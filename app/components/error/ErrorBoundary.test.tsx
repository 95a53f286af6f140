/*
 * Lets a screen throw while it is drawn and checks what the boundary shows in its place: a text
 * that suits the brand and country, and the working screen again once the address has changed.
 */
import { showInShop } from "@app/testing/showInShop";
import { Route } from "@core/router/Route";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { expect, it, vi } from "vitest";
import { ErrorBoundary } from "./ErrorBoundary";

function BrokenScreen(): never {
  throw new Error("broken");
}

// The first two rows pass no messages, so the static texts are expected; in the third a message
// with the same code wins over them.
it.each([
  ["dornvale-native", "si", {}, "TRENUTNO POTEKAJO"],
  ["pellaro", "ch", {}, "Wir nehmen aktuell"],
  ["dornvale", "at", { "mobile.error.500.subHeader1": "Texts of the back end" }, "Texts of the back end"],
])("tells the customers of %s in %s that the shop will be back", (appName, countryCode, messages, text) => {
  vi.spyOn(console, "error").mockReturnValue();
  const { page } = showInShop(
    <ErrorBoundary>
      <BrokenScreen />
    </ErrorBoundary>,
    { config: testConfig({ appName, countryCode }), messages },
  );
  expect(page.querySelector(".error500 .first--subheader")?.textContent).toContain(text);
});

it("gives a broken screen up when the address changes", () => {
  vi.spyOn(console, "error").mockReturnValue();
  const { page, history } = showInShop(
    <ErrorBoundary>
      <Route path="/" exact render={() => "start"} />
      <Route path="/broken" component={BrokenScreen} />
    </ErrorBoundary>,
  );
  update(() => history.push("/broken"));
  expect(page.querySelector(".error500")).not.toBeNull();
  // Going back turns the pathname from /broken into /, and on that change the boundary drops
  // hasError and draws its children again.
  update(() => history.back());
  expect(page.textContent).toBe("start");
});
