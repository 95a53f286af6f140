import type { Texts } from "./text";

/** Reserving products in a store. */
export const reservation: Texts = {
  "titleWithQuantity.reserve": { de: "Reservierung", en: "Reservation" },
  "reservation.reservationOverview.title": { de: "Reservierung", en: "Reservation" },
  "reservation.reservationOverview.tagline": {
    de: "Reservieren Sie kostenlos und holen Sie Ihre Produkte in der Filiale ab.",
    en: "Reserve free of charge and collect your products in the store.",
  },
  "reservation.reservationOverview.cartcostsTitle": { de: "Kosten", en: "Costs" },
  "reservation.overview.addmoreproducts": { de: "Weitere Produkte hinzufügen", en: "Add more products" },
  "reservation.overview.allproducts": { de: "Alle Produkte ansehen", en: "See all products" },
  "reservation.selectStore": { de: "Filiale auswählen", en: "Choose a store" },
  "reservation.reservationInfo.title": { de: "So reservieren Sie", en: "How to reserve" },
  "reservation.reservationShop.title": { de: "Filiale auswählen", en: "Choose a store" },
  "reservation.reservationShop.tagline": {
    de: "Wo möchten Sie Ihre Produkte abholen?",
    en: "Where would you like to collect your products?",
  },
  "reservation.shop.titlebar.text": { de: "Filialen", en: "Stores" },
  "reservation.shop.availability.text": {
    de: "Manche Filialen haben nur einen Teil Ihrer Produkte vorrätig.",
    en: "Some stores have only a part of your products in stock.",
  },
  "reservation.shop.outofstock.text": {
    de: "Ihre Produkte sind zurzeit in keiner Filiale vorrätig.",
    en: "No store has your products in stock at the moment.",
  },
  "reservation.reservationAvailability.title": { de: "Verfügbarkeit", en: "Availability" },
  "reservation.reservationAvailability.selectedSubsidiary": { de: "Ihre Filiale", en: "Your store" },
  "reservation.reservationAvailability.infoLink": { de: "Infos zur Filiale", en: "About this store" },
  "reservation.availability.availableProducts": {
    de: "Diese Produkte sind hier vorrätig",
    en: "This store has these products",
  },
  "reservation.availability.notAvailableProducts": {
    de: "Diese Produkte sind hier nicht vorrätig",
    en: "This store doesn't have these products",
  },
  "reservation.availability.notice": {
    de: "Wir reservieren nur die vorrätigen Produkte für Sie.",
    en: "We will reserve the available products only.",
  },
  "reservation.availability.selectStore": { de: "Andere Filiale auswählen", en: "Choose another store" },
  "reservation.reservationAddress.title": { de: "Ihre Daten", en: "Your data" },
  "reservation.address.titlebar.text": { de: "Reservieren", en: "Reserve" },
  "reservation.personal.data": { de: "Persönliche Daten", en: "Personal data" },
  "reservation.reservationData.selectedSubsidiary": { de: "Ihre Filiale", en: "Your store" },
  "reservation.reservationData.infoLink": { de: "Infos zur Filiale", en: "About this store" },
  "reservation.reservationData.phone": { de: "Telefon", en: "Phone" },
  "reservation.instructions.title": { de: "So geht es weiter", en: "What happens next" },
  "reservation.instructions.form": { de: "Geben Sie uns Ihre Daten.", en: "Give us your data." },
  "reservation.instructions.store": { de: "Wählen Sie eine Filiale.", en: "Choose a store." },
  "reservation.instructions.payment": {
    de: "Bezahlen Sie an der Kasse der Filiale.",
    en: "Pay at the till of the store.",
  },
  "reservation.instructions.pickup": {
    de: "Nehmen Sie Ihre Produkte gleich mit.",
    en: "Take your products home.",
  },
  "reservation.thanks.title": { de: "Danke für Ihre Reservierung!", en: "Thank you for your reservation!" },
  "reservation.thanks.tagline": {
    de: "Wir legen Ihre Produkte bereit und schreiben Ihnen, sobald Sie sie abholen können.",
    en: "We are getting your products ready and will write to you when you can collect them.",
  },
  "reservation.thanks.titlebar.left": { de: "Startseite", en: "Home" },
  "reservation.thanks.data": { de: "Ihre Reservierung", en: "Your reservation" },
  "reservation.thanks.details.number": { de: "Reservierungsnummer:", en: "Reservation number:" },
  "reservation.thanks.details.order.number": { de: "Auftragsnummern:", en: "Order numbers:" },
  "reservation.thanks.details.email": {
    de: "Ihre Bestätigung senden wir an:",
    en: "We are sending your confirmation to:",
  },
  "reservation.reservationThanks.cartcostsTitle": { de: "Kosten", en: "Costs" },
};
