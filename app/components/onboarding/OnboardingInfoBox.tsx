import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";

/** What the app brings; the text holds the items of the list. */
export function OnboardingInfoBox() {
  const items = useAppContext().locale.getMessage("onboarding.infobox.content");
  return items ? <Markup tagName="ul" className="onboarding__infobox" html={items} /> : null;
}
