import { correctProtocolRelativeUrl } from "@core/urls/address";

/** The address of a link in a text. The app's own form has the path behind a "#" or "#!". */
export const linkAddress = (written: string) =>
  correctProtocolRelativeUrl(written).replace(/#\/?!|^#(?=\/)/, "");
