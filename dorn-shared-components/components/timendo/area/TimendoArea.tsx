/*
 * Shows one appointment area as a pressable tile with picture, duration and title. A press hands
 * the tile's `id` back through `handleClick`; the tile keeps no state of its own.
 */
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import { Image } from "@shared/components/image/Image";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";

interface TimendoAreaProps {
  id: string;
  name: string;
  /** In minutes. */
  length: number;
  thumbnail: string;
  handleClick: (id: string) => void;
}

const AREA_IMAGE_WIDTH = 340;

export const TimendoArea = ClassNamePrefix(function TimendoArea(props: TimendoAreaProps) {
  const { id, name, length, thumbnail, handleClick } = props;
  const { config, locale } = useAppContext();
  // Without a configured breakpoint the comparison is against infinity, so the picture gets the
  // lower height of 130. The width is read while rendering, so a resize alone changes nothing.
  const isWide = window.innerWidth > (config.get("breakpoints.xl") ?? Number.POSITIVE_INFINITY);

  // The title loses only the first occurrence of the advice text; a name without it is just
  // trimmed.
  return (
    <div className="timendo-area" data-tracking-scope="Area" data-tracking-code={id}>
      <div className="timendo-tile" {...pressable(() => handleClick(id))}>
        <Image
          defaultImageSource={{ hashCode: thumbnail, altText: name }}
          defaultImageWidth={AREA_IMAGE_WIDTH}
          height={isWide ? 200 : 130}
        />
        <div className="timendo-area-duration _bold">
          {length}&nbsp;
          <Message code="shared.timendo.minutes" />
          &nbsp;–&nbsp;
          <wbr />
          <Message code="shared.timendo.expertAdvice" />
        </div>
        <div className="timendo-area-title">
          {scrapAreaFromFullName(name, locale.getMessage("shared.timendo.expertAdvice"))}
          <span className="arrow" />
        </div>
      </div>
    </div>
  );
});

/** The line above the name says these words already. */
const scrapAreaFromFullName = (name: string, expertAdvice: string) => name.replace(expertAdvice, "").trim();
