/*
 * Checks that answers depend on the device that asks and on the switches. Answers are compared as
 * JSON text, so a row needs only a fragment, wherever it stands in the answer.
 */
import { samples } from "@sandbox/data/samples";
import { expect, it } from "vitest";
import { createTestVisitor } from "./testVisitor";

const V1 = "/m/mobile/de/v1";
const MENU = `${V1}/navigation/cms?id=de_mobile_corp_navigation_root`;
const FEATURES = "/api/v3/dornvale.de/configuration/features-config";

// The fragments with "enabled" rely on that field following the feature's name directly, and on
// JSON without spaces.
it.each([
  [MENU, "/productscanner"],
  [`${V1}/cms/page/retoure`, "/kontaktcenter"],
  [`${V1}/cms/component/de_orderstatuspage_icons_bottom`, "/kontaktcenter"],
  [`${V1}/product/${samples.configurable}`, '"consultationShown":true'],
  [`${V1}/subsidiaries`, "timendoGroupId"],
  [FEATURES, 'availability.check","enabled":true'],
  [FEATURES, 'web.ratings","enabled":true'],
])("leads only the app from %s to %s", async (address, way) => {
  const visitor = await createTestVisitor();
  const { access_token } = await visitor.oauth({ grant_type: "client_credentials" });
  // Both devices use the same token and address, so the header alone can make the difference.
  async function answerTo(device: string) {
    const headers = { authorization: `Bearer ${access_token}`, "x-qf-devicetype": device };
    return JSON.stringify(await visitor.get(address, { headers }));
  }
  // Shows that the fragment can be found at all, without which its absence below would prove
  // nothing.
  expect(await answerTo("MOBILE_APP")).toContain(way);
  expect(await answerTo("MOBILE")).not.toContain(way);
});

it("leaves out of the menu what is switched off", async () => {
  const visitor = await createTestVisitor();
  const menu = async () => JSON.stringify(await visitor.get(MENU));
  expect(await menu()).toContain("/orderstatus");
  // Goes through the same visitor as the menu, whose cookie ties the switch to its shop.
  await visitor.send("PUT", "/sandbox/features", { body: { orderstatusNew: false } });
  expect(await menu()).not.toContain("/orderstatus");
});
