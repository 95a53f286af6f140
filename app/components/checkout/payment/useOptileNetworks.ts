import { getOptilePaymentOptions } from "@app/actions/checkout/optile";
import { useAppSelector } from "@app/store/hooks";
import { getOptilePaymentOption, isOptileProvider } from "@app/utils/checkoututils";
import type { PaymentMode } from "@core/checkout/PaymentMode";
import type { PaymentNetwork } from "@core/checkout/PaymentNetwork";
import { useLoad } from "@core/requests/useLoad";

export type NetworkLinks = NonNullable<PaymentNetwork["links"]>;

/** What the orchestration service offers; asked for as soon as a mode needs it and its address is known. */
export function useOptileNetworks(modes: PaymentMode[]): PaymentNetwork[] | null {
  const optileUrl = useAppSelector(({ checkout }) => checkout.optileUrl);
  const listAddress = (modes.some(isOptileProvider) && optileUrl) || undefined;
  useLoad(listAddress !== undefined && getOptilePaymentOptions(listAddress), listAddress);
  return useAppSelector(({ checkout }) => checkout.availableOptilePaymentOptions);
}

/** None for a mode that the service does not serve. */
export function linksOf(
  mode: PaymentMode | undefined,
  networks: PaymentNetwork[] | null,
): NetworkLinks | undefined {
  if (!isOptileProvider(mode)) return undefined;
  return getOptilePaymentOption(mode?.optileNetworkCode, networks)?.links ?? {};
}

/** A mode that names a network can be used only while the service lists it; a card has a frame only there. */
export function checkEnabledPayment(mode: PaymentMode, networks: PaymentNetwork[] | null): boolean {
  if (!isOptileProvider(mode)) return true;
  const { code, optileNetworkCode } = mode;
  if (!optileNetworkCode) return code !== "creditcard";
  return Boolean(getOptilePaymentOption(optileNetworkCode, networks));
}
