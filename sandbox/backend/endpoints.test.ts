// @vitest-environment node
import Fastify from "fastify";
import { expect, it } from "vitest";
import { acceptBodies } from "./bodies";
import { createInterface } from "./endpoints";
import { mail, sendMail } from "./mail";
import { openPremises } from "./shop";
import { switches } from "./switches";

/** A back end whose one endpoint mails what it was sent. */
function openBackend() {
  // Each test opens its own server and premises, so it doesn't find the mails or switches of
  // another.
  const server = Fastify();
  const premises = openPremises();
  acceptBodies(server);
  const endpoints = createInterface(server, premises);
  for (const family of [mail, switches]) family(endpoints);
  endpoints.plain.post("/note", ({ shop, body, list, files, queryList }) => {
    // The subject carries what the endpoint read as JSON text, so a test can parse it back from
    // the mail's record.
    const subject = JSON.stringify([body, list, queryList("tag")]);
    sendMail(shop, {
      to: "service",
      subject,
      text: "<b>See</b> http://shop.test/a?b=1&c=2",
      attachments: files,
    });
  });
  const records = async () => (await server.inject("/sandbox/mail/records")).json();
  return { server, premises, records };
}

// Each row holds the address, the payload and the expected body, list and tags. A payload that is
// a list leaves the body empty, and a single tag still comes as a list of one.
it.each([
  ["/note?tag=a&tag=b", { name: "Mia" }, [{ name: "Mia" }, [], ["a", "b"]]],
  ["/note?tag=a", [1, 2], [{}, [1, 2], ["a"]]],
])("reads records, lists and repeated names at %s", async (url, payload, read) => {
  const { server, records } = openBackend();
  await server.inject({ method: "POST", url, payload });
  expect(JSON.parse((await records())[0].subject)).toEqual(read);
});

it("hands out the files of a mail as they came, until it forgets everything", async () => {
  const { server, records } = openBackend();
  const payload = new FormData();
  payload.append("name", "Mia");
  // Two parts share both field name and file name, so only their order tells them apart. Byte 255
  // is not valid UTF-8 and would not survive being read as text.
  for (const byte of [0, 255]) payload.append("photo", new File([new Uint8Array([byte])], "image.jpg"));
  await server.inject({ method: "POST", url: "/note", payload });

  const [{ subject, attachments }] = await records();
  expect(subject).toContain('"name":"Mia"');
  // Index 1 is the second photo; the raw payload is compared because a decoded body could hide a
  // changed byte.
  expect([...(await server.inject(attachments[1].url)).rawPayload]).toEqual([255]);
  expect((await server.inject("/sandbox/mail")).body).toContain(
    '&lt;b&gt;See&lt;/b&gt; <a href="http://shop.test/a?b=1&amp;c=2">',
  );

  // The outbox belongs to the shop object, so after the reset the records come from a shop that
  // has sent nothing.
  await server.inject({ method: "POST", url: "/sandbox/switches/reset" });
  expect(await records()).toEqual([]);
});

it("switches a feature in every setting with one box", async () => {
  const { server, premises } = openBackend();
  await server.inject({ method: "POST", url: "/sandbox/switches/features", payload: { onboarding: "on" } });
  // The box named "onboarding" must reach both the native and the web code, while the wishlist,
  // which was not sent, stays off.
  expect(premises.shop.features).toMatchObject({
    "dornmobile.native.onboarding": true,
    "dornmobile.web.onboarding": true,
    "dornmobile.web.wishlist": false,
  });
});
