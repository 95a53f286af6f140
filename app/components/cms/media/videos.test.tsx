// @vitest-environment-options { "settings": { "enableIframePageLoading": true } }
import { showInShop } from "@app/testing/showInShop";
import { testConfig } from "@core/testing/testConfig";
import { expect, it } from "vitest";
import { CmsCustomMediaComponent } from "./CmsCustomMediaComponent";

/**
 * The player's address ends in "#", so the video's id lands in the fragment and the iframe loads a
 * blank page without a request.
 */
const config = testConfig({
  baseVideoUrl: "/videos/",
  videoPlatform: { playerUrl: "about:blank#" },
});

// The last case has no hashCode: its videoId alone must be enough for the player.
it.each([
  ["a picture", { mediaDTO: { hashCode: "p" } }, ".cmscustommediacomponent img"],
  ["a video of the media host", { mediaDTO: { className: "RESTVideoDTO", hashCode: "v" } }, "video"],
  [
    "a video of the platform",
    { videoId: "a/b", mediaDTO: { className: "RESTVideoDTO" } },
    '.cmsyoutubecomponent iframe[src="about:blank#a%2Fb"]',
  ],
])("shows %s as custom media", (_kind, component, shown) => {
  const { page } = showInShop(<CmsCustomMediaComponent component={component} />, { config });
  expect(page.querySelector(shown)).toBeTruthy();
  // Exactly one frame: a video replaces the custom media's own wrapper instead of standing inside
  // it.
  expect(page.querySelectorAll(".cmscustommediacomponent, .cmsyoutubecomponent")).toHaveLength(1);
});

it("shows nothing for a video without a file", () => {
  const component = { mediaDTO: { className: "RESTVideoDTO" } };
  // Neither videoId nor hashCode is given, so not even an empty wrapper may remain.
  expect(showInShop(<CmsCustomMediaComponent component={component} />, { config }).page.innerHTML).toBe("");
});
