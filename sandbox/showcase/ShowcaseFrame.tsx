/*
 * Surrounds a showcase page with the context, the class names and the modals that the shop's
 * components rely on, and adds a bar for changing page and shop. Config and locale come from the
 * store and the history from the router, so the frame must be rendered inside both providers.
 */
import { Modals } from "@app/components/modal/Modals";
import { useAppSelector } from "@app/store/hooks";
import { AppContext } from "@core/react/AppContext";
import { useRouter } from "@core/router/RouterContext";
import { storage } from "@core/storage/storage";
import { shopHosts } from "@sandbox/host/sites";
import { getRootClassNames } from "@shared/utils/classes";
import { type ReactNode, useMemo } from "react";
import { pages } from "./pages";

/** What the application component gives to the shop's screens, around a page of parts. */
export function ShowcaseFrame({ children }: { children: ReactNode }) {
  const { history } = useRouter();
  const config = useAppSelector((state) => state.config);
  const locale = useAppSelector((state) => state.locale);
  // The same object is kept until one of its parts changes; a new one at each render would make
  // every consumer of the context render again.
  const context = useMemo(() => ({ config, locale, history, storage }), [config, locale, history]);
  return (
    <AppContext value={context}>
      <header className="showcase__bar">
        <nav aria-label="Pages">
          {Object.keys(pages).map((name) => (
            <a key={name} href={`/sandbox/${name}`}>
              {name}
            </a>
          ))}
        </nav>
        <ShopSwitch />
      </header>
      <main className={`showcase ${getRootClassNames()}`}>{children}</main>
      <Modals />
    </AppContext>
  );
}

/** Each brand and country has an address of its own. */
function ShopSwitch() {
  // The select strips a leading "m." from the current host, so a page at m.localhost shows
  // "localhost" as chosen.
  const hosts = ["localhost", ...shopHosts()];
  return (
    <select
      aria-label="Shop"
      value={location.hostname.replace(/^m\./, "")}
      onChange={(event) => {
        // Setting only the host name loads the same path on the other shop, with the port
        // unchanged.
        location.hostname = event.target.value;
      }}
    >
      {hosts.map((host) => (
        <option key={host}>{host}</option>
      ))}
    </select>
  );
}
