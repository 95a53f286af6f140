/*
 * Shows the social media links that editors keep inside the text of the foot page's
 * "socialmediabar" slot. The matching block is cut out of that text, its anchors are rewritten to
 * open in the system browser, and the result is rendered as markup under a title.
 */
import Message from "@app/components/common/Message";
import { Markup } from "@core/markup/Markup";
import { replaceATags } from "@core/markup/replaceATags";
import { useAppContext } from "@core/react/AppContext";
import type { FootPageProps } from "./FooterLinks";

/** The one block of the foot page's text that the footer shows; editors write it in one line. */
const socialLinks = /<div class=(["'])socialLinks\1>.*<\/div>/;

export function FooterSocialMediaBar({ footpageData }: FootPageProps) {
  const { config } = useAppContext();
  const slot = footpageData?.contentSlots?.find(({ position }) => position === "socialmediabar");
  const text = slot?.components?.find(({ className }) => className === "RESTCmsTextImageComponentDTO")?.text;
  // A missing text and a text without the block both leave this undefined, so the title never
  // stands there without links.
  const [links] = text?.match(socialLinks) ?? [];
  if (!links) return null;

  const markup = replaceATags(config, links, { systemBrowser: true }) ?? "";
  return (
    <div className="footer__socialmediabar">
      <Message tagName="div" code="footer.socialmedia.more" className="footer__socialmediabar--title" />
      <Markup className="footer__socialmediabar--grid" html={markup} />
    </div>
  );
}
