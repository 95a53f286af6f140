import "@core/utils/tagGateway";

/** Sends everything that is and will be in the gateway's queues to the sandbox. */
function record(queueName: string, queue: unknown) {
  if (!Array.isArray(queue)) return;
  const tell = (entry: unknown) =>
    navigator.sendBeacon("/sandbox/tracking", JSON.stringify({ queue: queueName, entry }));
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
