/*
 * Shows the fixed thanks that end the way through the contact center, with a link back to the
 * shop's home page.
 */
import { Progressbar } from "@shared/components/contactcenter/Progressbar";
import { Link } from "@shared/components/link/Link";
import { Headline } from "@shared/components/text/Headline";
import { Text } from "@shared/components/text/Text";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { ContactCenterFrame } from "./ContactCenterFrame";

/**
 * Takes no props and reads nothing from the store, so it looks the same after a reload or when its
 * address is opened directly. The progress bar is therefore given its node by name instead of a
 * question code.
 */
export const ThankYouPage = ClassNamePrefix(function ThankYouPage() {
  return (
    <ContactCenterFrame
      scopes={{ body: "ContactCenterThankYou", page: "contactCenter", content: "thankYou" }}
      contentClass="thank-you"
    >
      <Headline tagName="h1" size="headline1" className="_ta-center" code="shared.contactcenter.pageTitle" />
      <Progressbar activeNode="thankyou" />
      <Headline tagName="h2" size="headline3" className="done-mark" code="shared.contactcenter.thankyou" />
      <Text tagName="p" code="shared.contactcenter.thankyou.text" />
      <Link
        href="/"
        code="shared.continue.shopping"
        className="button -default -action _m-s2-t"
        trackingScope="homePage"
      />
    </ContactCenterFrame>
  );
});
