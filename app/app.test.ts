import { answerRequests, empty, json, type SentRequest } from "@core/testing/answerRequests";
import { setEnvironment } from "@core/testing/setEnvironment";
import { applicationTable } from "@www/tables/applicationTable";
import { environmentTable } from "@www/tables/environmentTable";
import type { Root } from "react-dom/client";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { appSetup } from "./app";
import { zoomMark } from "./utils/zoomMark";

let requests: SentRequest[];

/** The shop never closes its page; a test has to. */
const pages = vi.hoisted((): Root[] => []);
vi.mock("react-dom/client", async (importOriginal) => {
  const client = await importOriginal<typeof import("react-dom/client")>();
  const createRoot: typeof client.createRoot = (...parameters) => {
    const page = client.createRoot(...parameters);
    pages.push(page);
    return page;
  };
  return { ...client, createRoot };
});

beforeEach(() => {
  // The shop's own would go on after the test's page has gone.
  vi.useFakeTimers({ toFake: ["setTimeout", "setInterval"] });
  document.body.innerHTML = '<div id="react"></div>';
  requests = answerRequests(() => empty(503));
  vi.spyOn(console, "error").mockReturnValue();
});
afterEach(async () => {
  await vi.dynamicImportSettled();
  for (const page of pages.splice(0)) page.unmount();
  vi.useRealTimers();
  globalThis.dornPhone = undefined;
});

it("asks for nothing before the phone is ready, and does without plugins that fail", async () => {
  setEnvironment({ isNative: true, isWeb: false });
  const hide = vi.fn();
  globalThis.dornPhone = {
    platformId: "android",
    device: { model: "", version: "14" },
    browser: { open: vi.fn() },
    universalLinks: {
      subscribe() {
        throw new Error("No such plugin");
      },
    },
    splashScreen: { hide },
  };
  appSetup(environmentTable, applicationTable);
  expect(requests).toEqual([]);

  document.dispatchEvent(new Event("deviceready"));
  await vi.waitFor(() => expect(requests.length).toBeGreaterThan(0));
  expect(hide).toHaveBeenCalled();
});

it("draws the error page when the shop's data can't be loaded, on a page without any tags too", async () => {
  document.head.innerHTML = "";
  appSetup(environmentTable, applicationTable);
  await vi.waitFor(() => expect(globalThis.vokCore.History?.location.pathname).toBe("/error/500"));
  expect(document.querySelector("#react .react-container")).not.toBeNull();
  expect(globalThis.vokCore.isReady).toBeFalsy();
  expect(requests.some(({ url }) => url.includes("initialSessionData"))).toBe(false);
});

it("draws the error page alone, for the screen of the old address would come later and might lead on", async () => {
  requests = answerRequests(({ url }) => (url.includes("initialData") ? empty(502) : json({ data: {} })));
  window.history.replaceState(null, "", "/checkout/thankyou");
  appSetup(environmentTable, applicationTable);
  await vi.waitFor(() => expect(document.querySelector(".error500")).not.toBeNull());
  expect(document.querySelectorAll(".transition-group__content")).toHaveLength(1);
});

it("asks for the baskets themselves when nobody has said how much lies in them", async () => {
  const basket = { success: true, data: { entries: [], loggedIn: false } };
  requests = answerRequests(({ url }) => (url.includes("initialSessionData") ? empty(502) : json(basket)));
  appSetup(environmentTable, applicationTable);
  await vi.waitFor(() => {
    const asked = requests.map(({ url }) => url).join();
    expect(asked).toMatch(/cart\/content/);
    expect(asked).toMatch(/reservation\/content/);
    expect(asked).toMatch(/wishlist\/get/);
  });
});

it("takes away the mark of a zoom over which the shop was closed", async () => {
  zoomMark.set();
  appSetup(environmentTable, applicationTable);
  expect(zoomMark.isSet()).toBe(false);
  await vi.waitFor(() => expect(globalThis.vokCore.History?.location.pathname).toBe("/error/500"));
});
