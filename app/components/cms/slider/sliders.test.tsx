/*
 * Checks the slider in three steps: how items are packed into slides, how the timing is worked
 * out, and which children reach the page. The first two call plain functions with tables of cases.
 * The last draws the whole component and looks at its markup.
 */
import { showInShop } from "@app/testing/showInShop";
import type { CmsSliderContainer } from "@core/cms/types";
import { actionTypeEnhancer } from "@core/history/enhancedHistory";
import { createMemoryHistory } from "history";
import { expect, it } from "vitest";
import { CmsSliderContainerComponent } from "./CmsSliderContainerComponent";
import { groupIntoSlides } from "./groupIntoSlides";
import { playSettings } from "./playSettings";

// With slides 2 wide, the first case runs like this: item 0 uses 1 column, item 1 is as wide as a
// slide and closes the one before it, then fills its own and closes that as well. Items 2 and 3
// add up to 2, and item 4 closes its slide as the last one. Hence item 1 appears twice in
// closedBy.
it.each([
  { widths: [1, 2, 1, 1, 1], slides: ["0", "1", "23", "4"], closedBy: [1, 1, 3, 4] },
  { widths: [2, 2], slides: ["0", "1"], closedBy: [0, 1] },
  { widths: [1, 1, 1], slides: ["01", "2"], closedBy: [1, 2] },
  { widths: [], slides: [], closedBy: [] },
])("puts items of the widths $widths on the slides $slides", ({ widths, slides, closedBy }) => {
  const grouped = groupIntoSlides(
    widths.map((width, number) => ({ width, number })),
    2,
  );
  expect(grouped.map(({ content }) => content.map(({ number }) => number).join(""))).toEqual(slides);
  expect(grouped.map((slide) => slide.closedBy.number)).toEqual(closedBy);
});

// The interval is in seconds and the transition in milliseconds. A transition of 5000 does not fit
// into 3 seconds, so it becomes 3000 - 250 = 2750. Without a positive number as interval, "5" as a
// string included, nothing plays and the transition time is ignored.
it.each([
  [{ interval: 5 }, { autoplay: true, autoplaySpeed: 5000, speed: 1000 }],
  [
    { interval: 3, transitionTime: 5000 },
    { autoplay: true, autoplaySpeed: 3000, speed: 2750 },
  ],
  [
    { interval: 3, transitionTime: 800 },
    { autoplay: true, autoplaySpeed: 3000, speed: 800 },
  ],
  [
    { interval: 0, transitionTime: 800 },
    { autoplay: false, speed: 1000 },
  ],
  [
    { interval: "5", transitionTime: 800 },
    { autoplay: false, speed: 1000 },
  ],
])("plays %o as %o", (component, settings) => {
  expect(playSettings(component)).toEqual(settings);
});

const picture = { className: "RESTCmsImageComponentDTO", title: "Sofas", media: { hashCode: "sofas" } };
/**
 * Each of these is to be dropped for its own reason: no media, a video, media that names only its
 * type, and a type without a renderer.
 */
const withoutPicture = [
  { className: "RESTCmsParagraphComponentDTO", content: "Text" },
  { ...picture, media: { hashCode: "film", videoId: "film" } },
  { className: "RESTCmsSliderItemComponentDTO", media: { className: "RESTCmsYoutubeComponentDTO" } },
  { ...picture, className: "RESTCmsUnknownComponentDTO" },
];

function showSlider(component: CmsSliderContainer) {
  const history = actionTypeEnhancer(createMemoryHistory());
  return showInShop(<CmsSliderContainerComponent component={component} history={history} />).page;
}

it("shows children with a picture, and their titles on a billboard only", () => {
  const components = [...withoutPicture, picture];
  const className = "RESTCmsSuperBillboardSliderContainerDTO";
  // Five children go in and one slide comes out, so the other four do not even leave an empty
  // slide.
  expect(showSlider({ components }).querySelectorAll(".slick-slide")).toHaveLength(1);
  expect(showSlider({ components }).textContent).toBe("");
  expect(showSlider({ className, components }).textContent).toBe("Sofas");
  expect(showSlider({ components: withoutPicture }).innerHTML).toBe("");
});
