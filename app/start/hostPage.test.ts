/*
 * Checks what the host page's head receives from the configuration: sharing tags, title, icons and
 * app tags. Each test starts from a fresh head, and the functions change that head directly, so
 * the order of calls within a test matters.
 */
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { beforeEach, expect, it } from "vitest";
import { addBrandMarks, describePage, fillSharingTags } from "./hostPage";

beforeEach(() => {
  globalThis.VERSION = { major: 2, minor: 34, patch: 0, packageVersion: { version: "2.34" } };
  document.head.innerHTML = `
    <meta property="og:url" content="" />
    <meta property="og:image" content="" />
    <link rel="shortcut icon" href="resources/images/favicon.ico" />
    <link rel="apple-touch-icon" sizes="57x57" href="resources/images/touch-icon-57.png" />`;
});

it("describes a shared page, from the desktop shop's mobile address where there is no back end", () => {
  fillSharingTags(testConfig({ desktopBaseUrl: "https://www.shop.example", baseUrl: "" }));
  const contents = [...document.querySelectorAll("meta")].map((tag) => tag.content);
  expect(contents).toEqual([
    "https://m.www.shop.example",
    "https://m.www.shop.example/resources/images/touch-icon-144.png",
  ]);
});

it("leaves a server's page the title of its screen, and gives it the shop's between screens", async () => {
  setEnvironment({ isSSRClient: true });
  document.head.innerHTML = "<title>Sofas</title>";
  describePage(testConfig({ title: "Shop" }));
  expect(document.title).toBe("Sofas");
  // Removing the title stands for leaving the screen. The observer reports it only later, hence
  // the polling.
  document.querySelector("title")?.remove();
  await expect.poll(() => document.title).toBe("Shop");
});

it("gives Sandrik's shops renewed icons where they have their own, and the others their app if there is one", () => {
  const addresses = () => [...document.querySelectorAll("link")].map((link) => link.getAttribute("href"));

  // This country is not among those with renewed icons, so the version is empty and the addresses
  // stay untouched.
  addBrandMarks({ ...testConfig({ countryCode: "cz" }), isSndr: true });
  expect(addresses()).toEqual(["resources/images/favicon.ico", "resources/images/touch-icon-57.png"]);

  // The version joins "2.34" and patch 0 to "2.34.0", and the relative addresses become absolute
  // paths.
  addBrandMarks({ ...testConfig({ countryCode: "at" }), isSndr: true });
  expect(addresses()).toEqual([
    "/resources/images/favicon.ico?v=2.34.0",
    "/resources/images/touch-icon-57.png?v=2.34.0",
  ]);

  const banner = () => document.querySelector('meta[name="apple-itunes-app"]')?.getAttribute("content");
  // Without an app id only the manifest is added, as the last link of the head.
  addBrandMarks(testConfig({ countryCode: "hu" }));
  expect([addresses().at(-1), banner()]).toEqual(["/resources/manifests/manifest-hu.json", undefined]);

  // Tags are appended, so the manifest of the step before is still there and the new one follows
  // it.
  addBrandMarks(testConfig({ countryCode: "at", appStore: { ios: { id: "745334031" } } }));
  expect([addresses().at(-1), banner()]).toEqual([
    "/resources/manifests/manifest-at.json",
    "app-id=745334031",
  ]);
});
