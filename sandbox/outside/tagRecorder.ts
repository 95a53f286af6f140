import "@core/utils/tagGateway";

/** Records on their way, as JSON: together they take one connection from the shop, not one each. */
const records: string[] = [];

/** In bytes. A beacon outlives its page, but holds no more. */
const LARGEST_BEACON = 60_000;

function sendRecords() {
  if (records.length === 0) return;
  const body = new Blob([`[${records.splice(0).join()}]`], { type: "text/plain" });
  if (body.size < LARGEST_BEACON) navigator.sendBeacon("/sandbox/tracking", body);
  else void fetch("/sandbox/tracking", { method: "POST", body });
}
window.addEventListener("pagehide", sendRecords);

/** Tells the sandbox everything that is and will be in one of the gateway's queues. */
function record(queueName: string, queue: unknown) {
  if (!Array.isArray(queue)) return;
  const tell = (entry: unknown) => {
    records.push(JSON.stringify({ queue: queueName, entry }));
    if (records.length === 1) setTimeout(sendRecords, 500);
  };
  queue.forEach(tell);
  const push = queue.push.bind(queue);
  queue.push = (...entries) => {
    entries.forEach(tell);
    return push(...entries);
  };
}

record("edWrapper", window.edWrapper);
record("_trackgate", window._trackgate);
record("_ajax_cache", window.dxNamespace?._ajax_cache);
record("dataLayer_master", window.dataLayer_master);

// A tag manager brings the scripts of other services along.
const script = document.createElement("script");
script.src = "/recommendations.js";
document.head.append(script);
