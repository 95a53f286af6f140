/*
 * Renders the service's email and phone as links, with a headline and the phone times. Texts come
 * from the locale, while the rail from the config and the mobile flag from the environment decide
 * on separators, headline size and the weight of the email.
 */
import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { Headline } from "@shared/components/text/Headline";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import "./Contact.css";

/** How to reach the customer service. Address, number and times are texts, so every country has its own. */
export const Contact = ClassNamePrefix(function Contact() {
  const { config, locale } = useAppContext();
  const { isMobile } = environment();
  const rail = config.get("rail");
  // The same element stands above and below the block. On pellaro, or on mobile with any rail, it
  // stays in the markup with the class "hidden".
  const separator = (
    <hr className={clsx("section-seperator", (rail === "pellaro" || isMobile) && "hidden")} />
  );

  // An href needs a plain string, hence getMessage there and Message for the visible text. The
  // number dialled and the phone text are separate messages and must be kept in step. The title
  // stays an h3 whatever its size.
  return (
    <div className="contact _m-s4-b">
      {separator}
      <Headline
        tagName="h3"
        className="text-center"
        code="shared.contact.info.title"
        size={rail === "sandrik" ? "headline2" : "headline3"}
      />
      <ul className="contactlist text-center _m-s3_1-t-sm-down _p-s6-b-sm-up">
        <li className="item -email icon -mail _m-s4-b-sm-down">
          <a
            href={`mailto:${locale.getMessage("shared.contact.info.email")}`}
            data-tracking-scope="contactShopByEmail"
          >
            <Message
              code="shared.contact.info.email"
              className={clsx("info arrow", !(rail === "pellaro" && isMobile) && "-strong")}
            />
          </a>
        </li>
        <li className="item -tel icon -phone-call">
          <a
            href={`tel:${locale.getMessage("shared.contact.info.phoneNumber")}`}
            data-tracking-scope="contactShopByPhone"
          >
            <Message code="shared.contact.info.phoneText" className="info -strong" />
          </a>
          <Message code="shared.contact.info.phoneTime" tagName="div" className="phonetime" />
        </li>
      </ul>
      {separator}
    </div>
  );
});
