import type { DataStorage, DataStorageResponse } from "@core/checkout/cardStorage";
import type { CardAnswer } from "./cardFrame";
import { listenTo, scriptAddress } from "./inShopPage";

const { origin, search } = scriptAddress();

/** The card data storage: it keeps the card of its frame, and tells the shop only the last digits. */
globalThis.WirecardCEE_DataStorage = class implements DataStorage {
  #frame?: Promise<HTMLIFrameElement>;
  #callback?: (response: DataStorageResponse) => void;

  buildIframeCreditCard(elementId: string, width: string) {
    // Three fields need less than the height that the shop offers.
    const frame = Object.assign(document.createElement("iframe"), {
      title: "Card",
      src: `${origin}/card${search}`,
    });
    Object.assign(frame.style, { width, height: "20rem", border: "0" });
    this.#frame = new Promise((resolve) => frame.addEventListener("load", () => resolve(frame)));
    listenTo<{ response: CardAnswer }>(frame, ({ response }) => this.#callback?.(responseOf(response)));
    document.getElementById(elementId)?.append(frame);
  }

  storeCreditCardInformation(_paymentData: null, callback: (response: DataStorageResponse) => void) {
    this.#callback = callback;
    void this.#frame?.then((frame) => frame.contentWindow?.postMessage({ type: "payment_action" }, origin));
  }
};

const responseOf = ({ interaction, maskedNumber, reason }: CardAnswer): DataStorageResponse => ({
  getStatus: () => (interaction.code === "PROCEED" ? 0 : 1),
  getAnonymizedPaymentInformation: () => ({ maskedPan: maskedNumber }),
  getErrors: () => (reason ? [{ consumerMessage: reason }] : []),
});
