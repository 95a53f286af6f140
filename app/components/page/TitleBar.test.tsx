/*
 * Checks which buttons the title bar shows, how they are labelled and where they lead, depending
 * on the pages visited so far. A helper opens the first address, pushes the others and hands back
 * the left button of the last page. The tests then click and compare the resulting path.
 */
import { showInShop } from "@app/testing/showInShop";
import { Route } from "@core/router/Route";
import { update } from "@core/testing/show";
import { expect, it, vi } from "vitest";
import { TitleBar, type TitleBarButtons, type TitleBarConfig } from "./TitleBar";

/**
 * The keys carry the prefix "mobile.", while the bar and the tests name the codes without it.
 */
const messages = {
  "mobile.titlebar.button.back": "Back",
  "mobile.titlebar.button.homepage": "Home",
  "mobile.mainmenu.entry.themes": "Themes",
};

/** Every page of the visit has its own bar; the last one stays on the screen. */
function visit(pages: string[], titlebarConfig?: TitleBarConfig) {
  // The key makes React mount a new bar for each path. With an unchanged configuration the
  // memoised bar could otherwise keep the label and target worked out for an earlier page.
  const bar = (
    <Route render={({ location }) => <TitleBar key={location.pathname} titlebarConfig={titlebarConfig} />} />
  );
  const [address, ...opened] = pages;
  const { page, history } = showInShop(bar, { address, messages });
  for (const path of opened) update(() => history.push(path));
  // The left button precedes the right ones in the markup, so the first match is the left one
  // wherever the bar has it.
  const button = page.querySelector<HTMLButtonElement>(".subheader__button");
  return { page, history, button };
}

const sofas = { text: "Sofas", isMessageCode: false };

// The columns are the case, the visited paths, the buttons, the expected label and the path after
// a click. In the row with an empty text, the default message code also overrides `isMessageCode:
// false`, hence "Home".
it.each<[string, string[], TitleBarButtons | undefined, string | undefined, string]>([
  ["goes back", ["/c/agb", "/s"], undefined, "Back", "/c/agb"],
  ["goes home from the first page", ["/s"], undefined, "Home", "/"],
  ["keeps the cart's own on the first page", ["/cart"], { left: sofas }, "Sofas", "/"],
  ["names another place on the first page", ["/p/1"], { back: { entryPage: sofas } }, "Sofas", "/"],
  ["needs a text for it", ["/p/1"], { back: { entryPage: { ...sofas, text: "" } } }, "Home", "/"],
  ["is left out", ["/p/1"], {}, undefined, "/p/1"],
])("has a left button that %s", (_, pages, buttons, label, target) => {
  // Without buttons the bar gets no configuration and falls back to its back button; an empty
  // record is truthy, reaches the bar and leaves it without any.
  const { history, button } = visit(pages, buttons && { buttons });
  expect(button?.textContent).toBe(label);
  update(() => button?.click());
  expect(history.getCurrentPath()).toBe(target);
});

it("leads from the first page to the start page where the customer came back to it", () => {
  const { page, history } = visit(["/p/1", "/c/agb"]);
  update(() => history.back());
  // Queried again, because the step back has mounted another bar.
  const button = page.querySelector<HTMLButtonElement>(".subheader__button");
  expect(button?.textContent).toBe("Back");
  update(() => button?.click());
  expect(history.getCurrentPath()).toBe("/");
});

it("has up to two right buttons, named to tracking by their texts", () => {
  const callback = vi.fn();
  const buttons = { right1: { text: "mainmenu.entry.themes", callback }, right2: sofas };
  const { page } = visit(["/s"], { buttons, title: "Sofas & more" });
  const [themes, more] = page.querySelectorAll<HTMLButtonElement>(".subheader__button--right");
  expect([themes?.textContent, themes?.dataset.trackingScope]).toEqual(["Themes", "themes"]);
  expect([more?.textContent, more?.dataset.trackingScope]).toEqual(["Sofas", "Sofas"]);
  expect(page.querySelector(".title.center")?.textContent).toBe("Sofas & more");

  themes?.click();
  // This button has no callback, so the click must pass without effect and the count below stays
  // at one.
  more?.click();
  expect(callback).toHaveBeenCalledOnce();
});
