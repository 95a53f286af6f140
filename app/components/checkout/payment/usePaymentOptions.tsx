import { getAvailablePaymentModes } from "@app/selectors/payment";
import { useAppSelector } from "@app/store/hooks";
import { getOptilePaymentOption, isOptileProvider } from "@app/utils/checkoututils";
import type { PaymentMode } from "@core/checkout/PaymentMode";
import { useLoad } from "@core/requests/hooks";
import { getPaymentModesForDeviceType } from "@shared/actions/payment";
import type { ReactNode } from "react";
import { Surcharge } from "./Surcharge";

/** A payment mode as the list offers it. */
export interface PaymentOption {
  mode: PaymentMode;
  /** What its panel shows in the place of the mode's hint. */
  content?: ReactNode;
  /** What "continue" does, where there is more to do than to post the mode's code. */
  submit?: () => void;
}

/** The modes that can be used now, each with what it needs. */
export function usePaymentOptions(): PaymentOption[] {
  const modes = useAppSelector(getAvailablePaymentModes);
  const networks = useAppSelector(({ checkout }) => checkout.availableOptilePaymentOptions);
  useLoad(modes.length === 0 && getPaymentModesForDeviceType());

  function checkEnabledPayment(mode: PaymentMode): boolean {
    const { code, optileNetworkCode } = mode;
    if (isOptileProvider(mode) && optileNetworkCode)
      return Boolean(getOptilePaymentOption(optileNetworkCode, networks));
    return code !== "creditcard";
  }

  function optionOf(mode: PaymentMode): PaymentOption | false {
    switch (mode.code) {
      case "amazonpay":
        // The wallet takes the place of the whole list.
        return false;
      case "ondelivery":
        return { mode, content: <Surcharge mode={mode} /> };
      default:
        return checkEnabledPayment(mode) && { mode };
    }
  }

  return modes.flatMap((mode) => optionOf(mode) || []);
}
