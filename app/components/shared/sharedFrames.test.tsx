/*
 * Checks both frames around a gated text. Each must carry the root class and country that the
 * style sheet selects by, and keep its footer even when the gate is closed.
 */
import { showInShop } from "@app/testing/showInShop";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { expect, it } from "vitest";
import { SharedGate } from "./SharedGate";
import { SharedScrollingContainer } from "./SharedScrollingContainer";
import { SharedTitleBar } from "./SharedTitleBar";

it.each([
  ["with title bar", SharedTitleBar, ".titlebar-container", true],
  ["without title bar", SharedScrollingContainer, ".scrollable-container > .scroller", true],
  ["with title bar", SharedTitleBar, ".titlebar-container", false],
])("frames a shared screen %s, and shows it in the phone app only", (_, Frame, frame, isNative) => {
  // Must come before the drawing, since the gate reads the environment once, when it is first
  // drawn, and keeps the result.
  setEnvironment({ isNative });
  const screen = (
    <Frame>
      <SharedGate>Where may we call you?</SharedGate>
    </Frame>
  );
  const { page } = showInShop(screen, { config: testConfig({ countryCode: "at" }) });
  const content = page.querySelector(`${frame} .sc__shared-components.--border-bottom[data-country="at"]`);
  // A closed gate yields false, which React draws as nothing, so the content element is there but
  // empty.
  expect(content?.textContent).toBe(isNative ? "Where may we call you?" : "");
  expect(content?.parentElement?.querySelector(".footer")).not.toBeNull();
});
