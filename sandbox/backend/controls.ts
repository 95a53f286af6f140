/*
 * Lets a person or test change the state of the running shop over plain addresses, which need
 * neither bearer nor CSRF token. Apart from the reset, each switch works directly on the shop
 * object, so requests that follow see the change.
 */
import { codesOfFeature } from "@sandbox/data/features";
import { type Family, text } from "./endpoints";
import type { Shop, Trouble } from "./shop";
import { publishedVersion } from "./versions";

/** Switches for people and tests: what a back end does to a shop when something changes or goes wrong. */
export const controls: Family = ({ plain }) => {
  plain.post("/sandbox/reset", ({ reopenShop }) => reopenShop());

  plain.post("/sandbox/failure", ({ shop, body }) => {
    shop.trouble = troubleOf(body);
  });
  plain.delete("/sandbox/failure", ({ shop }) => {
    shop.trouble = undefined;
  });

  plain.get<Shop["features"]>("/sandbox/features", ({ shop }) => shop.features);
  plain.put("/sandbox/features", ({ shop, body }) => {
    for (const [code, enabled] of Object.entries(body)) {
      // One code may stand for several known ones, which all get the same value. Only the boolean
      // true enables; the text "true" disables.
      for (const known of codesOfFeature(code)) shop.features[known] = enabled === true;
    }
  });

  plain.put("/sandbox/version", ({ shop, body }) => {
    Object.assign(publishedVersion(shop), body);
  });

  // Logs everybody out behind their back.
  plain.delete("/sandbox/sessions", ({ shop }) => shop.visitors.clear());
  plain.delete("/sandbox/tokens", ({ shop, query }) => {
    shop.accessTokens.clear();
    if (query.refresh === "true") shop.refreshTokens.clear();
  });
};

export function troubleOf({ status, delay, match }: Record<string, unknown>): Trouble {
  // Missing numbers become 0: { status: "503" } gives status 503, delay 0 and an empty match.
  return { status: Number(text(status)), delay: Number(text(delay)), match: text(match) };
}
