import type { AccountAddressBook, AddressRecord } from "@core/account/types";
import type { Basket } from "@core/basket/Basket";
import type { Voucher } from "@core/basket/Voucher";
import type { FieldValues } from "@core/forms/fieldState";
import type { CheckoutSubOrder } from "@core/order/CheckoutOrder";

/**
 * The back end's record of a checkout. Each step writes its data into it and posts it back whole, with its nulls:
 * whatever may be absent may be null as well.
 */
export interface CheckoutContent {
  /** The step whose data are posted. */
  step?: "address" | "payment";
  miniCart?: MiniCart;
  vouchers?: Voucher[];

  comment?: string | null;
  /** Asked for while `missingPhoneNumber` is set. */
  phoneNumber?: string | null;
  missingPhoneNumber?: boolean;
  /** Of a customer who is logged in. */
  user?: { addressManagement?: AccountAddressBook };
  anonymousAddress?: AddressForms;
  amazonAddress?: AddressForms;

  /** The payment modes that the back end allows for this checkout. */
  paymentOptions?: PaymentOption[];
  /** The code of a payment mode, or "coupon" when vouchers pay for everything. */
  selectedPaymentOptionCode?: string;
  selectedTrustPayInstituteCode?: string | null;
  /** What paying by invoice needs; absent where it is not offered. */
  invoiceState?: "empty" | "dateofbirth" | "disabled";
  /** "DD.MM.YYYY". */
  dateOfBirth?: string | null;

  amazonPayData?: AmazonPayData;
  sessionDataMap?: {
    WIRECARD?: { javaScriptUrl?: string };
    /** The address of the network list, in Base64. */
    OPTILE?: { optileUrl?: string };
  };
  qmoreJavascriptUrl?: string;
  gpnScriptSource?: string;
}

/** The cart that is being ordered. */
export interface MiniCart extends Partial<Basket> {
  paymentInfo?: { paymentCode?: string };
  paymentAddress?: AddressRecord;
  deliveryAddress?: AddressRecord;
  subOrders?: CheckoutSubOrder[];
  providerParametersDTO?: ProviderRequest;
}

/** What the summary step shows. */
export interface CheckoutSummary extends MiniCart {
  /** In lower case; empty while none is chosen. */
  paymentInfo: { paymentCode: string };
  userComment?: string;
}

/** The addresses of somebody without an address book, as they were entered. */
export interface AddressForms {
  paymentAddressesForm?: FieldValues;
  deliveryAddressesForm?: FieldValues;
  /** The empty text comes from a box that was never touched. */
  deliveryDifferent?: boolean | "";
}

export interface PaymentOption {
  code: string;
  trustPayInstitutes?: { code: string; name: string }[];
}

export interface AmazonPayData {
  scriptSource: string;
  clientId: string;
  merchantId: string;
  /** Handed to the login button as it comes. */
  button?: { scope?: string } & Record<string, unknown>;
}

/** What the express wallet tells the back end's payment session. */
export interface ProviderRequest {
  providerCode: string;
  parameters: { name: string; value?: string }[];
}
