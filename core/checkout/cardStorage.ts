/** What the shop uses of the card data storage that the script of QMore brings. */
export interface DataStorage {
  /** Draws the provider's card frame into the element. */
  buildIframeCreditCard(elementId: string, width: string, height: string): void;
  /** Without payment data it stores what was typed into the frame. */
  storeCreditCardInformation(paymentData: null, callback: (response: DataStorageResponse) => void): void;
}

export interface DataStorageResponse {
  /** 0 when the card is stored. */
  getStatus(): number;
  getAnonymizedPaymentInformation(): object;
  getErrors(): { consumerMessage?: string }[];
}

declare global {
  var WirecardCEE_DataStorage: (new () => DataStorage) | undefined;
}

export function createDataStorage(): DataStorage | undefined {
  const Storage = globalThis.WirecardCEE_DataStorage;
  return Storage && new Storage();
}
