import type { CheckoutContent, CheckoutSummary, ProviderRequest } from "@core/checkout/CheckoutContent";
import type { PaymentMode } from "@core/checkout/PaymentMode";
import type { PaymentNetwork } from "@core/checkout/PaymentNetwork";
import type { ServerError } from "@core/transport/types";

/** The back end's paths of the address fields, and what stands in their place in the names of the forms. */
const formPaths = [
  ["anonymousAddressesForm.anonymousPaymentAddressesForm.", ""],
  ["anonymousAddressesForm.anonymousDeliveryAddressesForm.", "delivery"],
  // The wallet's form begins with the delivery address; its second address is that of the bill.
  ["amazonPayAddressForm.amazonPayDeliveryAddressesForm.", ""],
  ["amazonPayAddressForm.amazonPayPaymentAddressesForm.", "delivery"],
] as const;

/** Names the fields of a refused step as the address forms do. */
export function convertErrorDetails({ errors }: { errors: ServerError[] }): { errors: ServerError[] } {
  const nameOf = (field: string) =>
    formPaths.reduce((name, [path, prefix]) => name.replace(path, prefix), field);
  return {
    errors: errors.map((error) =>
      typeof error.field === "string" ? { ...error, field: nameOf(error.field) } : error,
    ),
  };
}

export function convertCheckoutSummaryData(answer: CheckoutContent): CheckoutSummary {
  const { miniCart = {}, selectedPaymentOptionCode = "", comment, vouchers } = answer;
  const paymentCode = String(miniCart.paymentInfo?.paymentCode || selectedPaymentOptionCode).toLowerCase();
  return {
    ...miniCart,
    paymentInfo: { ...miniCart.paymentInfo, paymentCode },
    userComment: comment ?? undefined,
    vouchers,
  };
}

/** The network with this code, else the first of this group. */
export function getOptilePaymentOption(
  code: string | undefined,
  networks: PaymentNetwork[] | null,
): PaymentNetwork | undefined {
  const wanted = (code ?? "").toUpperCase();
  return (
    networks?.find(({ code }) => code === wanted) ?? networks?.find(({ grouping }) => grouping === wanted)
  );
}

export const isOptileProvider = (mode?: PaymentMode) => mode?.pgProvider === "OPTILE";

export function getAcceptedCreditcard(networks: PaymentNetwork[] | null): string {
  return (networks ?? [])
    .filter(({ grouping }) => grouping === "CREDIT_CARD")
    .map(({ code }) => code)
    .join(",");
}

/** The pairs of the fragment with which the wallet's login has come back go to the back end undecoded. */
export function createAmazonPayProviderRequest(hash: string, orderReferenceId: string): ProviderRequest {
  const pairs = hash
    .slice(1)
    .split("&")
    .map((pair) => {
      const [name = "", value] = pair.split("=");
      return { name, value };
    });
  return {
    providerCode: "AMAZONPAY",
    parameters: [...pairs, { name: "amazonOrderReferenceId", value: orderReferenceId }],
  };
}
