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
    de: "Die Auftragsnummer steht links auf Ihrem Kaufvertrag.",
    en: "The order number is on the left of your sales contract.",
  },
  "shared.orderstatus.contractinfo.img.alttext": {
    de: "Logo auf dem Kaufvertrag",
    en: "Logo on the sales contract",
  },
  "shared.orderstatus.contractinfo.img.text": { de: "Auftragsnummer", en: "Order number" },
  "shared.contactcenter.fileupload.title": { de: "Fotos und Dokumente", en: "Photos and documents" },
  "shared.contactcenter.fileupload.hint": {
    de: "Bis zu 5 Dateien, jede kleiner als 10 MB: Bilder, PDF, Texte, Tabellen oder ZIP.",
    en: "Up to 5 files, each smaller than 10 MB: pictures, PDF, documents, spreadsheets or ZIP.",
  },
  "shared.contactcenter.dropzone.label": {
    de: "Dateien auswählen oder hierher ziehen",
    en: "Choose files or drop them here",
  },
  "shared.contactcenter.dropzone.delete": { de: "Entfernen", en: "Remove" },
  "shared.contactcenter.dropzone.error.exceedsMaxFileCount": {
    de: "Eine Datei wurde nicht angehängt: Mehr als 5 können Sie nicht senden.",
    en: "A file was not attached: you can't send more than 5.",
  },
  "shared.contactcenter.dropzone.error.exceedsMaxFileSize": {
    de: "Eine Datei ist zu groß und wurde nicht angehängt. Sie muss kleiner als 10 MB sein.",
    en: "A file is too large and was not attached. It must be smaller than 10 MB.",
  },
  "shared.contactcenter.dropzone.error.wrongFileType": {
    de: "Eine Datei können wir nicht öffnen. Bitte senden Sie JPG, PNG, GIF, PDF, DOC(X), XLS(X), ODT, ODS oder ZIP.",
    en: "We can't open one of the files. Please send JPG, PNG, GIF, PDF, DOC(X), XLS(X), ODT, ODS or ZIP.",
  },
  "shared.contactcenter.form.title": { de: "Wie dürfen wir antworten?", en: "How may we answer?" },
  "shared.contactcenter.radio.mail": { de: "Per E-Mail", en: "By e-mail" },
  "shared.contactcenter.radio.call": { de: "Per Rückruf", en: "With a call back" },
  "shared.contactcenter.radio.subsidiary": { de: "Durch eine Filiale", en: "Through a store" },
  "shared.contactcenter.subsidiary": { de: "Filiale", en: "Store" },
  "shared.contactcenter.title": { de: "Titel", en: "Title" },
  "shared.contactcenter.firstname": { de: "Vorname", en: "First name" },
  "shared.contactcenter.lastname": { de: "Nachname", en: "Last name" },
  "shared.contactcenter.email": { de: "E-Mail-Adresse", en: "E-mail address" },
  "shared.contactcenter.phone1": { de: "Telefonnummer", en: "Phone number" },
  "shared.contactcenter.phone1.placeholder": { de: "z. B. 06601234567", en: "e.g. 06601234567" },
  "shared.contactcenter.postalcode": { de: "PLZ", en: "Postal code" },
  "shared.contactcenter.town": { de: "Ort", en: "Town" },
  "shared.contactcenter.thankyou": { de: "Danke für Ihre Nachricht!", en: "Thank you for your message!" },
  "shared.contactcenter.thankyou.text": {
    de: "Wir melden uns so schnell wie möglich bei Ihnen.",
    en: "We will get back to you as soon as possible.",
  },
};
