/*
 * Runs the order status routes in a test shop whose back end is answered per endpoint. Requests
 * are sorted into `lookup`, `proposals` and `booking`, noted in `sent` and then answered by the
 * test's own function for that endpoint. The shop is first drawn at "/", which neither route
 * matches; a purchase can so enter the store before the wanted address is pushed and its screen
 * mounts. The returned helpers act on that same store, history and document.
 */
import { Modals } from "@app/components/modal/Modals";
import OrderHeaderlessStatusRoutes from "@app/components/orderstatus/OrderHeaderlessStatusRoutes";
import OrderStatusRoutes from "@app/components/orderstatus/OrderStatusRoutes";
import type { RootState } from "@app/reducer/reducers";
import { StoreProvider } from "@app/store/StoreProvider";
import { storeWhile } from "@app/store/storeWhile";
import type { SettingsSection } from "@core/configuration/configuration";
import type { OrderStatusData } from "@core/order/OrderStatusData";
import { Route } from "@core/router/Route";
import { Switch } from "@core/router/Switch";
import { answerRequests, json } from "@core/testing/answerRequests";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { actionTypes } from "@shared/actionTypes";
import { type ReactNode, useEffect, useRef, useState } from "react";
import { useStore } from "react-redux";
import { onTestFinished, vi } from "vitest";
import { accepted } from "./basketShop";
import { showInShop } from "./showInShop";

type Endpoint = "lookup" | "proposals" | "booking";

interface Options {
  /**
   * An endpoint without a function here is answered with a 404, though its request is still noted.
   */
  answers?: Partial<Record<Endpoint, () => Response | Promise<Response>>>;
  /** Was looked up before the address is opened. */
  purchase?: OrderStatusData;
  features?: string[];
  settings?: SettingsSection;
}

const messages = {
  "mobile.orderstatus.progressbar.postedwithdate": "<b>Sent</b> on {0}",
  "mobile.orderstatus.deliverytype.postal": "Parcel",
  "mobile.orderstatus.overview.quantity": "Quantity",
  "mobile.orderstatus.overview.positionNumber": "Item",
  "mobile.orderstatus.deliveryAppointment.time.slot": "{0} to {1}",
  "mobile.orderstatus.deliveryAppointment.error.service.not.available": "Call {0}",
  "mobile.orderstatus.error.notAvailable.title": "Not available",
};

/**
 * The slash and the percent sign in `lastname` have a meaning in addresses, so the name survives a
 * path only when it is encoded and decoded properly.
 */
export const samplePurchase = {
  orderCode: "K1",
  lastname: "O'Neil/100%",
  customerName: "Kim O'Neil",
  purchaseType: "ONLINE",
  responsibleSubsidiary: {
    code: "S1",
    name: "North",
    address: { street: "Ring 1", postalcode: "4020", town: "Linz", phone1: "0123 456" },
  },
  orders: [{ orderCode: "K1-1", deliveryAppointmentAvailable: true }],
} satisfies OrderStatusData;

/** As in the frame, the store stands still for a screen that was left. */
function Screen({ children }: { children: ReactNode }) {
  const store = useStore<RootState>();
  const isShown = useRef(true);
  // The initialiser runs once per mount. A push brings a new location key, and the routes below
  // use it as the key of their Screen, so each visit gets its own wrapped store.
  const [shownStore] = useState(() => storeWhile(() => isShown.current, store));
  useEffect(
    () => () => {
      // The wrapped store asks through the function given to `storeWhile`, so it sees this change
      // of the ref without another draw.
      isShown.current = false;
    },
    [],
  );
  return <StoreProvider store={shownStore}>{children}</StoreProvider>;
}

/** Both variants of the order status at an address, in a country that calls it "auftragsstatus". */
export function openOrderStatus(address: string, options: Options = {}) {
  const { answers, purchase, features = ["orderstatusNew", "orderstatusAppointment"], settings } = options;
  const sent: Record<Endpoint, unknown[]> = { lookup: [], proposals: [], booking: [] };
  answerRequests(({ url, body }) => {
    const path = url.replace(/^.*\/v1\//, "");
    if (path === "csrftoken") return accepted("token");
    if (!/^(orderstatus|deliveryappointment)/.test(path)) return json({}, 404);
    // The two appointment requests differ only in their body: "deliveryappointment/K1" without one
    // counts as `proposals`, and with one as `booking`.
    const endpoint = path === "orderstatus" ? "lookup" : body ? "booking" : "proposals";
    // A request with a body is noted as the parsed body, one without as its path, so the entries
    // of one list can differ in kind.
    sent[endpoint].push(body ? JSON.parse(String(body)) : path);
    return answers?.[endpoint]?.() ?? json({}, 404);
  });

  const { page, store, history } = showInShop(
    <>
      <Switch>
        <Route
          path="/orderHeaderlessStatus"
          render={(route) => (
            <Screen key={route.location.key}>
              <OrderHeaderlessStatusRoutes {...route} />
            </Screen>
          )}
        />
        <Route
          path="/(auftragsstatus|orderstatus)"
          render={(route) => (
            <Screen key={route.location.key}>
              <OrderStatusRoutes {...route} />
            </Screen>
          )}
        />
      </Switch>
      <Modals />
    </>,
    {
      messages,
      config: {
        ...testConfig({ baseUrl: "https://shop.test", ...settings }, features),
        route: () => "auftragsstatus",
      },
    },
  );
  // The container is looked up in the whole document and removed at the end, so that a modal left
  // open does not show up in the next test.
  onTestFinished(() => document.getElementById("modal-container")?.remove());

  const go = (path: string) => update(() => history.push(path));
  const lookUp = (data: OrderStatusData) =>
    update(() => void store.dispatch({ type: actionTypes.SHARED_GET_ORDERSTATUS_SUCCESS, data }));
  // Searches the document and not just `page`, so that it finds elements wherever they are
  // mounted. It polls until there is a match and rejects when the time runs out.
  const appears = <Found extends HTMLElement>(selector: string) =>
    vi.waitUntil(() => document.querySelector<Found>(selector));
  // Must come before `go`, or the screen would mount without the purchase.
  if (purchase) lookUp(purchase);
  go(address);

  return {
    page,
    store,
    history,
    sent,
    go,
    lookUp,
    appears,
    path: () => history.location.pathname,
    texts: (selector: string) => [...page.querySelectorAll(selector)].map(({ textContent }) => textContent),
    async press(selector: string) {
      const control = await appears(selector);
      update(() => control.click());
    },
  };
}
