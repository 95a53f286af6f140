/** What the shop uses of the widgets that the wallet's script brings. */
export interface AmazonWidgets {
  Button(
    elementId: string,
    merchantId: string,
    options: { authorization(): void; onError(error: WidgetError): void },
  ): void;
  Widgets: {
    Wallet: new (options: WidgetOptions & { onPaymentSelect(reference: OrderReference): void }) => Widget;
    AddressBook: new (options: WidgetOptions & { onReady(reference: OrderReference): void }) => Widget;
  };
}

export interface WidgetOptions {
  sellerId: string;
  scope?: string;
  design: { designMode: "responsive" };
  /**
   * Left out, the widget lets the customer choose; "Read" only shows what was chosen.
   */
  displayMode?: "Read";
  onError(error: WidgetError): void;
}

export interface OrderReference {
  getAmazonOrderReferenceId(): string;
}

export interface WidgetError {
  getErrorCode(): string;
  getErrorMessage(): string;
}

/**
 * Constructing one draws nothing yet; `bind` does, into the element with this id, which has to be
 * in the page by then.
 */
interface Widget {
  bind(elementId: string): void;
}

declare global {
  // Undefined until the wallet's script has run, so check it before use.
  var OffAmazonPayments: AmazonWidgets | undefined;
}
