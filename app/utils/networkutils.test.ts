/*
 * Checks which profile a connection type selects and how the environment's type follows the
 * browser's connection object.
 */
import { environment } from "@core/environment";
import { setEnvironment } from "@core/testing/setEnvironment";
import { expect, it, vi } from "vitest";
import { getNetworkProps, registerNetworkInfo } from "./networkutils";

it("asks for less on slow connections, never on the server", () => {
  const pageSize = (type?: string) => getNetworkProps(type).products.number;
  // Case is ignored, and a type without a profile, such as "slow-2g", gets the fast one with 40
  // products.
  expect(["4G", "3g", "2g", "slow-2g", "", undefined].map(pageSize)).toEqual([40, 30, 20, 40, 40, 40]);
  setEnvironment({ isSSR: true });
  expect(pageSize("2g")).toBe(40);
});

it("follows the connection where the browser tells it", () => {
  registerNetworkInfo();
  expect(environment().networkEffectiveType).toBe("default");

  const connection = Object.assign(new EventTarget(), { effectiveType: "4g" });
  vi.stubGlobal("navigator", { connection });
  registerNetworkInfo();
  expect(environment().networkEffectiveType).toBe("4g");
  // The handler rereads the connection, so the new type must be set before the event.
  connection.effectiveType = "3g";
  connection.dispatchEvent(new Event("change"));
  expect(environment().networkEffectiveType).toBe("3g");
});
