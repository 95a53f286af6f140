import type { PaymentMode } from "@core/checkout/PaymentMode";
import type { PaymentNetwork } from "@core/checkout/PaymentNetwork";
import type { ReactNode } from "react";

/** Of the frame that takes a card, or of the block that holds it. */
export const CARD_FRAME_ID = "creditcardDataIframe";

/** A payment mode as the list offers it. */
export interface PaymentOption {
  mode: PaymentMode;
  /** What its panel shows in the place of the mode's hint. */
  content?: ReactNode;
  /** It can't be sent without what is entered there. */
  hasFields?: boolean;
  /** What "continue" does. */
  submit: () => void;
}

/** What the list knows of a mode that has a panel and a way to the summary of its own. */
export interface OptionSetting {
  /** None while this checkout does not offer it. */
  mode?: PaymentMode;
  networks: PaymentNetwork[] | null;
  isOpen: boolean;
}
