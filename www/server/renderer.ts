// One thread that draws pages; renderers.ts starts it and hands it its work.
import "./localhostNames";
import { parentPort } from "node:worker_threads";
import type { Order, Report } from "./RendererThread";
import { renderPage } from "./renderPage";

const report = (message: Report) => parentPort?.postMessage(message);

parentPort?.on("message", ({ id, request, timeLimit }: Order) => {
  renderPage(request, timeLimit).then(
    (page) => report({ id, page }),
    (failure: Error) => report({ id, failure }),
  );
});

// What one page leaves behind must not end the pages beside it.
process.on("unhandledRejection", (reason) => console.error("A page has left a failure behind:", reason));

report("ready");
