import { type Family, text } from "./endpoints";
import { openShop } from "./shop";

/** Switches for people and tests: what a back end does to a shop when something changes or goes wrong. */
export const controls: Family = ({ plain }) => {
  plain.post("/sandbox/reset", ({ shop }) => {
    Object.assign(shop, openShop());
  });

  plain.post("/sandbox/failure", ({ shop, body }) => {
    shop.trouble = {
      status: Number(text(body.status)),
      delay: Number(text(body.delay)),
      match: text(body.match),
    };
    return shop.trouble;
  });
  plain.delete("/sandbox/failure", ({ shop }) => {
    shop.trouble = undefined;
  });

  plain.get("/sandbox/features", ({ shop }) => shop.features);
  plain.put("/sandbox/features", ({ shop, body }) => {
    for (const [code, enabled] of Object.entries(body)) shop.features[code] = enabled === true;
    return shop.features;
  });

  plain.put("/sandbox/version", ({ shop, body }) => Object.assign(shop.publishedVersion, body));

  // Logs everybody out behind their back.
  plain.delete("/sandbox/sessions", ({ shop }) => shop.visitors.clear());
  plain.delete("/sandbox/tokens", ({ shop, query }) => {
    shop.accessTokens.clear();
    if (query.refresh === "true") shop.refreshTokens.clear();
  });
};
