import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import clsx from "clsx";
import type { ComponentProps } from "react";
import "./BasketPage.css";

interface BasketPageProps extends ComponentProps<typeof TitleBarContainer> {
  className?: string;
  dataTrackingScope?: string;
}

/** The frame of the screens of cart, wish list and reservation: one column between title bar and footer. */
export function BasketPage({ className, dataTrackingScope, children, ...frame }: BasketPageProps) {
  return (
    <TitleBarContainer {...frame}>
      <div className={clsx("basketpage", className)} data-tracking-scope={dataTrackingScope}>
        {children}
      </div>
      <Footer />
    </TitleBarContainer>
  );
}
