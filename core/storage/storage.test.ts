/*
 * Runs the shared `storage` object and the cookie functions against the test page's stores, then
 * against stores that are blocked, full or on the server. The switchers all change one handler, so
 * the tests chain switcher and operation. Where no environment is set they count on mobile web,
 * with prefixed keys and cookies as the default store. The memory behind `webStorage` is not
 * cleared between tests, so those that fill it remove their key again.
 */
import { setEnvironment } from "@core/testing/setEnvironment";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { getCookie, getExpirationDate, removeCookie, setCookie } from "./cookies";
import { StorageHandler } from "./StorageHandler";
import { storage } from "./storage";

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
  // Cookies can't be cleared at once, so each is expired by name; the pieces after the first start
  // with a space.
  for (const cookie of document.cookie.split(";")) removeCookie(cookie.split("=")[0]!.trim());
});

describe("values on the device", () => {
  it("prefixes keys in the mobile setting only", () => {
    storage.local().set("postalCode", "1010");
    storage.local().set("postalCode", "1020", { omitPrefix: true });
    expect({ ...localStorage }).toEqual({ vok__postalCode: "1010", postalCode: "1020" });

    setEnvironment({ isMobile: false });
    // The bare key now finds the second item, and its text "1020" is read as a number.
    expect(storage.local().get("postalCode")).toBe(1020);
  });

  // Each row gives the value stored and the form read back. "01067" keeps its zero inside the
  // record because JSON puts it in quotes.
  it.each([
    ["a number", "1010", 1010],
    ["a record", { zip: "01067", stores: [1, 2] }, { zip: "01067", stores: [1, 2] }],
    ["a truth value", true, true],
    ["a plain text", "abc", "abc"],
    ["a card number beyond exact numbers", "12345678901234567890", "12345678901234567890"],
    ["a text like an exponent", "1e5", "1e5"],
    ["a text with trailing zero", "1.10", "1.10"],
  ])("reads back %s", (_, value, readForm) => {
    for (const store of [storage.local, storage.session, storage.cookie]) {
      store().set("key", value);
      expect(store().get("key")).toEqual(readForm);
    }
  });

  it("answers a missing key with the default", () => {
    expect(storage.local().get("missing", "fallback")).toBe("fallback");
    expect(storage.local().has("missing")).toBe(false);
    // False is stored as the text "false", so the key exists although its value is falsy.
    storage.local().set("missing", false);
    expect(storage.local().has("missing")).toBe(true);
    storage.local().remove("missing");
    expect(storage.local().get("missing")).toBeNull();
  });

  // Only the phone app follows the asked "session"; both web rows end in cookies. The stores are
  // read directly, to prove the place and the full key.
  it.each([
    ["phone app", { isNative: true }, () => sessionStorage.getItem("vok__orderCode")],
    ["mobile web", {}, () => getCookie("vok__orderCode")],
    ["desktop browser", { isMobile: false }, () => getCookie("orderCode")],
  ])("keeps a session value of the %s in its default store", (_, flags, readStored) => {
    setEnvironment(flags);
    storage.default("session").set("orderCode", "A1");
    expect(readStored()).toBe("A1");
  });

  it("lists every item of the store", () => {
    storage.local().set("a", 1);
    localStorage.setItem("other", " text ");
    // An item set past the handler is listed too, and its text is trimmed before it is read.
    expect(storage.local().getAll()).toEqual([{ vok__a: 1 }, { other: "text" }]);
    setCookie("c", "x y");
    expect(storage.cookie().getAll()).toEqual([{ c: "x%20y" }]);
  });

  it("refuses an unknown store by name, and falls back to the local one as default", () => {
    expect(() => new StorageHandler("disk")).toThrow(
      "StorageHandler: Provided an invalid type! Possible values: local,session,cookie ; Provided: disk",
    );
    // Only the phone app checks the asked type, so the warning needs this setting. The constructor
    // then takes "local" silently, which leaves one warning for the call with "disk".
    setEnvironment({ isNative: true });
    const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
    const handler = new StorageHandler();
    handler.applyDefaultStorageType("disk");
    expect(handler.type).toBe("local");
    expect(warn).toHaveBeenCalledTimes(1);
  });
});

describe("a device that refuses to store", () => {
  it("warns about a full store without the value, and keeps that for the page's life", () => {
    const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
    const stored = new Map([["vok__tfNr", "old"]]);
    // Reading and removing work and only writing throws, so the store counts as open until the
    // first `setItem`.
    vi.stubGlobal("localStorage", {
      getItem: (key: string) => stored.get(key) ?? null,
      removeItem: (key: string) => stored.delete(key),
      setItem: () => {
        throw new DOMException("Too much", "QuotaExceededError");
      },
    });
    storage.local().set("tfNr", "1234567890123");
    expect(warn).toHaveBeenCalledTimes(1);
    expect(warn.mock.calls[0]![0]).toContain("StorageHandler: Error saving vok__tfNr");
    expect(warn.mock.calls[0]![0]).not.toContain("1234567890123");
    // The failed write has removed "old" from the store and put the new text into the page's
    // memory, which is asked first.
    expect(storage.local().get("tfNr")).toBe(1234567890123);
    storage.local().remove("tfNr");
    expect(storage.local().get("tfNr")).toBeNull();
  });

  it("keeps values for the page's life where the browser blocks its stores", () => {
    // The access itself throws, so no store is opened and the texts go straight to the page's
    // memory.
    const spy = vi.spyOn(window, "localStorage", "get").mockImplementation(() => {
      throw new DOMException("The operation is insecure.", "SecurityError");
    });
    storage.local().set("postalCode", "1010");
    expect(storage.local().get("postalCode")).toBe(1010);
    storage.local().remove("postalCode");
    expect(storage.local().getAll()).toEqual([]);
    expect(spy).toHaveBeenCalled();
  });

  it("keeps nothing on the server", () => {
    // On the server every `webStorage` call starts with an empty map, so what one call sets is
    // gone at the next.
    setEnvironment({ isSSR: true });
    storage.local().set("postalCode", "1010");
    storage.cookie().set("postalCode", "1010");
    expect(storage.local().get("postalCode")).toBeNull();
    expect(storage.cookie().get("postalCode")).toBeNull();
    // Asks the page directly, since `readCookieText` answers with an empty text on the server
    // whatever was written.
    expect(document.cookie).toBe("");
  });
});

describe("cookies", () => {
  it("finds a cookie by its whole name and decodes it where it can", () => {
    // "ab" must answer neither for "a" nor for "b", and the malformed escape comes back as it
    // stands.
    vi.spyOn(document, "cookie", "get").mockReturnValue("ab=1; a=x%20y; broken=%E0%A4%A");
    expect([getCookie("a"), getCookie("b"), getCookie("broken")]).toEqual(["x y", null, "%E0%A4%A"]);
  });

  it("writes expiry and path", () => {
    const write = vi.spyOn(document, "cookie", "set");
    // Months count from 0, so 11 is December.
    storage.cookie().set("discard-infobox", true, { expiration: new Date(Date.UTC(2026, 11, 19, 15)) });
    expect(write).toHaveBeenCalledWith(
      "vok__discard-infobox=true;expires=Sat, 19 Dec 2026 15:00:00 GMT;path=/",
    );
  });

  it("counts calendar days", () => {
    // From 10 February 2027, 365 days end before the leap day of 2028, hence the same date a year
    // later. The time of day stays.
    vi.useFakeTimers({ now: new Date(2027, 1, 10, 9, 30) });
    expect(getExpirationDate(365)).toEqual(new Date(2028, 1, 10, 9, 30));
    vi.useRealTimers();
  });
});
