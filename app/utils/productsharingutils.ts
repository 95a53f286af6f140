/*
 * Hands a product to a sharing service, by a phone's plugin or by a link. `getSharingData` first
 * reduces the product to plain texts; `shareProductAction` checks them, picks the table of the
 * browser or that of the phone and runs the service's entry. Both tables take their links from the
 * same generators, so a fallback on the phone carries the same content as the link in the browser.
 * Nothing is remembered between two calls.
 */
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import type { Locale } from "@core/locale/locale";
import { type PhoneBridge, phoneBridge } from "@core/phoneBridge";
import type { ProductRecord } from "@core/product/types";
import { correctProtocolRelativeUrl } from "@core/urls/address";
import { safeEncode } from "@core/urls/safeEncode";
import { openLink } from "./linkutils";
import { fileOf } from "./mediaUrls";
import { openInNewWindow } from "./urlutils";

export type SharingService = "facebook" | "pinterest" | "whatsapp" | "email" | "instagram" | "twitter";

/** What is missing is the empty text. */
export interface SharingData {
  service: SharingService;
  productDesktopUrl: string;
  productName: string;
  productDescription: string;
  productCode: string;
  /**
   * A whole address with scheme and host. It may be empty, as `isValidInput` doesn't ask for it.
   */
  productImageUrl: string;
}

/**
 * The record makes the compiler demand an entry in both tables for a service that is added.
 * Entries may return a promise or nothing, since the caller awaits either.
 */
type Share = Record<SharingService, (data: SharingData) => unknown>;

export function getSharingData(config: Config, service: SharingService, product: ProductRecord): SharingData {
  // Just the first picture counts. Without a file the address stays empty, or the bare
  // `baseImageUrl` would be passed on as a picture.
  const file = fileOf(product.pictures?.[0] ?? {});
  return {
    service,
    productDesktopUrl: product.desktopUrl ?? "",
    productName: product.name,
    productDescription: product.description ?? "",
    productCode: product.code,
    productImageUrl: file ? withHost(`${config.get("baseImageUrl")}${file}`) : "",
  };
}

/** Pictures may lie on the shop's own host, which the service does not know. */
const withHost = (url: string) => new URL(correctProtocolRelativeUrl(url), document.baseURI).href;

/** Hands a product to a service: through the phone where there is one, else by the service's link. */
export async function shareProductAction(data: SharingData, config: Config, locale: Locale): Promise<void> {
  // Without an address, a name or a code the call ends silently, and the promise still resolves.
  if (!isValidInput(data)) return;
  // Both are needed: a native environment in which no bridge is found falls back to the table of
  // the browser.
  const phone = environment().isNative && phoneBridge();
  const share = phone ? createShareNative(config, locale, phone) : createShareWeb(config, locale);
  await share[data.service](data);
}

const isValidInput = ({ productDesktopUrl, productName, productCode }: SharingData) =>
  Boolean(productDesktopUrl && productName && productCode);

function createShareWeb(config: Config, locale: Locale): Share {
  return {
    facebook: (data) => openInNewWindow(generateFbObject(data)),
    pinterest: (data) => openInNewWindow(generatePinterestUrl(data)),
    whatsapp: (data) => openLink(generateWhatsAppUrl(data)),
    email: (data) => openLink(generateEmailUrl(locale, data)),
    // Takes no data: the link leads to the configured account, not to the product.
    instagram: () => openInNewWindow(generateInstagramUrl(config)),
    twitter: (data) => openInNewWindow(generateTwitterUrl(data)),
  };
}

