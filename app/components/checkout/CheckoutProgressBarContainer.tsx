import { type PlainPageProps, ScrollingContainer } from "@app/components/page/ScrollingContainer";
import { CheckoutProgressBar } from "./CheckoutProgressBar";

/** The frame of the three steps. */
export function CheckoutProgressBarContainer(page: PlainPageProps) {
  return (
    <div className="checkoutprogressbar-container">
      <CheckoutProgressBar />
      <ScrollingContainer {...page} />
    </div>
  );
}
