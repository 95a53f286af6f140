import type { Texts } from "./text";

/** The customer card with its monthly offers and vouchers. */
export const priceCard: Texts = {
  "tfc.title": { de: "Preiskarte", en: "Price card" },
  "tfc.more": { de: "Mehr anzeigen", en: "Show more" },
  "tfc.less": { de: "Weniger anzeigen", en: "Show less" },
  "tfc.smallText": {
    de: "** Bisheriger Preis. Angebote gültig mit Ihrer Preiskarte, solange der Vorrat reicht.",
    en: "** Former price. Offers are valid with your price card while stocks last.",
  },
  "tfc.store.find": { de: "Filiale in Ihrer Nähe", en: "A store near you" },
  "tfc.store.search": { de: "Filiale finden", en: "Find a store" },
  "tfc.store.allStores": { de: "Alle Filialen", en: "All stores" },
  "tarifo.tarifoLogin.title": { de: "Preiskarte", en: "Price card" },
  "tarifo.tarifoOverview.title": { de: "Meine Preiskarte", en: "My price card" },
  "tarifo.common.monthlyOffers": { de: "Angebote des Monats", en: "Offers of the month" },
  "tarifo.common.advantages": { de: "Ihre Vorteile", en: "Your benefits" },
  "tarifo.actions.activate": { de: "Preiskarte aktivieren", en: "Activate your price card" },
  "tarifo.actions.lost": { de: "Karte verloren?", en: "Lost your card?" },
  "tarifo.actions.modifydata": { de: "Meine Kartendaten ändern", en: "Change my card data" },
  "tarifo.actions.orderpass": {
    de: "Preiskarte zu meinem Konto bestellen",
    en: "Order a card for my account",
  },
  "tarifo.change.title": { de: "Kartendaten ändern", en: "Change card data" },
  "tarifo.change.text": {
    de: "Hier halten Sie die Daten zu Ihrer Preiskarte aktuell.",
    en: "Keep the data of your price card up to date here.",
  },
  "tarifo.change.confirmtext": {
    de: "Danke, Ihre Daten sind gespeichert.",
    en: "Thank you, your data has been saved.",
  },
  "tarifo.change.loginwarning": {
    de: "Bitte melden Sie sich zuerst mit Ihrer Preiskarte an.",
    en: "Please log in with your price card first.",
  },
  "tarifo.change.account.loginwarning": {
    de: "Bitte melden Sie sich zuerst mit Ihrem <a href='/account'>Kundenkonto</a> an.",
    en: "Please log in to your <a href='/account'>account</a> first.",
  },
  "tarifo.link": { de: "Weiter", en: "Continue" },
  "tarifo.link.infotext": {
    de: "Verknüpfen Sie Ihre Preiskarte mit Ihrem Konto, dann haben Sie alle Vorteile immer dabei.",
    en: "Link your price card to your account and always have its benefits with you.",
  },
  "tarifo.successMessage": {
    de: "Ihre Preiskarte ist jetzt mit Ihrem Konto verknüpft.",
    en: "Your price card is now linked to your account.",
  },
  "tarifo.tarifoMerge.title": { de: "Preiskarte verknüpfen", en: "Link your price card" },
  "tarifo.tarifoActivate.title": { de: "Preiskarte aktivieren", en: "Activate your price card" },
  "tarifo.tarifoActivateForm.headline": { de: "Ihre Daten", en: "Your data" },
  "tarifo.activate.infotext": {
    de: "Sie haben in der Filiale eine Karte bekommen? Hier aktivieren Sie sie.",
    en: "Did you get a card in the store? Activate it here.",
  },
  "tarifo.activateform.title": { de: "Preiskarte aktivieren", en: "Activate your price card" },
  "tarifo.activateform.button": { de: "Jetzt aktivieren", en: "Activate now" },
  "tarifo.activateform.confirmmessage": {
    de: "Ihre Preiskarte ist aktiviert. Viel Freude beim Sparen!",
    en: "Your price card is active. Enjoy the savings!",
  },
  "tarfio.activateform.info1": {
    de: "Bitte ergänzen Sie Ihre Daten, um die Karte zu aktivieren.",
    en: "Please complete your data to activate the card.",
  },
  "tarfio.activateform.info2": {
    de: "Danach gelten alle Vorteile sofort, in der Filiale und online.",
    en: "All benefits then apply at once, in the store and online.",
  },
  "tarifo.lost.title": { de: "Karte verloren", en: "Lost card" },
  "tarifo.lost.confirmmessage": {
    de: "Ihre neue Karte ist unterwegs. Die alte haben wir gesperrt.",
    en: "Your new card is on its way. We have blocked the old one.",
  },
  "tarifo.lost.info.text": { de: "Sie erreichen uns auch direkt:", en: "You can also reach us directly:" },
  "tarifo.lost.info.phoneTitle": { de: "Telefon", en: "Phone" },
  "tarifo.lost.info.phoneNumber": { de: "0800 555 020", en: "0800 555 020" },
  "tarifo.lost.info.mailTitle": { de: "E-Mail", en: "E-mail" },
  "tarifo.lost.info.mailAddress": { de: "karte@dornvale.example", en: "card@dornvale.example" },
  "tarifo.tarifoRegister.title": { de: "Preiskarte beantragen", en: "Get a price card" },
  "tarifo.tarifoRegister.registerSuccessTitle": { de: "Willkommen!", en: "Welcome!" },
  "tarifo.tarifoRegister.registerSuccessContent": {
    de: "Ihr Konto ist angelegt. Die Nummer Ihrer Preiskarte haben wir Ihnen per E-Mail geschickt.",
    en: "Your account has been created. We have sent you the number of your price card by e-mail.",
  },
  "tarifo.tarifoOrder.title": { de: "Preiskarte beantragen", en: "Get a price card" },
  "tarifo.tarifoOrder.registerSuccessTitle": { de: "Preiskarte beantragt", en: "Price card requested" },
  "tarifo.tarifoOrder.registerSuccessContent": {
    de: "Ihre Preiskarte gilt ab sofort. Ihre Nummer haben wir Ihnen per E-Mail geschickt.",
    en: "Your price card is valid from now on. We have sent you its number by e-mail.",
  },
  "tarifo.monthlyOffers.title": { de: "Angebote des Monats", en: "Offers of the month" },
  "tarifo.monthlist.title": { de: "Monat auswählen", en: "Choose a month" },
  "tarifo.voucher.detail.shopnow": { de: "Jetzt einkaufen", en: "Shop now" },
  "voucher.voucherOverview.titlebarText": { de: "Gutscheine", en: "Vouchers" },
  "voucher.voucherDetail.title": { de: "Gutschein", en: "Voucher" },
  "voucher.detail.validDate": { de: "Gültig bis", en: "Valid until" },
  "voucher.detail.voucherNotes": { de: "Gut zu wissen", en: "Good to know" },
  "voucher.info.tarifooffers": { de: "Gutscheine zur Preiskarte", en: "Vouchers of the price card" },
  "voucher.info.loginToSeeOffers": {
    de: "{0}Alle Gutscheine gelten mit Ihrer Preiskarte. {1}",
    en: "{0}All vouchers are valid with your price card. {1}",
  },
  "voucher.info.clickHere": { de: "Zu meiner Karte", en: "To my card" },
};
