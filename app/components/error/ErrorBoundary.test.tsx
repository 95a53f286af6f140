import { showInShop } from "@app/testing/showInShop";
import { testConfig } from "@core/testing/testConfig";
import { expect, it, vi } from "vitest";
import { ErrorBoundary } from "./ErrorBoundary";

function BrokenScreen(): never {
  throw new Error("broken");
}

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
