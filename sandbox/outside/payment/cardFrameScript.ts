/*
 * Inside the card frame, a message from the surrounding page makes this post the card number to
 * the frame's own address, show the reason for a refusal, if there is one, and hand the whole
 * answer back to that page.
 */
import type { CardAnswer } from "./cardFrame";

document.addEventListener("submit", (event) => event.preventDefault());

window.addEventListener("message", async ({ source, origin, data }) => {
  const [form] = document.forms;
  if (source !== parent || data?.type !== "payment_action" || !form) return;
  const body = new URLSearchParams({ number: String(new FormData(form).get("number")) });
  const response: CardAnswer = await (await fetch(location.href, { method: "POST", body })).json();
  form.querySelector("[role=alert]")?.replaceChildren(response.reason ?? "");
  // The phone app's page lies in files, which have no origin to name.
  parent.postMessage({ type: "operation_response_event", response }, origin === "null" ? "*" : origin);
});
