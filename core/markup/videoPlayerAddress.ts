import { correctProtocolRelativeUrl } from "@core/urls/address";

/** A player of the video platform with one video. Nothing else of its host will do: other pages there lead on. */
const videoPlayer = /^https:\/\/www\.youtube(?:-nocookie)?\.com\/embed\/[\w-]+(?:[?#]\S*)?$/;

/** The address of a video that an editor has embedded in a text, as the phone app can load it too. */
export function videoPlayerAddress(url: string): string | undefined {
  const address = correctProtocolRelativeUrl(url);
  return videoPlayer.test(address) ? address : undefined;
}
