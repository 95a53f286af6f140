import type { Config } from "@core/configuration/configuration";
import { safeEncode } from "@core/urls/safeEncode";
import type { ReactNode } from "react";

/** A link to a phone number or mail address out of a text, which may group it with blanks. */
export function wrapWithAnchor(content: ReactNode, target = "", className = "") {
  return (
    <a className={className} href={target.replace(/\s/g, "")}>
      {content}
    </a>
  );
}

export function barcodeUrl(config: Config, tfNr: string | number): string {
  return `${config.get("baseHybrisImageUrl")}/barcode/code/${safeEncode(tfNr)}`;
}
