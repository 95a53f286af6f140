/*
 * Puts the shared frame around a screen's content: title bar, page view, height message, store in
 * charge and footer. A screen passes its title's code and its content; the store in charge is read
 * from the order status in the store, so no screen has to hand it over. When embedded, the footer
 * is left out.
 */
import { Footer } from "@app/components/footer/Footer";
import type { TitleBarButtons } from "@app/components/page/TitleBar";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { usePageView } from "@app/components/page/usePageView";
import { orderStatusDataSelector } from "@app/selectors/orderstatus";
import { useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import type { SeoRecord } from "@core/seo/types";
import type { ReactNode } from "react";
import { CONTENT_ID, type HeightMoment, useHeightMessage, usePaths } from "./hooks";
import { OrderStatusSubsidiary } from "./OrderStatusSubsidiary";
import "./orderstatus.css";

/**
 * Props that the component doesn't take out by name end up in the page's metadata through
 * `tracking`; now these are `bodyScope` and `bodyCode`. A new prop for another purpose has to be
 * named in the parameters, or it lands there too.
 */
interface PurchasePageProps extends Pick<SeoRecord, "bodyScope" | "bodyCode"> {
  titleCode: string;
  /**
   * Shown by the title bar; the children are drawn all the same, so a screen that has to wait
   * hides its content itself.
   */
  loading?: boolean;
  buttons?: TitleBarButtons;
  /** When an embedding page is told the height. */
  tellsHeight?: HeightMoment;
  /** Follows the store. */
  contact?: ReactNode;
  children: ReactNode;
}

/** The frame of the screens that follow a lookup: their content, then the store in charge. */
export function PurchasePage({
  titleCode,
  loading,
  buttons,
  tellsHeight = "shown",
  contact,
  children,
  ...tracking
}: PurchasePageProps) {
  const { config, locale } = useAppContext();
  const { isEmbedded, desktopUrl } = usePaths();
  const { responsibleSubsidiary } = useAppSelector(orderStatusDataSelector);
  // Translated once, so that the page view and the metadata carry the same title.
  const title = locale.getMessage(titleCode);
  usePageView(true, { title, level0: title });
  // The configured height of the sub-header is passed along here, which the inquiry, having no
  // title bar when embedded, doesn't do.
  useHeightMessage(tellsHeight, config.get("dimensions.subHeaderHeight"));

  return (
    <TitleBarContainer loading={loading} buttons={buttons} metaData={{ title, ...tracking }}>
      <div id={CONTENT_ID} className="orderstatus-page">
        {children}
        <OrderStatusSubsidiary subsidiary={responsibleSubsidiary} />
        {contact}
        {!isEmbedded && <Footer desktopUrl={desktopUrl} />}
      </div>
    </TitleBarContainer>
  );
}
