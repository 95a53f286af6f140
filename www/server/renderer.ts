// One thread that draws pages; renderers.ts starts it and hands it its work.
import "./localhostNames";
import "./pageGlobals";
import { parentPort } from "node:worker_threads";
import { BackEndFailure } from "./BackEndFailure";
import type { Order, Report } from "./RendererThread";

const report = (message: Report) => parentPort?.postMessage(message);

// Late, since the build keeps no order among its files and the globals must be there first.
void import("./renderPage").then(({ renderPage }) => {
  parentPort?.on("message", ({ id, request, timeLimit }: Order) => {
    renderPage(request, timeLimit).then(
      (page) => report({ id, page }),
      (failure: Error) => report({ id, failure, isOfBackEnd: failure instanceof BackEndFailure }),
    );
  });
  // What one page leaves behind must not end the pages beside it.
  process.on("unhandledRejection", (reason) => console.error("A page has left a failure behind:", reason));
  report("ready");
});
