/*
 * Checks how often the host is asked for credentials, and by which way on which device. The device
 * is faked through osUtils, and requests are answered by the test itself, so the count of sent
 * requests shows when the loop stopped.
 */
import { osUtils } from "@core/device/osUtils";
import type { PhoneBridge } from "@core/phoneBridge";
import { answerRequests, empty } from "@core/testing/answerRequests";
import { testConfig } from "@core/testing/testConfig";
import { expect, it, vi } from "vitest";
import { basicAuthCheck } from "./basicAuthCheck";

const config = testConfig({ baseUrl: "https://shop.test:9002/store" });
/**
 * Without an argument no name matches, so the device is neither iOS nor Android.
 */
const runOn = (device?: string) => vi.spyOn(osUtils, "is").mockImplementation((name) => name === device);

it("gives up on Android after six refusals", async () => {
  runOn("Android");
  const sent = answerRequests(() => empty(401));
  await expect(basicAuthCheck(config)).rejects.toBe("Basic auth failure");
  // One first attempt and five repeated ones.
  expect(sent).toHaveLength(6);
  // Only scheme, host and port of the base address are kept: "/store" is gone.
  expect(sent[0]?.url).toMatch(/^https:\/\/shop\.test:9002\?_dc=\d+$/);
});

it("goes on as soon as the host accepts the credentials", async () => {
  runOn("Android");
  const statuses = [401, 401, 200];
  const sent = answerRequests(() => empty(statuses.shift()));
  await basicAuthCheck(config);
  expect(sent).toHaveLength(3);
});

it("lets the phone's own dialog ask on iOS", async () => {
  runOn("iOS");
  // The running call is already counted, so the first one fails and the second succeeds.
  const authenticate = vi.fn((_url: string, onSuccess: () => void, onFailure: () => void) =>
    authenticate.mock.calls.length < 2 ? onFailure() : onSuccess(),
  );
  vi.stubGlobal("dornPhone", { authDialog: { authenticate } } as unknown as PhoneBridge);
  await basicAuthCheck(config);
  expect(authenticate).toHaveBeenCalledTimes(2);
});

it("asks nothing of other devices", async () => {
  runOn();
  const sent = answerRequests(() => empty(401));
  await basicAuthCheck(config);
  expect(sent).toHaveLength(0);
});
