import type { Texts } from "./text";

/** Customer service: contact form and how to reach us. */
export const contact: Texts = {
  "shared.contact.info.title": { de: "Fragen? Wir helfen gern!", en: "Questions? We are happy to help!" },
  "shared.contact.info.email": { de: "service@dornvale.example", en: "service@dornvale.example" },
  "shared.contact.info.phoneNumber": { de: "+43800555010", en: "+43800555010" },
  "shared.contact.info.phoneText": { de: "0800 555 010", en: "0800 555 010" },
  "shared.contact.info.phoneTime": {
    de: "Montag bis Freitag, 8 bis 18 Uhr",
    en: "Monday to Friday, 8 am to 6 pm",
  },
  "shared.contactcenter.metaTitle": { de: "Kontakt", en: "Contact" },
  "shared.contactcenter.pageTitle": { de: "Wie können wir helfen?", en: "How can we help?" },
  "shared.contactcenter.introText": {
    de: "Wählen Sie Ihr Thema. Oft haben wir die Antwort gleich für Sie.",
    en: "Choose your topic. Often we have the answer right here.",
  },
  "shared.contactcenter.backToPreviousQuestion": { de: "Zurück", en: "Back" },
  "shared.contactcenter.progressbar.question": { de: "Thema", en: "Topic" },
  "shared.contactcenter.progressbar.message": { de: "Nachricht", en: "Message" },
  "shared.contactcenter.progressbar.contacttype": { de: "Ihre Daten", en: "Your data" },
  "shared.contactcenter.progressbar.thanks": { de: "Fertig", en: "Done" },
  "shared.contactcenter.message": { de: "Ihre Nachricht", en: "Your message" },
  "shared.contactcenter.message.placeholder": { de: "Worum geht es?", en: "What is it about?" },
  "shared.contactcenter.mandatory": { de: "* Pflichtfeld", en: "* required field" },
  "shared.contactcenter.orderCode": { de: "Auftragsnummer", en: "Order number" },
  "shared.contactcenter.where.is.orderCode": { de: "Wo finde ich die Nummer?", en: "Where do I find it?" },
  "shared.contactcenter.where.is.orderCode.title": { de: "Ihre Auftragsnummer", en: "Your order number" },
  "shared.contactcenter.orderCode.is.on.contract": {
    de: "Die Auftragsnummer steht oben auf Ihrem Kaufvertrag.",
    en: "The order number is at the top of your sales contract.",
  },
  "shared.orderstatus.contractinfo.img.alttext": {
    de: "Logo auf dem Kaufvertrag",
    en: "Logo on the sales contract",
  },
  "shared.orderstatus.contractinfo.img.text": { de: "Auftragsnummer", en: "Order number" },
  "shared.contactcenter.fileupload.title": { de: "Fotos und Dokumente", en: "Photos and documents" },
  "shared.contactcenter.fileupload.hint": {
    de: "Bilder und PDF-Dateien helfen uns, Sie schneller zu verstehen.",
    en: "Pictures and PDF files help us to understand you faster.",
  },
  "shared.contactcenter.dropzone.label": {
    de: "Dateien hierher ziehen oder auswählen",
    en: "Drop files here or choose them",
  },
  "shared.contactcenter.dropzone.delete": { de: "Entfernen", en: "Remove" },
  "shared.contactcenter.dropzone.error.exceedsMaxFileCount": {
    de: "Das sind zu viele Dateien.",
    en: "These are too many files.",
  },
  "shared.contactcenter.dropzone.error.exceedsMaxFileSize": {
    de: "Diese Datei ist zu groß.",
    en: "This file is too large.",
  },
  "shared.contactcenter.dropzone.error.wrongFileType": {
    de: "Diese Art von Datei können wir nicht öffnen.",
    en: "We can't open this kind of file.",
  },
  "shared.contactcenter.form.title": { de: "Wie dürfen wir antworten?", en: "How may we answer?" },
  "shared.contactcenter.radio.mail": { de: "Per E-Mail", en: "By e-mail" },
  "shared.contactcenter.radio.call": { de: "Per Telefon", en: "By phone" },
  "shared.contactcenter.radio.subsidiary": { de: "In der Filiale", en: "In a store" },
  "shared.contactcenter.subsidiary": { de: "Filiale", en: "Store" },
  "shared.contactcenter.title": { de: "Anrede", en: "Salutation" },
  "shared.contactcenter.firstname": { de: "Vorname", en: "First name" },
  "shared.contactcenter.lastname": { de: "Nachname", en: "Last name" },
  "shared.contactcenter.email": { de: "E-Mail-Adresse", en: "E-mail address" },
  "shared.contactcenter.phone1": { de: "Telefonnummer", en: "Phone number" },
  "shared.contactcenter.phone1.placeholder": { de: "z. B. 0660 1234567", en: "e.g. 0660 1234567" },
  "shared.contactcenter.postalcode": { de: "PLZ", en: "Postal code" },
  "shared.contactcenter.town": { de: "Ort", en: "Town" },
  "shared.contactcenter.thankyou": { de: "Danke für Ihre Nachricht!", en: "Thank you for your message!" },
  "shared.contactcenter.thankyou.text": {
    de: "Wir melden uns so schnell wie möglich bei Ihnen.",
    en: "We will get back to you as soon as possible.",
  },
};
