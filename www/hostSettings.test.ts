// @vitest-environment happy-dom
import { expect, it } from "vitest";
import { readHostSettings } from "./hostSettings";

it("opens no shop with settings that lack a comma, and says so in the page", async () => {
  const settings = '{ "settings": { "rail": "pellaro" "countryCode": "de" } }';
  document.body.innerHTML = `<script type="application/json" id="host-settings">${settings}</script>`;
  expect(readHostSettings).toThrow(/"host-settings" can't be read/);
  // The throw comes at once, but the sentence replaces the body only after pageIsStyled has
  // resolved, so the body has to be polled rather than read directly.
  await expect.poll(() => document.body.textContent).toMatch(/^The settings in .* can't be read/);
});
