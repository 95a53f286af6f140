import { getViewportWidth, isFullscreen, requestFullscreen } from "@app/utils/domutils";
import clsx from "clsx";
import { useEffect, useRef, useState } from "react";
import { Button } from "./Button";

interface VideoProps {
  src: string;
  /** Address of the picture shown before and after playing. */
  poster: string;
  width?: number;
  height?: number;
}

/** A picture with a play button: the video plays in full screen, where the phone shows its own controls. */
export function Video({ src, poster, width = getViewportWidth(), height = 153 }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [isPlaying, setPlaying] = useState(false);

  function play() {
    if (isPlaying || !video.current) return;
    // What can't be played leaves the poster and the button as they are.
    video.current.play().catch(() => {});
    requestFullscreen(video.current);
  }

  useEffect(() => {
    const element = video.current;
    /** Full screen was left, or the video has ended where there is none. */
    function showPoster({ target }: Event) {
      if (target instanceof Element && isFullscreen(target)) return;
      element?.load();
      setPlaying(false);
    }
    const page = ["fullscreenchange", "webkitfullscreenchange"];
    const own = ["webkitendfullscreen", "ended"];
    for (const name of page) document.addEventListener(name, showPoster);
    for (const name of own) element?.addEventListener(name, showPoster);
    return () => {
      for (const name of page) document.removeEventListener(name, showPoster);
      for (const name of own) element?.removeEventListener(name, showPoster);
    };
  }, []);

  return (
    <div className="video-frame">
      {/* biome-ignore lint/a11y/useMediaCaption: the media host keeps no captions */}
      <video
        ref={video}
        className={isPlaying ? undefined : "video--no-controls"}
        width={width}
        height={height}
        src={src}
        poster={poster}
        preload="none"
        onClick={play}
        onPlay={() => setPlaying(true)}
      />
      <Button
        useATag={false}
        className={clsx("btn__video", isPlaying && "hidden")}
        // The style sheet draws the play symbol into the label.
        text=" "
        ariaLabel="Video"
        onClick={play}
      />
    </div>
  );
}
