/*
 * Opens the map page with a failing request for the stores and expects a dialog: a refusal shows
 * its own text, a lost request the general title.
 */
import { dialogShows, lost, refused } from "@app/testing/basketShop";
import { openProductShop } from "@app/testing/productShop";
import { it } from "vitest";

it.each([
  ["refused", () => refused("Closed today"), "Closed today"],
  ["lost", lost, "error.title.attention"],
])("tells when the request for the stores is %s", async (_case, answer, text) => {
  await openProductShop("/subsidiaries/map", { subsidiaries: answer });
  await dialogShows(text);
});
