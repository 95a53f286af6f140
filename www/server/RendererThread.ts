import { once } from "node:events";
import { Worker } from "node:worker_threads";
import { BackEndFailure } from "./BackEndFailure";
import type { PageRequest, RenderedPage } from "./render";

export interface Order {
  id: number;
  request: PageRequest;
  timeLimit: number;
}

/** An error that crosses threads loses its class. */
export type Report =
  "ready" | { id: number; page: RenderedPage } | { id: number; failure: Error; isOfBackEnd: boolean };

/** Within it a full thread draws all its pages. */
const DRAWING_TIME = 1000;
/** A thread gives up its late pages by itself; one that has not done so this much later hangs. */
const HANGS_AFTER = 20_000;

/** A thread of renderer.ts. One that has ended is started anew for its next page. */
export class RendererThread {
  /** How many pages it has taken on and not finished. */
  pages = 0;

  private worker?: Worker;
  private started?: Promise<Worker>;
  private lastId = 0;
  private readonly waiting = new Map<
    number,
    { resolve(page: RenderedPage): void; reject(reason: Error): void }
  >();

  constructor(private readonly script: URL) {}

  start(): Promise<Worker> {
    this.started ??= this.startWorker();
    return this.started;
  }

  /** The time limit begins once the thread is ready. */
  async render(request: PageRequest, timeLimit: number): Promise<RenderedPage> {
    this.pages += 1;
    const worker = await this.start().catch((reason) => {
      this.pages -= 1;
      throw reason;
    });
    const order: Order = { id: ++this.lastId, request, timeLimit };
    return new Promise((resolve, reject) => {
      const timers = [
        // The thread ends late pages by itself, but only once it has drawn those before them.
        setTimeout(() => reject(new Error(`It took longer than ${timeLimit} ms`)), timeLimit + DRAWING_TIME),
        setTimeout(() => worker.terminate(), timeLimit + HANGS_AFTER),
      ];
      new Promise<RenderedPage>((resolve, reject) => this.waiting.set(order.id, { resolve, reject }))
        .finally(() => {
          timers.forEach(clearTimeout);
          this.waiting.delete(order.id);
          this.pages -= 1;
        })
        .then(resolve, reject);
      worker.postMessage(order);
    });
  }

  async stop(): Promise<void> {
    await this.worker?.terminate();
  }

  private async startWorker(): Promise<Worker> {
    // The script is built: it needs none of the loaders that this process may run with.
    const worker = new Worker(this.script, { execArgv: [] });
    this.worker = worker;
    worker.on("message", (report: Report) => this.takeReport(report));
    worker.on("error", (reason) => console.error("A renderer has crashed:", reason));
    worker.on("exit", () => {
      this.started = undefined;
      for (const { reject } of this.waiting.values()) reject(new Error("Its renderer has ended"));
    });
    await once(worker, "message");
    return worker;
  }

  private takeReport(report: Report) {
    if (report === "ready") return;
    const visitor = this.waiting.get(report.id);
    if ("page" in report) visitor?.resolve(report.page);
    else visitor?.reject(report.isOfBackEnd ? new BackEndFailure(report.failure.message) : report.failure);
  }
}
