/*
 * Draws the cookie notice with its close control. It keeps no state: what closing means is up to
 * the caller's onCloseCookieBar.
 */
import Message from "@app/components/common/Message";
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";

export function CookieBar({ onCloseCookieBar }: { onCloseCookieBar: () => void }) {
  const { locale } = useAppContext();
  // The control is a div, so its behaviour and label come from the props that pressable returns
  // and that are spread onto it.
  const close = pressable(onCloseCookieBar, locale.getMessage("onboarding.header.button.close", "OK"));
  return (
    <div className="cookiebar">
      <div className="cookiebar__text">
        <Message code="cookie.bar.text" className="title" />
      </div>
      <div className="cookiebar__close" {...close}>
        <div className="icon">&nbsp;</div>
      </div>
    </div>
  );
}
