/*
 * Checks where a product ends up for the sharing services, first in the browser, then on a phone.
 * `share` runs `getSharingData` and `shareProductAction` in one go, while the ways out are
 * replaced by recorders that `note` makes. They append to `handedTo`, which is emptied before each
 * test. The tests compare that whole list, so a second or a missing hand-over fails as well.
 */
import { startedStore } from "@app/testing/startedStore";
import { sampleProduct } from "@core/testing/sampleBasket";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { beforeEach, expect, it, vi } from "vitest";
import { getSharingData, type SharingService, shareProductAction } from "./productsharingutils";

const config = testConfig({ baseImageUrl: "https://i.test/", instagramUserId: "dornvale" });
/**
 * The name holds "&" and blanks to show the encoding: it becomes "A%20%26%20B" in a link, while
 * plugins get it as it is.
 */
const sofa = sampleProduct("1", {
  name: "A & B",
  description: "Soft",
  desktopUrl: "https://s.test/p/1",
  pictures: [{ cdnFilename: "sofa" }],
});
const ADDRESS = "https%3A%2F%2Fs.test%2Fp%2F1";
const FACEBOOK = `https://m.facebook.com/sharer.php?u=${ADDRESS}`;
const PINTEREST = `https://www.pinterest.com/pin/create/button/?url=${ADDRESS}&description=Soft&media=https%3A%2F%2Fi.test%2Fsofa`;
const MAIL = `mailto:?subject=Look%20here&body=A%20%26%20B%201%20${ADDRESS}`;

/** Where the product went, and with what. */
let handedTo: unknown[][];

/**
 * Records at the moment of the call but returns a promise, because the code under test chains
 * `then` and `catch` onto the plugins' answers.
 */
const note =
  (receiver: string) =>
  async (...values: unknown[]) =>
    void handedTo.push([receiver, ...values]);

function share(service: SharingService, product = sofa) {
  // The texts are stored with "mobile." in front of their keys; the code asks for them without it.
  const { locale } = startedStore({
    "mobile.product.detail.sharing.email.subject": "Look here",
    "mobile.product.detail.sharing.email.body": "{productName} {productCode} {productUrl}",
  }).getState();
  return shareProductAction(getSharingData(config, service, product), config, locale);
}

beforeEach(() => {
  handedTo = [];
  vi.spyOn(console, "log").mockReturnValue();
  vi.stubGlobal("open", (url: string) => void note("tab")(url));
  // The setter is replaced so that the page stays where it is and the link can be read as a "page"
  // entry.
  vi.spyOn(window.location, "href", "set").mockImplementation(note("page"));
});

it.each<[SharingService, string, string]>([
  ["facebook", "tab", FACEBOOK],
  ["pinterest", "tab", PINTEREST],
  ["twitter", "tab", `https://twitter.com/intent/tweet?url=${ADDRESS}&text=A%20%26%20B`],
  ["instagram", "tab", "https://www.instagram.com/dornvale"],
  ["whatsapp", "page", "whatsapp://send?text=https://s.test/p/1"],
  ["email", "page", MAIL],
])("shares by %s on the web", async (service, where, link) => {
  // This first call has no address and must end without a hand-over. The list therefore holds one
  // entry after two calls.
  await share(service, { ...sofa, desktopUrl: undefined });
  await share(service);
  expect(handedTo).toEqual([[where, link]]);
});

// The first base address lacks a host and gets that of the page; the second lacks just the scheme.
it.each([
  ["/media/", `${location.origin}/media/sofa`],
  ["//i.test/", "https://i.test/sofa"],
])("gives services the whole address of a picture below %s", (baseImageUrl, address) => {
  expect(getSharingData(testConfig({ baseImageUrl }), "pinterest", sofa).productImageUrl).toBe(address);
});

const failing = () => Promise.reject(new Error("No app"));
/**
 * A failing `init` is enough for Pinterest: the code then asks neither `canPin` nor `pin`, so they
 * are left out here.
 */
const plugins = {
  working: {
    sharing: { facebook: note("facebook"), whatsApp: note("whatsApp"), email: note("email") },
    pinterest: { init: async () => {}, canPin: async () => true, pin: note("pin") },
  },
  failing: { sharing: { facebook: failing, email: failing }, pinterest: { init: failing } },
  missing: {},
};

// The expected list begins with the receiver: a plugin's name, "_system" for a link that the
// phone's browser opens, or "page" for one that the page itself follows.
it.each<[SharingService, string, keyof typeof plugins, unknown[]]>([
  ["facebook", "android", "working", ["facebook", "", "", sofa.desktopUrl]],
  ["facebook", "ios", "working", ["facebook", "A & B", "https://i.test/sofa", sofa.desktopUrl]],
  ["facebook", "ios", "failing", ["_system", FACEBOOK]],
  ["pinterest", "ios", "working", ["pin", sofa.desktopUrl, "https://i.test/sofa", "A & B"]],
  ["pinterest", "ios", "failing", ["_system", PINTEREST]],
  ["pinterest", "ios", "missing", ["_system", PINTEREST]],
  ["whatsapp", "ios", "working", ["whatsApp", sofa.desktopUrl]],
  ["email", "android", "working", ["email", "A & B 1 https://s.test/p/1", "Look here"]],
  ["email", "android", "failing", ["page", MAIL]],
  ["email", "ios", "working", ["page", MAIL]],
])("shares by %s on %s with %s plugins", async (service, platformId, state, expected) => {
  setEnvironment({ isNative: true });
  // The target becomes the receiver's name, which is how "_system" gets into the list.
  const browser = { open: (url: string, target: string) => note(target)(url) };
  vi.stubGlobal("dornPhone", { platformId, browser, ...plugins[state] });
  await share(service);
  expect(handedTo).toEqual([expected]);
});
