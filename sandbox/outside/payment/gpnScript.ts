/*
 * Puts a frame with the provider's payment page into each empty form element, described by the
 * element's data attributes, and moves the shop on to the success or failure address once the
 * frame tells how it ended.
 */
import { listenTo, scriptAddress } from "./inShopPage";

const { origin } = scriptAddress();

// An element that already holds its frame no longer matches `:empty`, so a second run adds none.
for (const element of document.querySelectorAll<HTMLElement>(".gpn-payform:empty")) {
  const {
    orderId = "",
    amount,
    currency,
    company = "",
    description = "",
    customerCountry = "",
  } = element.dataset;
  const details = new URLSearchParams({
    order: orderId,
    country: customerCountry.toLowerCase(),
    merchant: company,
    method: description,
    amount: `${currency} ${amount}`,
  });
  const frame = Object.assign(document.createElement("iframe"), {
    title: description,
    src: `${origin}/pay?${details}`,
  });
  Object.assign(frame.style, { display: "block", width: "100%", height: "100%", border: "0" });
  element.append(frame);

  // The phone app gives no addresses: it listens to the frame itself.
  listenTo<{ isPaid: boolean }>(frame, ({ isPaid }) => {
    const next = isPaid ? element.dataset.successUrl : element.dataset.failureUrl;
    if (next) location.assign(next);
  });
}
