/*
 * Serves a page that frames the order status of the site whose host name was asked for. A script
 * in the page listens to the frame, lists the texts it posts and takes the frame's height from
 * them.
 */
import { sandboxPage } from "@sandbox/backend/sandboxPage";
import { originOf } from "@sandbox/host/addresses";
import { siteOf } from "@sandbox/host/sites";
import type { FastifyPluginAsync } from "fastify";

/** Another site's page that shows the order status in a frame, as high as that asks for. */
export const embeddedOrderStatus: FastifyPluginAsync = async (server) => {
  server.get("/sandbox/orderstatus", ({ hostname }, reply) => {
    const site = siteOf(hostname);
    if (!site) return reply.callNotFound();
    return reply.type("text/html").send(pageAround(`${originOf(site.shopHost)}/orderHeaderlessStatus`));
  });
};

/**
 * Messages from other windows, or that are not text, are dropped. "orderStatusHeight=740" sets the
 * height to 740. The line break is escaped twice so that the browser's script receives it as an
 * escape and not as a real break inside its string.
 */
const pageAround = (address: string) =>
  sandboxPage(
    "The order status in another page",
    `<iframe title="Order status" src="${address}" width="480" height="600"
  style="max-width: 100%; border: 0; outline: 1px solid #ccc"></iframe>
<h2>What it has said, newest first</h2><pre id="said"></pre>
<script type="module">
  const frame = document.querySelector("iframe");
  addEventListener("message", ({ source, data }) => {
    if (source !== frame.contentWindow || typeof data !== "string") return;
    document.getElementById("said").prepend(data + "\\n");
    if (data.startsWith("orderStatusHeight=")) frame.height = Number(data.split("=")[1]);
  });
</script>`,
  );
