import { randomUUID } from "node:crypto";
import { editorsOnly } from "./account";
import type { Family } from "./endpoints";
import { FailedAnswer } from "./failures";

export const caches: Family = ({ v3 }) => {
  v3.post("/caches/init", (call) => {
    editorsOnly(call);
    const uid = randomUUID();
    call.shop.cacheTasks.set(uid, 0);
    return { uid, state: "RUNNING" };
  });

  // A task is done when it is asked for the second time, so that the waiting can be seen.
  v3.get("/tasks/:uid", ({ shop, params: { uid = "" } }) => {
    const asked = shop.cacheTasks.get(uid);
    if (asked === undefined) throw new FailedAnswer(404, { errors: [{ message: `Unknown task: ${uid}` }] });
    shop.cacheTasks.set(uid, asked + 1);
    return { uid, state: asked > 0 ? "FINISHED" : "RUNNING" };
  });

  v3.post("/caches/varnish/ban", editorsOnly);
};
