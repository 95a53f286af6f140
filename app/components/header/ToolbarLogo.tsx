import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import clsx from "clsx";

interface ToolbarLogoProps {
  /** The button that clears the caches needs some of the logo's room. */
  cacheInitEnabled?: boolean;
  disableLink?: boolean;
  onClick?: () => void;
}

/** The style sheet draws the logo of the country's shop. */
export function ToolbarLogo({ cacheInitEnabled = false, disableLink = false, onClick }: ToolbarLogoProps) {
  const { config, locale } = useAppContext();
  const countryLogo = `header__logo--${(config.get("countryCode") ?? "").toLowerCase()}`;
  if (disableLink) return <div id="header-logo" className={`header__logo ${countryLogo}`} />;

  const pressed = onClick && pressable(onClick, locale.getMessage("titlebar.button.homepage", "Start"));
  return (
    <a
      id="header-logo"
      className="header__logo__container"
      data-tracking-scope="logo"
      {...pressed}
      role={pressed && "link"}
    >
      <div className={clsx("header__logo", cacheInitEnabled && "header__logo--small", countryLogo)} />
    </a>
  );
}
