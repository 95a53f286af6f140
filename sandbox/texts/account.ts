import type { Texts } from "./text";

/** Customer account, newsletter and push messages. */
export const account: Texts = {
  "account.registerlogin.title": { de: "Anmelden", en: "Log in" },
  "account.registerlogin.email.label": { de: "E-Mail-Adresse", en: "E-mail address" },
  "account.registerlogin.loginbutton.text": { de: "Anmelden", en: "Log in" },
  "account.registerlogin.forgotpassword.text": { de: "Passwort vergessen?", en: "Forgot your password?" },
  "account.registerlogin.notregistered.title": {
    de: "Noch kein Konto? Wählen Sie oben E-Mail-Adresse und Passwort.",
    en: "No account yet? Choose an e-mail address and a password above.",
  },
  "account.registerlogin.notregistered.message": {
    de: "Mit einem Konto kaufen Sie schneller ein und haben Ihre Bestellungen immer im Blick.",
    en: "With an account you shop faster and always know where your orders are.",
  },
  "account.registerlogin.notregistered.listTitle": { de: "Ihre Vorteile", en: "Your benefits" },
  "account.registerlogin.notregistered.item1": {
    de: "Schneller bestellen mit gespeicherten Adressen",
    en: "Order faster with saved addresses",
  },
  "account.registerlogin.notregistered.item2": {
    de: "Alle Bestellungen auf einen Blick",
    en: "All your orders at a glance",
  },
  "account.registerlogin.notregistered.item3": {
    de: "Merkzettel auf jedem Gerät",
    en: "Your wish list on every device",
  },
  "account.registerlogin.notregistered.item4": { de: "Produkte bewerten", en: "Rate products" },
  "account.registerlogin.notregistered.item5": {
    de: "Preiskarte immer dabei",
    en: "Your price card always with you",
  },
  "account.accountOverview.title": { de: "Mein Konto", en: "My account" },
  "account.accountOverview.subsidiary": { de: "Filialen", en: "Stores" },
  "account.accountOverview.logout": { de: "Abmelden", en: "Log out" },
  "account.accountOverview.orders": { de: "Meine Bestellungen", en: "My orders" },
  "account.accountOverview.personaldata": { de: "Persönliche Daten", en: "Personal data" },
  "account.accountOverview.emailandpassword": { de: "E-Mail und Passwort", en: "E-mail and password" },
  "account.accountOverview.addresses": { de: "Adressbuch", en: "Address book" },
  "account.accountOverview.wishlist": { de: "Merkzettel", en: "Wish list" },
  "account.accountOverview.newsletter": { de: "Newsletter", en: "Newsletter" },
  "account.accountOverview.notifications": { de: "Push-Nachrichten", en: "Push messages" },
  "account.accountOverview.tarifo": { de: "Preiskarte", en: "Price card" },
  "account.accountOverview.tarifoMerge": { de: "Preiskarte verknüpfen", en: "Link your price card" },
  "account.personalData.title": { de: "Persönliche Daten", en: "Personal data" },
  "account.accountPersonalData.countryWarning": {
    de: "Ihre Adresse liegt in einem anderen Land. Bitte ändern Sie Ihre Daten im Shop dieses Landes.",
    en: "Your address is in another country. Please change your data in the shop of that country.",
  },
  "account.address.alias": { de: "Name für Bewertungen", en: "Name for your ratings" },
  "account.accountAddressSelection.title": { de: "Adressbuch", en: "Address book" },
  "account.accountAddressSelection.add": { de: "Neue Adresse anlegen", en: "Add an address" },
  "account.accountAddressSelection.countryInfo": {
    de: "Adressen aus anderen Ländern können Sie hier nicht auswählen oder ändern.",
    en: "You can't select or change addresses of other countries here.",
  },
  "account.accountAddress.edit": { de: "Bearbeiten", en: "Edit" },
  "account.accountEditAddress.countryWarning": {
    de: "Diese Adresse liegt in einem anderen Land. Bitte ändern Sie sie im Shop dieses Landes.",
    en: "This address is in another country. Please change it in the shop of that country.",
  },
  "checkout.addAddress.title": { de: "Neue Adresse", en: "New address" },
  "checkout.editAddress.title": { de: "Adresse bearbeiten", en: "Edit address" },
  "account.emailandpassword.title": { de: "E-Mail und Passwort", en: "E-mail and password" },
  "account.emailandpassword.info.title": { de: "E-Mail-Adresse ändern", en: "Change your e-mail address" },
  "account.emailandpassword.info.currentemail.text": {
    de: "Ihre aktuelle E-Mail-Adresse:",
    en: "Your current e-mail address:",
  },
  "account.emailandpassword.emailchangebutton.text": {
    de: "E-Mail-Adresse ändern",
    en: "Change e-mail address",
  },
  "account.emailandpassword.emailchangeinfo.text": {
    de: "Danach melden Sie sich mit der neuen Adresse an.",
    en: "From then on you log in with the new address.",
  },
  "account.emailandpassword.passwordchangebutton.text": { de: "Passwort ändern", en: "Change password" },
  "account.emailandpassword.passwordchangeinfo.text": {
    de: "Ihr Passwort braucht mindestens 8 Zeichen.",
    en: "Your password needs at least 8 characters.",
  },
  "changeemail.success.title": { de: "E-Mail-Adresse geändert", en: "E-mail address changed" },
  "changeemail.success.message": {
    de: "Ab sofort melden Sie sich mit Ihrer neuen E-Mail-Adresse an.",
    en: "From now on you log in with your new e-mail address.",
  },
  "changepassword.success.title": { de: "Passwort geändert", en: "Password changed" },
  "changepassword.success.message": {
    de: "Ihr neues Passwort gilt ab sofort.",
    en: "Your new password is valid from now on.",
  },
  "account.passwordforgot.title": { de: "Passwort vergessen", en: "Forgot your password" },
  "account.passwordforgot.email.label": { de: "E-Mail-Adresse", en: "E-mail address" },
  "account.passwordforgot.info.text": {
    de: "Wir schicken Ihnen eine E-Mail, mit der Sie ein neues Passwort vergeben können.",
    en: "We will send you an e-mail that lets you set a new password.",
  },
  "account.passwordforgot.resetbutton.text": { de: "E-Mail anfordern", en: "Request e-mail" },
  "account.forgotpassword.confirmation.title": {
    de: "E-Mail ist unterwegs",
    en: "Your e-mail is on its way",
  },
  "account.forgotpassword.confirmation.text1": {
    de: "Wir haben Ihnen einen Link geschickt, mit dem Sie ein neues Passwort vergeben können.",
    en: "We have sent you a link that lets you set a new password.",
  },
  "account.forgotpassword.confirmation.text2": {
    de: "Nichts angekommen? Bitte sehen Sie auch im Spam-Ordner nach.",
    en: "Nothing there? Please look in your spam folder, too.",
  },
  "account.forgotpassword.error.title": { de: "Dieser Link ist abgelaufen", en: "This link has expired" },
  "account.forgotpassword.error.text": {
    de: "Bitte fordern Sie eine neue E-Mail an, um Ihr Passwort zurückzusetzen.",
    en: "Please request a new e-mail to reset your password.",
  },
  "account.forgotpassword.error.resend.token": { de: "Neue E-Mail anfordern", en: "Request a new e-mail" },
  "account.passwordreset.title": { de: "Neues Passwort", en: "New password" },
  "account.passwordreset.code.label": { de: "Code aus der E-Mail", en: "Code from the e-mail" },
  "account.passwordreset.invalidtoken.title": { de: "Link abgelaufen", en: "Link expired" },
  "account.reset.password.for": {
    de: "Vergeben Sie ein neues Passwort für {0}",
    en: "Set a new password for {0}",
  },
  "account.reset.password": { de: "Neues Passwort", en: "New password" },
  "account.reset.password.conf": { de: "Neues Passwort wiederholen", en: "Repeat new password" },
  "status.forgotpassword.success.title": { de: "Passwort zurückgesetzt", en: "Password reset" },
  "status.forgotpassword.success.text": {
    de: "Wir haben Ihnen ein neues Passwort per E-Mail geschickt.",
    en: "We have sent you a new password by e-mail.",
  },
  "status.forgotpassword.success.button.text": { de: "Zur Anmeldung", en: "To the login" },
  "registration.success.title": { de: "Willkommen!", en: "Welcome!" },
  "registration.success.message": {
    de: "Ihr Konto ist angelegt. Sie können sich jetzt anmelden.",
    en: "Your account has been created. You can log in now.",
  },
  "account.newsletter.text": {
    de: "Unser Newsletter bringt Ihnen das Schönste zuerst:",
    en: "Our newsletter brings you the best things first:",
  },
  "account.newsletter.text.list": {
    de: "<li>Angebote, bevor sie alle kennen</li><li>Neue Wohnideen</li><li>Tipps für Ihr Zuhause</li>",
    en: "<li>Offers before everybody knows them</li><li>New ideas for your home</li><li>Tips for every room</li>",
  },
  "account.newsletter.button.subscribe": { de: "Newsletter abonnieren", en: "Subscribe" },
  "account.newsletter.subscribed": {
    de: "Fast geschafft! Bitte bestätigen Sie den Link in der E-Mail, die wir Ihnen gerade geschickt haben.",
    en: "Almost done! Please confirm the link in the e-mail that we have just sent you.",
  },
  "account.accountNewsletterStatus.title": { de: "Newsletter", en: "Newsletter" },
  "status.newsletter.subscribed.title": {
    de: "Willkommen beim Newsletter!",
    en: "Welcome to our newsletter!",
  },
  "status.newsletter.subscribed.subtitle": {
    de: "Ihre Anmeldung ist bestätigt",
    en: "Your subscription is confirmed",
  },
  "status.newsletter.subscribed.text": {
    de: "Ab jetzt bekommen Sie Wohnideen und Angebote direkt in Ihr Postfach.",
    en: "From now on you get ideas and offers right in your inbox.",
  },
  "status.newsletter.subscribed.button.text": { de: "Zu meinem Konto", en: "To my account" },
  "status.newsletter.home.button.text": { de: "Zur Startseite", en: "To the home page" },
  "account.notifications.title": { de: "Push-Nachrichten", en: "Push messages" },
  "push.notification.status.enabled.true": {
    de: "Push-Nachrichten sind eingeschaltet.",
    en: "Push messages are on.",
  },
  "push.notification.status.enabled.false": {
    de: "Push-Nachrichten sind ausgeschaltet.",
    en: "Push messages are off.",
  },
  "push.notification.account.enabled.android": {
    de: "Sie erfahren sofort von Angeboten und vom Stand Ihrer Bestellung.",
    en: "You hear at once about offers and about your orders.",
  },
  "push.notification.account.disabled.android": {
    de: "Schalten Sie Push-Nachrichten ein, um kein Angebot zu verpassen.",
    en: "Switch push messages on so that you never miss an offer.",
  },
  "push.notification.account.ios": {
    de: "Push-Nachrichten können Sie in den Einstellungen Ihres Geräts ein- und ausschalten.",
    en: "You can switch push messages on and off in the settings of your device.",
  },
  "push.notification.enable": { de: "Einschalten", en: "Switch on" },
  "push.notification.disable": { de: "Ausschalten", en: "Switch off" },
  "push.notification.empty": { de: "Sie haben noch keine Nachrichten.", en: "You have no messages yet." },
  "push.notification.modal.button.redirect": { de: "Ansehen", en: "Take a look" },
  "push.notification.not.loggedin.title": { de: "Push-Nachrichten", en: "Push messages" },
  "push.notification.not.loggedin.android": {
    de: "Bitte melden Sie sich an, um Ihre Push-Nachrichten zu lesen.",
    en: "Please log in to read your push messages.",
  },
  "push.notification.not.loggedin.ios": {
    de: "Bitte melden Sie sich an, um Ihre Push-Nachrichten zu lesen.",
    en: "Please log in to read your push messages.",
  },
};
