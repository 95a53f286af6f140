// @vitest-environment node
import { expect, it } from "vitest";
import { createTestVisitor } from "./testVisitor";

const mia = { username: "mia@example.org", password: "mia-sandbox-1" };
const eva = { username: "eva@example.org", password: "eva-sandbox-1" };
const bearer = (token: string) => ({ authorization: `Bearer ${token}` });

it.each([
  ["at.pellaro.localhost:4200", "at", "EUR", "Österreich"],
  ["d.se.dornvale.localhost:4200", "se", "SEK", "Sverige"],
  ["localhost:4200", "de", "EUR", "Deutschland"],
])("opens the shop of %s as %s", async (host, country, currency, firstCountry) => {
  const { data } = await (await createTestVisitor(host)).get("/rest/mobile/v2/initialData");
  expect(data).toMatchObject({ configuration: { country }, currency });
  expect(data.formData.countries[0].name).toBe(firstCountry);
});

it("keeps one session for all prefixes until the logout", async () => {
  const visitor = await createTestVisitor();
  const session = "/m/mobile/de/v1/account/checksession";
  expect(await visitor.get("/rest/desktop/v1/account/currentUser")).toMatchObject({
    data: { anonymous: true },
  });

  await visitor.write("POST", "/rest/desktop/v1/account/login", mia);
  expect(await visitor.get(session)).toEqual({ success: true, data: { loggedIn: true } });
  expect(await visitor.get("/rest/mobile/v2/initialSessionData")).toMatchObject({ data: { loggedIn: true } });
  expect(await visitor.get("/m/mobile/at/v1/account/currentUser")).toMatchObject({
    data: { anonymous: false, uid: mia.username, inlineEditEnabled: false },
  });

  await visitor.write("POST", "/m/mobile/de/v1/account/logout");
  expect(await visitor.get(session)).toEqual({ success: true, data: { loggedIn: false } });
});

it.each([
  [{ username: "", password: "" }, ["username", "password"]],
  [{ ...mia, password: "wrong" }, [undefined]],
  [{ username: "nobody@example.org", password: "wrong" }, [undefined]],
])("refuses the login %o at the fields %o", async (credentials, fields) => {
  const visitor = await createTestVisitor();
  const answer = await visitor.write("POST", "/m/mobile/de/v1/account/login", credentials);
  expect(answer.success).toBe(false);
  expect(answer.errorDetails.errors.map(({ field }: { field?: string }) => field)).toEqual(fields);
});

it("accepts no write without a CSRF token", async () => {
  const { send } = await createTestVisitor();
  expect((await send("POST", "/m/mobile/de/v1/account/login", { body: mia })).status).toBe(403);
});

it("asks the newest generation for a token that can expire and be renewed", async () => {
  const visitor = await createTestVisitor();
  const features = "/api/v3/dornvale.de/configuration/features-config";
  expect(await visitor.send("GET", features, { headers: bearer("null") })).toMatchObject({
    status: 401,
    body: { errors: [{ type: "InvalidTokenError" }] },
  });

  const first = await visitor.oauth({ grant_type: "password", ...mia });
  expect((await visitor.send("GET", features, { headers: bearer(first.access_token) })).status).toBe(200);
  await visitor.send("DELETE", "/sandbox/tokens");
  expect((await visitor.send("GET", features, { headers: bearer(first.access_token) })).status).toBe(401);

  const renewal = { grant_type: "refresh_token", refresh_token: first.refresh_token };
  const second = await visitor.oauth(renewal);
  expect((await visitor.send("GET", features, { headers: bearer(second.access_token) })).status).toBe(200);
  expect(await visitor.oauth(renewal)).toEqual({ error: "invalid_grant" });
});

it("shows a text that an editor has changed, in this country only", async () => {
  const visitor = await createTestVisitor();
  const change = { key: "mobile.form.label.email", message: "Ihre <b>Adresse</b>", context: "CLIENT_MOBILE" };
  expect(await visitor.write("PUT", "/m/mobile/de/v1/messages", change)).toMatchObject({ success: false });

  await visitor.write("POST", "/m/mobile/de/v1/account/login", eva);
  await visitor.write("PUT", "/m/mobile/de/v1/messages", change);
  const textIn = async (host: string) =>
    (await visitor.get("/rest/mobile/v2/initialData", { headers: { host } })).data.messages[change.key];
  expect(await textIn("de.dornvale.localhost")).toBe(change.message);
  expect(await textIn("at.dornvale.localhost")).not.toBe(change.message);
});

it("clears its caches for an editor, whose task ends after a while", async () => {
  const visitor = await createTestVisitor();
  const headers = bearer((await visitor.oauth({ grant_type: "password", ...eva })).access_token);
  const { csrfToken } = await visitor.get("/api/v3/dornvale.de/csrf/token", { headers });
  const start = {
    headers: { ...headers, "x-csrf-token": csrfToken },
    body: { cacheName: "", uris: ["Lw=="] },
  };
  const { body: task } = await visitor.send("POST", "/api/v3/dornvale.de/caches/init", start);

  const check = () => visitor.get(`/api/v3/dornvale.de/tasks/${task.uid}`, { headers });
  expect([(await check()).state, (await check()).state]).toEqual(["RUNNING", "FINISHED"]);
});

it("fails and recovers as asked, and forgets everything on a reset", async () => {
  const visitor = await createTestVisitor();
  const token = "/m/mobile/de/v1/csrftoken";
  await visitor.write("POST", "/m/mobile/de/v1/account/login", mia);
  await visitor.send("POST", "/sandbox/failure", { body: { status: 503, match: "csrf" } });
  expect(await visitor.send("GET", token)).toEqual({ status: 503, body: undefined });
  expect((await visitor.send("GET", "/rest/mobile/v2/initialData")).status).toBe(200);

  await visitor.send("POST", "/sandbox/reset");
  expect((await visitor.send("GET", token)).status).toBe(200);
  expect(await visitor.get("/rest/mobile/v2/initialSessionData")).toMatchObject({
    data: { loggedIn: false },
  });
});
