/*
 * Starts a video by its button, lets it end and starts it again by a click on the picture, with
 * the element's load and play replaced by spies.
 */
import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { expect, it, vi } from "vitest";
import { Video } from "./Video";

it("can be started again after it has ended without full screen", () => {
  const { page } = showInShop(<Video src="/film" poster="/film.jpg" />);
  const video = page.querySelector("video")!;
  const button = page.querySelector("button")!;
  const load = vi.spyOn(video, "load").mockReturnValue();
  // The mock fires the play event because that event, not the call of play(), makes the component
  // hide its button.
  const play = vi.spyOn(video, "play").mockImplementation(async () => {
    video.dispatchEvent(new Event("play"));
  });

  update(() => button.click());
  // By now isPlaying is true, so this click returns before play() and the count stays at 1.
  update(() => button.click());
  expect(play).toHaveBeenCalledTimes(1);
  expect(button.className).toBe("btn__video hidden");

  update(() => video.dispatchEvent(new Event("ended")));
  expect(load).toHaveBeenCalledOnce();
  expect(button.className).toBe("btn__video");
  update(() => video.click());
  expect(play).toHaveBeenCalledTimes(2);
});
