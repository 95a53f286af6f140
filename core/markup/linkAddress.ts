import { writtenAddress } from "@core/urls/writtenAddress";

/** The address of a link in a text. The app's own form has the path behind a "#" or "#!". */
export const linkAddress = (written: string, fileHost?: string) =>
  writtenAddress(written, fileHost).replace(/#\/?!|^\/?#(?=\/)/, "");
