/*
 * Stands in for the captcha service in the browser by installing its own object as
 * window.grecaptcha. Rendering adds a select whose choice goes to sessionStorage, and each execute
 * reads it afresh, so a change affects the next check of every widget. Answers come through the
 * callbacks given at render.
 */
import type { CaptchaService, CaptchaSettings } from "@shared/utils/captchaService";

/** How a check ends. Kept for the visit, so that a test can set it before the page opens. */
const outcomes = {
  pass: "passes",
  expire: "passes, then expires",
  silent: "never answers",
  fail: "has no connection",
};
const OUTCOME_KEY = "sandboxCaptcha";
const EXPIRES_AFTER = 2000;

interface Widget extends CaptchaSettings {
  /** Counts the checks: a reset forgets the one that runs. */
  check: number;
}

const widgets: Widget[] = [];

const service: CaptchaService = {
  ready: (start) => start(),
  render(place, settings) {
    place.append(outcomeChoice());
    // The number is the index in widgets. Nothing is ever removed, so it stays valid.
    return widgets.push({ ...settings, check: 0 }) - 1;
  },
  execute(number) {
    const widget = widgets[number];
    if (!widget) return;
    widget.check += 1;
    const { check } = widget;
    // Answers only while its check is the latest. If a reset raises check from 1 to 2 within the
    // 2000 ms, the pending expiry finds 2 and stays quiet.
    const after = (delay: number, tell: () => void) =>
      setTimeout(() => widget.check === check && tell(), delay);

    // An outcome of silent matches no branch below, so no callback runs.
    const outcome = sessionStorage.getItem(OUTCOME_KEY) ?? "pass";
    if (outcome === "fail") after(0, widget["error-callback"]);
    if (outcome === "pass" || outcome === "expire") {
      after(0, () => widget.callback(`sandbox-${widget.sitekey}-${check}`));
    }
    if (outcome === "expire") after(EXPIRES_AFTER, widget["expired-callback"]);
  },
  reset(number) {
    const widget = widgets[number];
    if (widget) widget.check += 1;
  },
};
window.grecaptcha = service;

function outcomeChoice(): HTMLElement {
  const label = document.createElement("label");
  const select = document.createElement("select");
  for (const [outcome, text] of Object.entries(outcomes)) select.add(new Option(text, outcome));
  select.value = sessionStorage.getItem(OUTCOME_KEY) ?? "pass";
  select.addEventListener("change", () => sessionStorage.setItem(OUTCOME_KEY, select.value));
  label.append("Sandbox captcha: ", select);
  return label;
}
