import type { Media } from "@core/urls/media";

/** A way to pay. */
export interface PaymentMode {
  code: string;
  name?: string;
  description?: string;
  logo?: Media;
  active?: boolean;
  /** Who serves it: "OPTILE", "WIRECARD", or neither. */
  pgProvider?: string;
  /** Under which the orchestration service lists it. */
  optileNetworkCode?: string;
  /** The surcharge. */
  paymentCost?: { value?: number };
  /** What happens after the order, for a mode that asks for nothing now. */
  redirectHint?: string;
}

export type PaymentModeImage = Media & Pick<PaymentMode, "code" | "name" | "description">;

export interface PaymentModesAnswer {
  paymentModes?: PaymentMode[];
}
