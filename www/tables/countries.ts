import type { SettingsSection } from "@core/configuration/configuration";

/** What differs by country. */
export const countries = {
  at: {
    localizedRoutes: {
      orderstatus: "auftragsstatus",
      categories: "kategorien",
    },
    defaultMapCenter: {
      latitude: 47.6964719,
      longitude: 13.3457347,
      zoom: 7,
    },
    googleMapLanguageCode: "at",
    priceFormat: {
      currency: "€",
      showCurrency: true,
      leftPositionedCurrency: true,
      fractionSeparator: ",",
      zeroesAfterFractionSeparator: false,
    },
    currency: "EUR",
    appStore: {
      ios: {
        id: "745334031",
      },
      android: {
        id: "at.dornvale.corp",
      },
    },
    displayWarehouses: true,
    orderStatusUrl: "https://shop.dornvale.example/orderstatus/at/1",
    trustedShopId: "X7D0DB380A5B95A8BA1DA0BCA241ABDA1",
    baseSite: "dornvale.at",
    desktopUrlTerms: {
      subsidiary: "filiale",
      subsidiaries: "filialen",
    },
    pushIconColor: "#e40020",
    googleMapsApiKey: "democ3824f535b1058051d0f09ff822b7b70ea4",
  },
  ch: {
    localizedRoutes: {
      orderstatus: "auftragsstatus",
      categories: "kategorien",
    },
    defaultMapCenter: {
      latitude: 46.80111,
      longitude: 8.22667,
      zoom: 6,
    },
    googleMapLanguageCode: "de",
    priceFormat: {
      currency: "CHF",
      showCurrency: true,
      leftPositionedCurrency: true,
      fractionSeparator: ".",
      zeroesAfterFractionSeparator: false,
    },
    currency: "CHF",
    appStore: {
      ios: {
        id: "549222145",
      },
      android: {
        id: "ch.dornvale.corp",
      },
    },
    displayWarehouses: false,
    orderStatusUrl: "",
    trustedShopId: "",
    baseSite: "dornvale.ch",
    desktopUrlTerms: {
      subsidiary: "filiale",
      subsidiaries: "filialen",
    },
    pushIconColor: "#e40020",
    googleMapsApiKey: "demobb44150212e105e014a3a38372ede464e30",
  },
  cz: {
    localizedRoutes: {
      orderstatus: "stav-objednavky",
      categories: "kategorie",
    },
    defaultMapCenter: {
      latitude: 50.0714,
      longitude: 14.4594,
      zoom: 7,
    },
    googleMapLanguageCode: "cs",
    priceFormat: {
      currency: "Kč",
      showCurrency: true,
      leftPositionedCurrency: false,
      fractionSeparator: ",",
      zeroesAfterFractionSeparator: false,
    },
    currency: "CZK",
    appStore: {
      ios: {
        id: "101335635",
      },
      android: {
        id: "cz.dornvale.corp",
      },
    },
    displayWarehouses: false,
    orderStatusUrl: "https://shop.dornvale.example/orderstatus/cz/1",
    trustedShopId: "",
    baseSite: "dornvale.cz",
    desktopUrlTerms: {
      subsidiary: "pobocka",
      subsidiaries: "pobocky",
    },
    pushIconColor: "#e40020",
    googleMapsApiKey: "demo968f924ff237c7f303e5950ed01d1de4d59",
    instagramUserId: "dornvale_cz",
    pinCouponPattern: "^[a-z,A-Z,0-9]{2}(PB|PG|BC|KM|VK)\\d{9,10}$",
    bcCouponPattern: "^[a-z,A-Z]{2}(PB|PG|BC)\\d{9,10}$",
  },
  de: {
    localizedRoutes: {
      orderstatus: "auftragsstatus",
      categories: "kategorien",
    },
    defaultMapCenter: {
      latitude: 51.1642292,
      longitude: 10.4541194,
      zoom: 6,
    },
    googleMapLanguageCode: "de",
    priceFormat: {
      currency: "€",
      showCurrency: true,
      leftPositionedCurrency: true,
      fractionSeparator: ",",
      zeroesAfterFractionSeparator: false,
    },
    currency: "EUR",
    appStore: {
      ios: {
        id: "858638308",
      },
      android: {
        id: "de.dornvale.corp",
      },
    },
    displayWarehouses: false,
    orderStatusUrl: "https://shop.dornvale.example/orderstatus/de/1",
    trustedShopId: "X5F02F0889301FD7BE1AC972C11BF3E7D",
    baseSite: "dornvale.de",
    desktopUrlTerms: {
      subsidiary: "filiale",
      subsidiaries: "filialen",
    },
    pushIconColor: "#e40020",
    googleMapsApiKey: "demo0c16f8e3c398d03fd1a7509046f606b877d",
    pinCouponPattern: "^[a-z,A-Z,0-9]{2}(PB|KL|PG|NF|GB|VK)\\d{9,10}$",
    bcCouponPattern: "^[a-z,A-Z,0-9]{2}(PB|PG|NF|GB)\\d{9,10}$",
  },
  hr: {
    localizedRoutes: {
      orderstatus: "provjera-narudzbe",
      categories: "kategorije",
    },
    defaultMapCenter: {
      latitude: 44.4737849,
      longitude: 16.4688717,
      zoom: 7,
    },
    googleMapLanguageCode: "hr",
    priceFormat: {
      currency: "kn",
      showCurrency: true,
      leftPositionedCurrency: false,
      fractionSeparator: ",",
      zeroesAfterFractionSeparator: true,
    },
    currency: "HRK",
    appStore: {
      ios: {
        id: "114199523",
      },
      android: {
        id: "hr.dornkessa.corp",
      },
    },
    displayWarehouses: false,
    orderStatusUrl: "https://shop.dornkessa.example/orderstatus/hr/1",
    trustedShopId: "",
    baseSite: "dornkessa.hr",
    desktopUrlTerms: {
      subsidiary: "poslovna_jedinica",
      subsidiaries: "poslovne_jedinice",
    },
    pushIconColor: "#feea16",
    googleMapsApiKey: "demo8866bfb895018b63c08febf2127a07ffe4f",
    categoryFacet: "kategorie",
    map: {
      icon: "/resources/images/map-marker-kessa.png",
    },
  },
  se: {
    localizedRoutes: {
      orderstatus: "orderstatus",
      categories: "kategorier",
    },
    defaultMapCenter: {
      latitude: 62.1983367,
      longitude: 17.567198,
      zoom: 5,
    },
    googleMapLanguageCode: "sv",
    priceFormat: {
      currency: "kr",
      showCurrency: false,
      leftPositionedCurrency: false,
      fractionSeparator: ":",
      zeroesAfterFractionSeparator: false,
    },
    currency: "SEK",
    appStore: {
      ios: {
        id: "750747747",
      },
      android: {
        id: "se.dornvale.corp",
      },
    },
    displayWarehouses: false,
    orderStatusUrl: "",
    trustedShopId: "",
    baseSite: "dornvale.se",
    desktopUrlTerms: {
      subsidiary: "varuhus",
      subsidiaries: "varuhusen",
    },
    pushIconColor: "#e40020",
    googleMapsApiKey: "demo48e197bbe9f0e8a2d8cc5470813d69d6a66",
    defaultDateFormat: "Y-MM-DD",
    dateFormat: "Y-MMMM-DD",
    instagramUserId: "dornvale_se",
  },
  si: {
    localizedRoutes: {
      orderstatus: "status-narocila",
      categories: "kategorije",
      themes: "ideje",
    },
    defaultMapCenter: {
      latitude: 46.119944,
      longitude: 14.815333,
      zoom: 8,
    },
    googleMapLanguageCode: "sl",
    priceFormat: {
      currency: "€",
      showCurrency: true,
      leftPositionedCurrency: false,
      fractionSeparator: ",",
      zeroesAfterFractionSeparator: false,
    },
    currency: "EUR",
    appStore: {
      ios: {
        id: "272726173",
      },
      android: {
        id: "si.dornkessa.corp",
      },
    },
    displayWarehouses: false,
    orderStatusUrl: "",
    trustedShopId: "",
    baseSite: "dornkessa.si",
    desktopUrlTerms: {
      subsidiary: "poslovnih",
      subsidiaries: "poslovne-enote",
    },
    pushIconColor: "#feea16",
    googleMapsApiKey: "demoa01a62816d910f409ac25695f0ee372cf8f",
    map: {
      icon: "/resources/images/map-marker-kessa.png",
    },
    cms: {
      agb: "pogoji",
    },
    pinCouponPattern: "^[a-z,A-Z,0-9]{2}(PB|KL|VK|KM|PG|BC)\\d{9,10}$",
  },
  sk: {
    localizedRoutes: {
      orderstatus: "orderstatus",
      categories: "kategorie",
    },
    defaultMapCenter: {
      latitude: 48.682,
      longitude: 19.698,
      zoom: 7,
    },
    googleMapLanguageCode: "sk",
    priceFormat: {
      currency: "€",
      showCurrency: true,
      leftPositionedCurrency: false,
      fractionSeparator: ",",
      zeroesAfterFractionSeparator: false,
    },
    currency: "EUR",
  },
  hu: {
    localizedRoutes: {
      orderstatus: "orderstatus",
      categories: "kategoriak",
    },
    defaultMapCenter: {
      latitude: 47.17128,
      longitude: 19.50108,
      zoom: 7,
    },
    googleMapLanguageCode: "hu",
    priceFormat: {
      currency: "Ft",
      showCurrency: true,
      leftPositionedCurrency: false,
      fractionSeparator: ",",
      zeroesAfterFractionSeparator: false,
    },
    currency: "HUF",
    defaultDateFormat: "Y.MM.DD.",
    dateFormat: "Y. MMMM DD.",
  },
} satisfies Record<string, SettingsSection>;
