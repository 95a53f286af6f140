import { randomUUID } from "node:crypto";
import type { CacheTask } from "@shared/api/caches";
import { editorsOnly } from "./account";
import type { Family } from "./endpoints";
import { FailedAnswer } from "./failures";
import { shopMemory } from "./memory";

/** How often each running task has been asked for. */
const timesAsked = shopMemory(() => new Map<string, number>());

export const caches: Family = ({ v3 }) => {
  v3.post<CacheTask>("/caches/init", (call) => {
    editorsOnly(call);
    const uid = randomUUID();
    timesAsked(call.shop).set(uid, 0);
    return { uid, state: "RUNNING" };
  });

  // A task is done when it is asked for the second time, so that the waiting can be seen.
  v3.get<CacheTask>("/tasks/:uid", ({ shop, params: { uid = "" } }) => {
    const asked = timesAsked(shop).get(uid);
    if (asked === undefined) throw new FailedAnswer(404, { errors: [{ message: `Unknown task: ${uid}` }] });
    timesAsked(shop).set(uid, asked + 1);
    return { uid, state: asked > 0 ? "FINISHED" : "RUNNING" };
  });

  v3.post("/caches/varnish/ban", editorsOnly);
};
