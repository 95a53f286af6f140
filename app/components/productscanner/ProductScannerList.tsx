/*
 * Lets customers scan product labels and lists what they scanned before. A scan runs through the
 * phone's scanner, is decoded into a product code and looked up at the back end; only a product
 * that was found is remembered and opened. Other results end in a message or, if the customer
 * cancels, in nothing. The list itself comes from the store, which is filled from the remembered
 * products whenever the screen is shown.
 */
import { getProduct } from "@app/actions/product/getProduct";
import { getScannedProducts, setScannedProduct } from "@app/actions/scanner";
import { showError } from "@app/actions/showError";
import { Button } from "@app/components/common/Button";
import { FormattedDate } from "@app/components/common/FormattedDate";
import { Image } from "@app/components/common/Image";
import Message from "@app/components/common/Message";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { decodeQrUrl } from "@app/utils/decodeQrUrl";
import { redirectTo } from "@app/utils/historyutils";
import { Markup } from "@core/markup/Markup";
import { phoneBridge, type ScanOptions, type ScanResult } from "@core/phoneBridge";
import { getFormattedProductCode } from "@core/product/productCode";
import type { ScannedProductEntry } from "@core/product/ScannedProductEntry";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { useRequest } from "@core/requests/hooks";
import { Link } from "@core/router/Link";
import "./ProductScannerList.css";

const scanOptions: ScanOptions = {
  preferFrontCamera: false,
  showFlipCameraButton: true,
  showTorchButton: true,
  torchOn: true,
  saveHistory: true,
  orientation: "portrait",
  disableAnimations: true,
  disableSuccessBeep: false,
  prompt: "Place a barcode inside the scan area",
};

/** The products that the customer has scanned in a store, and the button for the next. */
export default function ProductScannerList() {
  const { locale, history } = useAppContext();
  const dispatch = useAppDispatch();
  const products = useAppSelector(({ scanner }) => scanner.scannedProducts);
  // Its isRunning flag also drives the loading state of the title bar.
  const lookup = useRequest(getProduct);
  useWhenShown(() => dispatch(getScannedProducts()));

  // Without a phone bridge or a scanner the chain stops at the question marks and the button does
  // nothing. The error handler sits in the same then as openScanned, so it reports failures of the
  // scan only, not those of the lookup.
  const scan = () =>
    phoneBridge()
      ?.scanner?.scan(scanOptions)
      .then(openScanned, (error) => alert(`Scanning failed: ${error}`));

  async function openScanned({ text, cancelled }: ScanResult) {
    // Cancelling is no error, so it gets no message.
    if (cancelled || !text) return;
    const { code, variant } = decodeQrUrl(text);
    // Text that is not a label of the shop, such as the plain barcode number 4006381333931, yields
    // no code and causes no request.
    if (!code) return showError(null, locale.getMessage("productscanner.product.unrecognized"));

    // Joins and pads both parts: 123 and 01 become 000000012301. The same form is used for the
    // request, the stored entry and the link, so that a product scanned twice is recognised.
    const productCode = getFormattedProductCode(code, variant);
    // Outcomes other than "done" and "failed" fall through both branches without a message or a
    // change of page.
    const outcome = await lookup.run(productCode);
    if (outcome.state === "done") {
      // Stored only after the lookup has succeeded, which keeps unknown codes out of the list.
      // Nobody waits for it, so the product page opens without delay.
      void dispatch(setScannedProduct({ productCode }));
      redirectTo(history, `/p/${productCode}`);
    } else if (outcome.state === "failed") {
      // Stores have their dead spots; the product may well exist.
      const reason = outcome.failure.unanswered ? "error.message.default" : "productscanner.product.notfound";
      // The customer stays on this screen and can scan again at once.
      showError(null, locale.getMessage(reason));
    }
  }

  return (
    <TitleBarContainer
      title={{ code: "productscanner.title" }}
      loading={lookup.isRunning}
      metaData={{ title: locale.getMessage("productscanner.title"), bodyScope: "ProductScannerList" }}
      stickyBottomContent={
        <Button
          useATag={false}
          className="btn btn--full btn--high btn--action productscanner__scan"
          text="productscanner.product.scan"
          onClick={scan}
        />
      }
    >
      <ul className="productscanner linklist">
        {products.length === 0 && (
          <li className="empty-state">
            <Message code="productscanner.product.empty" />
          </li>
        )}
        {products.map((entry) => (
          <ScannedProduct key={entry.code} {...entry} />
        ))}
      </ul>
      <Footer />
    </TitleBarContainer>
  );
}

/**
 * The entry carries all that is drawn here, so no product has to be loaded for the list. The name
 * is rendered as markup, and the code both identifies the row and forms the link.
 */
function ScannedProduct({ code, name, imageHash, scanDate }: ScannedProductEntry) {
  return (
    <li className="linklist__item">
      <Link to={`/p/${code}`}>
        <div className="productscanner__image">
          <Image image={{ hashCode: imageHash }} height={64} />
        </div>
        <div className="productscanner__text">
          <div className="productscanner__seen">
            <Message code="productscanner.product.seen" />: <FormattedDate date={scanDate} />
          </div>
          <Markup className="product__title" html={name} />
        </div>
      </Link>
    </li>
  );
}