/** Where the phone lacks a plugin or its plugin fails, the service's link takes over. */
function createShareNative(config: Config, locale: Locale, phone: PhoneBridge): Share {
  const { sharing, pinterest } = phone;
  const isAndroid = phone.platformId === "android";
  const openOutside = (link: string) => openInNewWindow(link, true, false);

  return {
    async facebook(data) {
      if (!sharing?.facebook) return openOutside(generateFbObject(data));
      // Android's plugin gets the address alone; elsewhere the name and the picture go along. The
      // empty texts keep the order of the arguments.
      const [name, image] = isAndroid ? ["", ""] : [data.productName, data.productImageUrl];
      try {
        // The `await` matters: without it a rejected promise would slip past the `catch`, and the
        // link would not open.
        await sharing.facebook(name, image, data.productDesktopUrl);
        console.log("Facebook Share OK");
      } catch (error) {
        console.log("Facebook Not Available, opening fallback share link...", error);
        return openOutside(generateFbObject(data));
      }
    },

    async pinterest(data) {
      // `init` has to succeed before `canPin` is asked. A missing plugin gives undefined, a
      // failure in either step gives false, and both lead to the link below.
      const canPin = await pinterest
        ?.init(config.get("pinterestAppId") ?? "")
        .then(() => pinterest.canPin())
        .catch(() => false);
      if (!canPin) return openOutside(generatePinterestUrl(data));
      await pinterest?.pin(data.productDesktopUrl, data.productImageUrl, data.productName).then(
        (answer) => console.log("Pinning worked : ", answer),
        (error) => console.log("Pinning Failed : ", error),
      );
    },

    whatsapp: (data) =>
      sharing?.whatsApp
        ? sharing.whatsApp(data.productDesktopUrl).catch(console.log)
        : openOutside(generateWhatsAppUrl(data)),

    async email(data) {
      // Except on Android the mail link is used even if the plugin is there. It goes through
      // `openLink`, as in the browser, and not through `openOutside`.
      if (!isAndroid || !sharing?.email) return openLink(generateEmailUrl(locale, data));
      const { subject, body } = mailOf(locale, data);
      try {
        // The plugin takes the body first, then the subject.
        await sharing.email(body, subject);
        console.log("shareViaEmail worked");
      } catch (error) {
        console.log("shareViaEmail Failed: ", error);
        openLink(generateEmailUrl(locale, data));
      }
    },

    instagram: () => openOutside(generateInstagramUrl(config)),
    twitter: (data) => openOutside(generateTwitterUrl(data)),
  };
}

const generateFbObject = ({ productDesktopUrl }: SharingData) =>
  `https://m.facebook.com/sharer.php?${query({ u: productDesktopUrl })}`;

/**
 * The names in the object become the parameters of the link, hence the renaming from
 * `productDesktopUrl` to `url`.
 */
const generatePinterestUrl = ({ productDesktopUrl: url, productDescription, productImageUrl }: SharingData) =>
  `https://www.pinterest.com/pin/create/button/?${query({ url, description: productDescription, media: productImageUrl })}`;

const generateWhatsAppUrl = ({ productDesktopUrl }: SharingData) =>
  `whatsapp://send?text=${productDesktopUrl}`;

/**
 * The members `subject` and `body` of `mailOf` turn into the link's parameters, so renaming them
 * would break it. No receiver is given; the customer enters one.
 */
const generateEmailUrl = (locale: Locale, data: SharingData) => `mailto:?${query(mailOf(locale, data))}`;

/**
 * Without a configured id the link leads to the service's start page.
 */
const generateInstagramUrl = (config: Config) =>
  `https://www.instagram.com/${config.get("instagramUserId") ?? ""}`;

const generateTwitterUrl = ({ productDesktopUrl, productName }: SharingData) =>
  `https://twitter.com/intent/tweet?${query({ url: productDesktopUrl, text: productName })}`;

function mailOf(locale: Locale, { productName, productCode, productDesktopUrl: productUrl }: SharingData) {
  return {
    subject: locale.getMessage("product.detail.sharing.email.subject"),
    body: locale.getMessage("product.detail.sharing.email.body", { productName, productCode, productUrl }),
  };
}

/** Not as a form would write it: mail programs show its "+" for a blank. */
const query = (values: Record<string, string>) =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${safeEncode(value)}`)
    .join("&");
