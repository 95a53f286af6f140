/*
 * Draws a heading, one level lower when isVok is set, and two links made from the shop's messages.
 * The mail address is both the link's target and its text, but the telephone link dials one
 * message and shows another, so the two have to be changed together. Messages used in a target go
 * in as they are and must be plain text.
 */
import { useAppContext } from "@core/react/AppContext";
import { Headline } from "./Headline";
import Message from "./Message";

/** How to reach the customer service, shown under the cart, the checkout's steps and the order status. */
export function CartContact() {
  const { config, locale } = useAppContext();
  return (
    <div className="contentbox contentbox--noborder contact">
      <Headline type={config.isVok ? "h3" : "h2"} className="info--headline" code="cart.info.text1" />
      <ul className="contactlist">
        <li className="contactlist__item contactlist__item--email">
          <a href={`mailto:${locale.getMessage("cart.info.email")}`}>
            <Message className="info--strong" code="cart.info.email" />
          </a>
        </li>
        <li className="contactlist__item contactlist__item--tel">
          <a href={`tel:${locale.getMessage("cart.info.phoneNumber")}`}>
            <Message className="info--strong" code="cart.info.phoneText" />
          </a>
          <Message tagName="p" code="cart.info.phoneTime" />
        </li>
      </ul>
    </div>
  );
}
