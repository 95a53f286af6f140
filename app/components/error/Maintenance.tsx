/*
 * Draws the maintenance page from message codes, each paired with a static text for the case that
 * the locale has none, and uses the headline as the page title too.
 */
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { stripHtmlTags } from "@app/utils/datautils";
import { getMeta } from "@app/utils/seoutils";
import { useAppContext } from "@core/react/AppContext";
import { ErrorImage } from "./ErrorImage";
import { staticText } from "./staticErrorMessages";

/** Tells the customer that the shop will be back; it needs no texts of the back end. */
export function Maintenance() {
  const { config, locale } = useAppContext();
  // The keys are named like the props of Message and Headline, so the result can be spread into
  // either.
  const text = (code: string) => ({ code, fallBack: staticText(config, code) });
  const { code, fallBack } = text("error.500.headLine1");
  // An empty message also falls back here, because || is used and not ??. Tags are removed since a
  // title would show them as plain characters.
  const title = stripHtmlTags(locale.getMessage(code, fallBack) || fallBack);

  return (
    <div className="error500">
      {getMeta(config, locale, { title })}
      {config.isVok && <div className="icon-container" />}
      {(config.isVok || config.isSndr) && <Headline type="h1" {...text("error.500.headLine1")} />}
      {config.isSndr && <ErrorImage />}
      <Message tagName="p" className="first--subheader" {...text("error.500.subHeader1")} />
      <Message tagName="p" className="second--subheader" {...text("error.500.subHeader2")} />
    </div>
  );
}
