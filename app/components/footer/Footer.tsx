/*
 * Renders the links, notes and trust seal below a screen's content, and asks for the editors' part
 * of them when the footer comes into view. The answers and errors arrive through the `cms` state
 * of the store, so the footer renders at first without them and again when they are there. The
 * brand's features and settings decide which of the remaining parts appear.
 */
import { getFootPage, getPriceDisclaimerCms } from "@app/actions/cms";
import Message from "@app/components/common/Message";
import { withTrackVisibility } from "@app/hoc/withTrackVisibility";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { formatString } from "@app/utils/formatutils";
import { openInNewWindow } from "@app/utils/urlutils";
import { environment } from "@core/environment";
import { Markup } from "@core/markup/Markup";
import { replaceATags } from "@core/markup/replaceATags";
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import { useNewRecord } from "@core/react/useNewRecord";
import { Link } from "@core/router/Link";
import type { ErrorDetails } from "@core/transport/types";
import { FooterLinks } from "./FooterLinks";
import { FooterSocialMediaBar } from "./FooterSocialMediaBar";

interface FooterProps {
  /** Address of what the screen shows in the desktop shop. */
  desktopUrl?: string;
}

/** Ends the content of most screens. Its content is loaded when a customer first comes to see a footer. */
export const Footer = withTrackVisibility(FooterContent, { id: "footer", className: "footer" });

/**
 * `isVisible` is not passed by the screens; it comes from the `withTrackVisibility` wrapper.
 */
function FooterContent({ desktopUrl, isVisible }: FooterProps & { isVisible?: boolean }) {
  const { config } = useAppContext();
  const dispatch = useAppDispatch();
  const { footpageData, footpageError, priceDisclaimerData, priceDisclaimerError } = useAppSelector(
    ({ cms }) => cms,
  );

  // Asks just for what has not been loaded with success. The store outlives a single footer, so
  // the next one finds the content there, while a failed part can be asked for again.
  function requestFooterData() {
    if (!priceDisclaimerData?.success) dispatch(getPriceDisclaimerCms());
    if (!footpageData?.success) dispatch(getFootPage());
  }

  useNewRecord(isVisible, requestFooterData);
  // The two errors are watched separately, so each request reports its own failure.
  useNewRecord(priceDisclaimerError, logFailure);
  useNewRecord(footpageError, logFailure);

  // False without the feature, and empty without a text; in both cases the paragraph is left out
  // below. `replaceATags` first turns the links in the text into ones that work inside the shop.
  const priceDisclaimer =
    config.supports("footerPriceDisclaimer") &&
    replaceATags(config, priceDisclaimerData?.priceDisclaimerText);
  const trustedShopId = config.get("trustedShopId");

  // The page is undefined until it has loaded, so both parts that receive it have to cope without
  // one. The link to the desktop shop is left out in the phone app.
  return (
    <>
      <FooterSocialMediaBar footpageData={footpageData?.cmspage} />
      <FooterLinks footpageData={footpageData?.cmspage} />
      <div className="footer__external-links">
        {!environment().isNative && <DesktopLink desktopUrl={desktopUrl} />}
        {config.supports("footerNewsletter") && (
          <Link to="/account/newsletter" className="footer__external-links--arrow">
            <Message code="footer.newsletter.registration" />
          </Link>
        )}
      </div>
      {priceDisclaimer && <Markup tagName="p" className="footer__deliverycosts" html={priceDisclaimer} />}
      {trustedShopId && <TrustSeal shopId={trustedShopId} />}
    </>
  );
}

function logFailure(failure: ErrorDetails | null) {
  // The error is null while nothing has failed. A failure without a message is still logged, as an
  // empty text.
  if (failure) console.error(failure.errors?.[0]?.message ?? "");
}

function DesktopLink({ desktopUrl }: FooterProps) {
  const { config } = useAppContext();
  const desktopShop = config.get("desktopBaseUrl");
  // The two templates differ: one takes the exact address to open, the other gets the shop's base
  // address twice. With "{0}/askmobile/to/desktop?url={1}" the base goes before the path and the
  // screen's address after "url=".
  const address = desktopUrl
    ? formatString(config.get("desktopDirectUrlTemplate"), desktopShop, desktopUrl)
    : formatString(config.get("desktopUrlMapperTemplate"), desktopShop, desktopShop);
  return (
    <a href={address} className="footer__external-links--arrow">
      <Message code="footer.desktop" />
    </a>
  );
}

/** The style sheet draws the seal; it opens the shop's certificate. */
function TrustSeal({ shopId }: { shopId: string }) {
  const { config } = useAppContext();
  const certificate = `${config.get("trustedShopUrl")}/shop/certificate.php?shop_id=${shopId}&tb`;
  // The environment is read at the click, not while rendering. In a browser the certificate opens
  // in a new tab.
  const open = () => openInNewWindow(certificate, !environment().isNative, false);
  // A plain div has no role or keyboard handling of its own, so `pressable` supplies the props
  // that make it act as a control, with the text as its name.
  return <div className="footer__trustedshop" {...pressable(open, "Trusted Shops")} />;
}
