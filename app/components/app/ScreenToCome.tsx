import { useAppContext } from "@core/react/AppContext";
import { Link } from "@core/router/Link";

/** Holds the place of a screen that the shop does not have yet. */
export function ScreenToCome({ name }: { name: string }) {
  const { locale } = useAppContext();
  return (
    <div>
      <h1>{name}</h1>
      <Link to="/">{locale.getMessage("titlebar.button.homepage", "Start")}</Link>
    </div>
  );
}
