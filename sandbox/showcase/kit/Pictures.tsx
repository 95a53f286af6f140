/*
 * Shows the picture, slider, video and zoom components with the main pictures of the sample
 * products. The first picture stands in the single specimens, and all of them together become the
 * slides. The video takes its addresses from the app's configuration instead.
 */
import { CustomSlider } from "@app/components/common/CustomSlider";
import { Image } from "@app/components/common/Image";
import { ImageWithLoadingIndicator } from "@app/components/common/ImageWithLoadingIndicator";
import { Video } from "@app/components/common/Video";
import { ZoomImage } from "@app/components/common/ZoomImage";
import { createVideoPoster, createVideoUrl } from "@app/utils/urlutils";
import { useAppContext } from "@core/react/AppContext";
import { Image as SharedImage } from "@shared/components/image/Image";
import { Specimen } from "../Specimen";
import { Presses } from "./Presses";
import { useSampleProducts } from "./sampleProducts";

/**
 * The same object yields the address of the video and that of its poster, which keeps the two
 * together.
 */
const room = { hashCode: "room" };
/**
 * Shared by the slides, the video and its poster, so that the poster is requested in the size the
 * video is shown in.
 */
const size = { width: 320, height: 180 };

export function Pictures() {
  const { config } = useAppContext();
  // Takes the first seven products and then drops those without a main picture: seven products of
  // which two lack one give five slides, not seven.
  const pictures = useSampleProducts()
    .slice(0, 7)
    .flatMap(({ mainPicture }) => mainPicture ?? []);
  const [picture] = pictures;
  // No pictures, nothing to show. The hooks have run by now, which React requires: a return ahead
  // of them would change their number between renders.
  if (!picture) return null;

  // Reused in three sliders. The one of many pages holds the list three times, so seven pictures
  // make 21 slides; the repeated keys don't clash, because React tells keys apart per list.
  const slides = pictures.map((picture) => <Image key={picture.hashCode} image={picture} {...size} />);
  return (
    <div className="showcase__states">
      <Specimen name="as large as its surroundings">
        <div>
          <Image image={picture} />
        </div>
      </Specimen>
      <Specimen name="of a given size">
        <ImageWithLoadingIndicator image={picture} width={200} height={150} />
      </Specimen>
      <Specimen name="picked by the browser">
        <SharedImage
          defaultImageSource={picture}
          pictureSources={[{ imageSource: picture, sizes: "17rem" }]}
        />
      </Specimen>
      <Specimen name="slider">
        <CustomSlider>{slides}</CustomSlider>
      </Specimen>
      <Specimen name="three at a time">
        <CustomSlider slidesToShow={3} slidesToScroll={3}>
          {slides}
        </CustomSlider>
      </Specimen>
      <Specimen name="slider of many pages">
        <CustomSlider>
          {slides}
          {slides}
          {slides}
        </CustomSlider>
      </Specimen>
      <Specimen name="video">
        <Video
          {...size}
          src={createVideoUrl(config, room.hashCode)}
          poster={createVideoPoster(config, room, size)}
        />
      </Specimen>
      <Specimen name="zoom">
        <Presses>
          {(close) => (
            <ZoomImage image={picture} width={280} height={210} zoomIconTimeout={5000} onClose={close} />
          )}
        </Presses>
      </Specimen>
    </div>
  );
}
