import type { Config } from "@core/configuration/configuration";
import { useAppContext } from "@core/react/AppContext";
import { staticErrorMessages } from "./staticErrorMessages";

/** Tells the customer that the shop will be back; it needs no texts of the back end. */
export function Maintenance() {
  const { config, locale } = useAppContext();
  const markupOf = (code: string) => ({ __html: locale.getMessage(code, staticText(config, code)) });

  return (
    <div className="error500">
      {config.isVok && <div className="icon-container" />}
      {(config.isVok || config.isSndr) && <h1 dangerouslySetInnerHTML={markupOf("error.500.headLine1")} />}
      <p className="first--subheader" dangerouslySetInnerHTML={markupOf("error.500.subHeader1")} />
      <p className="second--subheader" dangerouslySetInnerHTML={markupOf("error.500.subHeader2")} />
    </div>
  );
}

function staticText(config: Config, code: string): string {
  const brand = (config.get("appName") ?? "").replace(/-native$/, "");
  const texts = staticErrorMessages[code]?.[brand];
  return texts?.[config.get("countryCode") ?? ""] ?? texts?.at ?? "";
}
