import type { RootState } from "@app/reducer/reducers";
import type { Config } from "@core/configuration/configuration";
import { Route, type RouteProps } from "@core/router/Route";
import { answerRequests, json } from "@core/testing/answerRequests";
import { fill, leave } from "@core/testing/fill";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { expect, vi } from "vitest";
import { accepted } from "./basketShop";
import { showInShop } from "./showInShop";

interface CardShop {
  /** By the path below the version. */
  answers?: Record<string, () => Response | Promise<Response>>;
  config?: Partial<Config>;
  state?: Partial<RootState>;
  messages?: Record<string, string>;
  /** Of the route, where the screen reads its parameters. */
  path?: string;
}

export const cardSettings = {
  baseUrl: "https://shop.test",
  baseHybrisImageUrl: "https://images.test",
  baseSite: "shop",
  countryCode: "at",
  defaultDateFormat: "DD.MM.Y",
  cms: { onboardingIntroSliderContainer: "intro", onboardingRegisterOverview: "overview" },
};

/** All that a form about a holder insists on, beside login and terms. */
export const sampleHolder = {
  gender: "FEMALE",
  firstname: "Ina",
  lastname: "Neumann",
  street: "Ring",
  streetNumber: "1",
  postalcode: "8010",
  town: "Graz",
};

export const done = () => accepted({});
export const refusedWith =
  (...errors: { message: string; field?: string }[]) =>
  () =>
    json({ success: false, errorDetails: { errors } });
export const lost = () => Promise.reject(new TypeError("Failed to fetch"));

/** Screens of the price card or the onboarding at an address. Each text shows as its code. */
export function openCardShop(
  screens: RouteProps["component"],
  address: string,
  { answers = {}, config, state, messages, path }: CardShop = {},
) {
  const sent: [path: string, body?: unknown][] = [];
  answerRequests(({ url, body }) => {
    const asked = url.replace(/^.*\/(v1|oauth)\//, "");
    if (asked === "csrftoken") return accepted("token");
    if (asked !== "token") sent.push([asked, body && JSON.parse(String(body))]);
    return answers[asked]?.() ?? json({}, 404);
  });
  const { page, store, history } = showInShop(<Route path={path} component={screens} />, {
    address,
    state,
    config: { ...testConfig(cardSettings, ["onboarding"]), ...config },
    messages: { "mobile.formdata.general.genders.choices": [["FEMALE", "Ms"]], ...messages },
  });
  globalThis.reduxStore = store;

  /** A page that leaves comes before the one that is shown. */
  const find = <Found extends HTMLElement>(selector: string) =>
    [...page.querySelectorAll<Found>(selector)].at(-1);
  const input = (name: string) => find<HTMLInputElement>(`input[name=${name}]`);
  const press = (selector: string) => update(() => find(selector)?.click());

  return {
    store,
    history,
    find,
    input,
    press,
    /** Fills fields by their names; `true` ticks a box. */
    enter(values: Record<string, string | true>) {
      for (const [name, value] of Object.entries(values)) {
        if (value === true || name === "gender") press(`input[name=${name}]`);
        else fill(input(name), value);
      }
    },
    /** 28 September 1980, which in several time zones begins before it does in Vienna. */
    enterBirthday() {
      const part = (name: string) => find<HTMLInputElement>(`[autocomplete=bday-${name}]`);
      fill(part("day"), "28");
      fill(part("month"), "8");
      fill(part("year"), "1980");
      leave(part("year"));
    },
    submit: () => update(() => find<HTMLFormElement>("form")?.requestSubmit()),
    sentTo: (wanted: string) => sent.filter(([asked]) => asked === wanted).map(([, body]) => body),
    arrivesAt: (target: string) => expect.poll(() => history.location.pathname).toBe(target),
    showsDialog: (text: string) =>
      vi.waitFor(() => expect(JSON.stringify(store.getState().modal)).toContain(text)),
  };
}
