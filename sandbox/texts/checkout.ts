import type { Texts } from "./text";

/** From the address to the thank-you page. */
export const checkout: Texts = {
  "checkout.step1": { de: "Adresse", en: "Address" },
  "checkout.step2": { de: "Zahlung", en: "Payment" },
  "checkout.step3": { de: "Prüfen", en: "Review" },
  "checkout.continue": { de: "Weiter", en: "Continue" },
  "checkout.login.title": { de: "Wie möchten Sie bestellen?", en: "How would you like to order?" },
  "checkout.login.amazonpay.text": {
    de: "Schnell und sicher mit Ihrem Amazon-Konto bezahlen",
    en: "Pay quickly and safely with your Amazon account",
  },
  "checkout.anonymous.label": { de: "Ohne Konto bestellen", en: "Order without an account" },
  "checkout.anonymous.hintText": {
    de: "Sie können auch als Gast bestellen. Ein Konto können Sie später noch anlegen.",
    en: "You can also order as a guest and create an account later.",
  },
  "checkout.anonymous.start": { de: "Als Gast bestellen", en: "Order as a guest" },
  "checkout.address.title": { de: "Ihre Adresse", en: "Your address" },
  "checkout.address.label": { de: "Straße und Hausnummer", en: "Street and number" },
  "checkout.address.amazonpay.title": { de: "Lieferadresse", en: "Delivery address" },
  "checkout.address.amazonpay.selectAddressInfo": {
    de: "Bitte wählen Sie eine Adresse aus Ihrem Amazon-Konto.",
    en: "Please choose an address of your Amazon account.",
  },
  "checkout.address.amazonpay.additionalAddressTitle": {
    de: "Es fehlt nur noch wenig",
    en: "Only a few details left",
  },
  "checkout.address.amazonpay.additionalAddressInfo": {
    de: "Bitte ergänzen Sie, was wir für die Lieferung noch brauchen.",
    en: "Please add what we still need for the delivery.",
  },
  "checkout.addressSelection.deliveryAddress": { de: "Lieferadresse", en: "Delivery address" },
  "checkout.addressSelection.paymentAddress": { de: "Rechnungsadresse", en: "Billing address" },
  "checkout.loggedInAddress.title": { de: "Ihre Adressen", en: "Your addresses" },
  "checkout.loggedInAddress.pageTitle": { de: "Adresse auswählen", en: "Choose an address" },
  "checkout.loggedInAddress.add": { de: "Neue Adresse anlegen", en: "Add an address" },
  "checkout.loggedInAddress.countryInfo": {
    de: "Wir liefern nur an Adressen in diesem Land.",
    en: "We only deliver to addresses in this country.",
  },
  "checkout.comment": { de: "Möchten Sie uns noch etwas sagen?", en: "Anything else we should know?" },
  "checkout.comment.placeholder": { de: "z. B. Hinweise zur Lieferung", en: "e.g. notes on the delivery" },
  "checkout.payment.title": { de: "Zahlungsart", en: "Payment method" },
  "checkout.payment.coupon.title": { de: "Gutschein", en: "Voucher" },
  "checkout.payment.coupon.redeem": { de: "Einlösen", en: "Redeem" },
  "checkout.payment.coupon.grandtotalzero.message": {
    de: "Ihr Gutschein deckt den ganzen Betrag. Sie müssen nichts mehr bezahlen.",
    en: "Your voucher covers the whole amount. There is nothing left to pay.",
  },
  "checkout.payment.coupon.overflow.message": {
    de: "Das Restguthaben bleibt auf Ihrem Gutschein.",
    en: "The remaining balance stays on your voucher.",
  },
  "checkout.payment.coupon.overflowamount.message": {
    de: "Auf Ihrem Gutschein bleiben noch {0}.",
    en: "{0} will remain on your voucher.",
  },
  "checkout.payment.voucher.lostamount.message": {
    de: "{0} dieses Gutscheins verfallen.",
    en: "{0} of this voucher will be lost.",
  },
  "checkout.payment.invoice.dateofbirth": { de: "Geburtsdatum", en: "Date of birth" },
  "checkout.payment.invoice.dateofbirth.info": {
    de: "Wir brauchen Ihr Geburtsdatum nur für die Prüfung der Rechnung.",
    en: "We need your date of birth only to check the invoice.",
  },
  "checkout.payment.invoice.disabled.info": {
    de: "Der Kauf auf Rechnung ist nur möglich, wenn Rechnungs- und Lieferadresse gleich sind.",
    en: "You can pay by invoice only if the billing address is also the delivery address.",
  },
  "checkout.payment.ondelivery.paymentCosts": {
    de: "Für diese Zahlungsart verrechnen wir {0}.",
    en: "This payment method costs {0}.",
  },
  "checkout.intermediate.pagetitle": { de: "Zahlungsarten", en: "Payment methods" },
  "checkout.intermediate.sofort.title": { de: "Einen Moment bitte", en: "One moment, please" },
  "checkout.intermediate.message": {
    de: "Wir leiten Sie zu Ihrer Bank weiter. Bitte schließen Sie dieses Fenster nicht.",
    en: "We are taking you to your bank. Please don't close this window.",
  },
  "checkout.summary.title": { de: "Bestellung prüfen", en: "Review your order" },
  "checkout.summary.header": { de: "Bitte prüfen Sie Ihre Bestellung", en: "Please review your order" },
  "checkout.summary.customer.title": { de: "Kunde", en: "Customer" },
  "checkout.summary.customer.email": { de: "E-Mail", en: "E-mail" },
  "checkout.summary.customer.gender.female": { de: "Frau", en: "Ms" },
  "checkout.summary.customer.gender.male": { de: "Herr", en: "Mr" },
  "checkout.summary.paymentAddress.title": { de: "Rechnungsadresse", en: "Billing address" },
  "checkout.summary.deliveryAddress.title": { de: "Lieferadresse", en: "Delivery address" },
  "checkout.summary.paymentAndDeliveryAddress.title": {
    de: "Rechnungs- und Lieferadresse",
    en: "Billing and delivery address",
  },
  "checkout.summary.payment.title": { de: "Zahlungsart", en: "Payment method" },
  "checkout.summary.voucher.title": { de: "Gutscheine", en: "Vouchers" },
  "checkout.summary.comment.title": { de: "Ihre Nachricht an uns", en: "Your message to us" },
  "checkout.summary.cart.title": { de: "Ihre Produkte", en: "Your products" },
  "checkout.summary.agb.label": {
    de: "Ich akzeptiere die <a href='/c/agb'>AGB</a> und kenne mein <a href='/c/agb'>Widerrufsrecht</a>.",
    en: "I accept the <a href='/c/agb'>terms and conditions</a> and know my <a href='/c/agb'>right of withdrawal</a>.",
  },
  "checkout.summary.gdpr.label": {
    de: "Ich habe die <a href='/c/privacy'>Datenschutzerklärung</a> gelesen.",
    en: "I have read the <a href='/c/privacy'>privacy policy</a>.",
  },
  "checkout.summary.button.buy": { de: "Zahlungspflichtig bestellen", en: "Place binding order" },
  "checkout.thankyou.title": { de: "Danke für Ihre Bestellung!", en: "Thank you for your order!" },
  "checkout.thankyou.details.number": { de: "Ihre Bestellnummer", en: "Your order number" },
  "checkout.thankyou.details.email": {
    de: "Die Bestätigung schicken wir an",
    en: "We are sending the confirmation to",
  },
  "checkout.thankyou.details.todetails": { de: "Zur Bestellung", en: "To the order" },
  "checkout.thankyou.registration.title": {
    de: "Noch ein Passwort, fertig ist Ihr Konto",
    en: "One password, and your account is ready",
  },
  "checkout.thankyou.registration.message": {
    de: "So sehen Sie jederzeit, wo Ihre Bestellung gerade ist.",
    en: "It shows you at any time where your order is.",
  },
  "checkout.thankyou.trusted.message": {
    de: "Sichern Sie Ihren Einkauf kostenlos mit dem Käuferschutz ab.",
    en: "Protect your purchase free of charge.",
  },
  "checkout.thankyou.trusted.button": { de: "Käuferschutz aktivieren", en: "Protect my purchase" },
  "amazonpay.button.logout.label": {
    de: "Sie bezahlen mit Amazon Pay.",
    en: "You are paying with Amazon Pay.",
  },
  "amazonpay.button.logout.text": { de: "Andere Zahlungsart wählen", en: "Choose another payment method" },
  BuyerSessionExpired: {
    de: "Ihre Anmeldung bei Amazon ist abgelaufen",
    en: "Your Amazon login has expired",
  },
  "error.message.paymentRefused": {
    de: "Der Zahlungsanbieter hat die Zahlung abgelehnt. Es wurde nichts abgebucht. Bitte wählen Sie eine andere Zahlungsart.",
    en: "The payment provider has refused the payment. Nothing was charged. Please choose another payment method.",
  },
  "order.deliveryInfo.deliveryTitle": { de: "Liefertermin offen", en: "Delivery date open" },
  "order.deliveryInfo.deliveryTimeText": {
    de: "Wir melden uns bei Ihnen, sobald der Termin feststeht.",
    en: "We will contact you as soon as the date is fixed.",
  },
  "orderSummary.cartcostsTitle": { de: "Kosten", en: "Costs" },
  "account.order.details.yourorder.title": { de: "Ihre Bestellung", en: "Your order" },
};
