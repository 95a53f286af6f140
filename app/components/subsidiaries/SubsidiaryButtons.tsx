/*
 * Offers what a customer can do with one store: get a route, make an appointment or see its
 * bargains. With routeOnly just the route is left. The route opens in a new window, while the
 * others move within the app's own history.
 */
import { Button } from "@app/components/common/Button";
import { redirectTo } from "@app/utils/historyutils";
import { openRoute } from "@app/utils/maputils";
import { openInNewWindow } from "@app/utils/urlutils";
import type { Config } from "@core/configuration/configuration";
import { useAppContext } from "@core/react/AppContext";
import type { Subsidiary } from "@core/stores/Subsidiary";

interface SubsidiaryButtonsProps {
  store: Subsidiary;
  /** For a customer in the middle of a reservation, whom nothing shall lead away. */
  routeOnly: boolean;
}

export function SubsidiaryButtons({ store, routeOnly }: SubsidiaryButtonsProps) {
  const { config, history } = useAppContext();

  function startRoute() {
    // openRoute may give no link for a store, and then the tap does nothing.
    const link = openRoute(store);
    if (link) openInNewWindow(link, true);
  }

  // Leaves before the buttons that would change the page, so the reservation stays open behind the
  // route's window.
  if (routeOnly) {
    return (
      <div className="contentbox">
        <Button
          useATag={false}
          text="subsidiary.calculateroute"
          className="btn btn--full"
          onClick={startRoute}
        />
      </div>
    );
  }
  // The appointment button appears only for a store with a timendoGroupId, which becomes the last
  // part of the path.
  return (
    <div className="contentbox">
      <Button
        useATag={false}
        text="subsidiaries.subsidiaryDetails.calculateRoute"
        className="btn btn--full btn--secondary btn--outlined margin--bottom--small"
        onClick={startRoute}
      />
      {store.timendoGroupId && (
        <Button
          useATag={false}
          text="subsidiary.appointment.subject"
          className="btn btn--full btn--tertiary margin--bottom--small"
          onClick={() => redirectTo(history, `timendo/new/${store.timendoGroupId}`)}
        />
      )}
      <Button
        useATag={false}
        text="subsidiary.schnaeppchen"
        className="btn btn--full btn--tertiary"
        onClick={() => redirectTo(history, bargainsPath(config, store))}
      />
    </div>
  );
}

/** The category of the bargains, filtered by the store. */
function bargainsPath(config: Config, { code }: Subsidiary): string {
  // With "c" as categoryFacet, "9" as schnaeppchenCategory and a store code of "AB1", the path is
  // "h/c-9/ab1-pos_name". The code is put in lower case for the address only.
  const category = `${config.get("categoryFacet")}-${config.get("schnaeppchenCategory")}`;
  return `h/${category}/${code.toLowerCase()}-pos_name`;
}
