/*
 * Gives the shop the global objects of the express wallet: a login that leads to the provider's
 * page, a button, and two widgets for address and payment. Both widgets go through `bindWidget`,
 * which fetches the state from the provider, draws it and sends back each choice. The order they
 * speak of is found in the cookie that the shop sets after the login.
 */
import type { OrderReference, WidgetOptions } from "@core/checkout/amazonWidgets";
import { once } from "es-toolkit";
import { scriptAddress } from "./inShopPage";
import type { WidgetKind, WidgetState } from "./wallet";

const { origin, search } = scriptAddress();
let clientId: string | undefined;

/** The token in the cookie that the shop has set names the order. */
const referenceId = () => document.cookie.match(/amazon_Login_accessToken=Atza%7C([\w-]+)/)?.[1] ?? "";

/**
 * Reads the cookie at each call and not when it is made, so one object serves both widgets even if
 * the login comes later.
 */
const reference: OrderReference = { getAmazonOrderReferenceId: referenceId };

/**
 * Children given as text become text nodes, so names and addresses need no escaping.
 */
function element<Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  style: string,
  ...children: (Node | string)[]
) {
  const created = document.createElement(name);
  created.style.cssText = style;
  created.append(...children);
  return created;
}

/** Shows the choices of one kind, and tells the shop once the provider knows of one. */
function bindWidget(elementId: string, kind: WidgetKind, options: WidgetOptions, onChosen?: () => void) {
  const expire = ({ expired }: WidgetState) =>
    options.onError({ getErrorCode: () => "BuyerSessionExpired", getErrorMessage: () => expired });

  // Loads as well as saves: called without a choice, it leaves the session's choice as it is.
  // `onChosen` runs after each answer that has a choice, thus already at the first load of the
  // address widget, where 0 is preset, but for payment only once the customer has picked
  // something.
  async function choose(chosen = ""): Promise<WidgetState> {
    const body = new URLSearchParams({ reference: referenceId(), chosen });
    const answer = await fetch(`${origin}/wallet/widgets/${kind}${search}`, { method: "POST", body });
    const state: WidgetState = await answer.json();
    if (!state.choices) expire(state);
    else if (state.chosen !== undefined) onChosen?.();
    return state;
  }

  function draw(state: WidgetState) {
    const rows = (state.choices ?? []).map((text, index) => {
      const radio = Object.assign(element("input", "flex: none"), { type: "radio", name: kind });
      radio.checked = index === state.chosen;
      // In "Read" mode the choice is visible but can't be changed.
      radio.disabled = options.displayMode === "Read";
      // Nothing is drawn again, because the browser has already moved the mark. If the session is
      // gone by now, `choose` tells the shop so.
      radio.onchange = () => choose(String(index));
      return element(
        "label",
        "display: flex; gap: .75rem; align-items: center; min-height: 44px",
        radio,
        text,
      );
    });
    const link = element("button", LINK, state.expire);
    // Lets a person play an expired login: the shop gets the same error as for a real one, though
    // the session at the provider lives on.
    link.onclick = () => expire(state);
    const box = element("div", BOX, element("b", "", state.title), ...rows, link);
    Object.assign(box, { role: "group", ariaLabel: state.title });
    document.getElementById(elementId)?.replaceChildren(box);
  }

  void choose().then(draw);
}

const BOX = `display: flex; flex-direction: column; gap: .25rem; box-sizing: border-box; height: 100%; overflow: auto;
padding: .75rem 1rem; border-radius: 8px; background: #e9eef3; color: #17232e; font: .875rem/1.3 system-ui`;

const LINK = `margin-top: auto; align-self: start; padding: .375rem 0; border: 0; background: none; color: #4a5866;
font: inherit; text-decoration: underline; cursor: pointer`;

globalThis.amazon = {
  Login: {
    getClientId: () => clientId,
    setUseCookie: () => undefined,
    setClientId(id) {
      clientId = id;
    },
    logout: () => undefined,
    // `search` already begins with `?country=`, so `back` can follow with `&`. It is encoded to
    // keep its own query and fragment from mixing with this address.
    authorize: (_options, back) =>
      location.assign(`${origin}/wallet/login${search}&back=${encodeURIComponent(back)}`),
  },
};

globalThis.OffAmazonPayments = {
  Button(elementId, _merchantId, { authorization }) {
    const look = `display: block; padding: .75rem 2.5rem; border-radius: 8px; background: #17507f; color: #fff;
font: 600 1rem system-ui`;
    const button = document.getElementById(elementId);
    button?.replaceChildren(element("span", look, "Amazon Pay"));
    button?.addEventListener("click", authorization);
  },
  Widgets: {
    Wallet: class {
      constructor(readonly options: WidgetOptions & { onPaymentSelect(reference: OrderReference): void }) {}
      bind(elementId: string) {
        bindWidget(elementId, "instrument", this.options, () => this.options.onPaymentSelect(reference));
      }
    },
    AddressBook: class {
      constructor(readonly options: WidgetOptions & { onReady(reference: OrderReference): void }) {}
      bind(elementId: string) {
        // Each new choice calls back again, but the shop must hear only once per binding that the
        // address book is ready. The payment widget has no such limit, as every selection counts
        // there.
        bindWidget(
          elementId,
          "address",
          this.options,
          once(() => this.options.onReady(reference)),
        );
      }
    },
  },
};

// Has to come last: the shop's callback may use both global objects at once. If the shop has set
// none, nothing happens.
globalThis.onAmazonLoginReady?.();
