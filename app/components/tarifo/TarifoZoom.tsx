/*
 * Shows the card's barcode across the full viewport width, centred vertically in the space that
 * the header leaves. The number comes from the store's tarifo state and becomes an image address
 * through barcodeUrl; without a number the frame still renders, but ZoomImage gets null. The page
 * metadata carries the number only in the form that maskCardNumber gives it.
 */
import { ZoomImage } from "@app/components/common/ZoomImage";
import { Footer } from "@app/components/footer/Footer";
import { SimpleContainer } from "@app/components/page/SimpleContainer";
import { useAppSelector } from "@app/store/hooks";
import { redirectBack } from "@app/utils/historyutils";
import { barcodeUrl } from "@app/utils/tarifoutils";
import { getViewportHeight } from "@core/device/viewport";
import { useAppContext } from "@core/react/AppContext";
import { useViewportWidth } from "@core/react/useViewportWidth";
import { maskCardNumber } from "@core/utils/withoutSecrets";
import "./TarifoZoom.css";

const HEADER_HEIGHT = 50;

/** The barcode as wide as the screen, for a till that does not read the small one. */
export function TarifoZoom() {
  const { config, history } = useAppContext();
  const { tarifoData, loading } = useAppSelector(({ tarifo }) => tarifo);
  const { tfNr } = tarifoData;
  const width = useViewportWidth();
  // Keeps a ratio of 210 to 65: a viewport 420 wide gives a height of 130, and in a box 600 high
  // the image then starts at (600 - 130) / 2 = 235.
  const height = (width * 65) / 210;
  const boxHeight = getViewportHeight() - HEADER_HEIGHT;

  return (
    <SimpleContainer
      loading={loading}
      metaData={{ bodyScope: "BonusCardZoom", bodyCode: maskCardNumber(tfNr ?? "") }}
    >
      <div className="tarifo-zoom" style={{ height: boxHeight }}>
        <ZoomImage
          image={tfNr ? { url: barcodeUrl(config, tfNr) } : null}
          width={width}
          height={height}
          top={(boxHeight - height) / 2}
          zoomIconTimeout={2000}
          onClose={() => redirectBack(history, "/tarifo")}
        />
      </div>
      <Footer />
    </SimpleContainer>
  );
}
