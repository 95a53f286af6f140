/*
 * Checks, through the whole AppContainer, that the sticky footer shows the content set in the
 * store, and that a page sliding away keeps its footer until it is gone.
 */
import { setStickyFooter } from "@app/actions/stickyfooter";
import { AppContainer } from "@app/components/app/AppContainer";
import { showInShop } from "@app/testing/showInShop";
import { replaceUrl } from "@app/utils/historyutils";
import { Route } from "@core/router/Route";
import { update } from "@core/testing/show";
import { beforeEach, expect, it, vi } from "vitest";

const route = { routes: [{ path: "/*", component: () => null }] };

beforeEach(() => {
  // Vitest runs the function returned here after each test, which brings the real timers back.
  vi.useFakeTimers();
  return () => vi.useRealTimers();
});

it("follows what is set while its page is shown, also after the page's address was corrected", () => {
  const { page, store, history } = showInShop(
    <Route render={(matched) => <AppContainer {...matched} route={route} />} />,
  );
  // Carries each new path of the app's history over to the window's address, so that both agree
  // when replaceUrl runs.
  history.listen(({ location }) => window.history.replaceState(null, "", location.pathname));
  const set = (content?: string) =>
    update(() => void store.dispatch(setStickyFooter({ hidden: !content, content })));
  const footers = () => [...page.querySelectorAll(".stickyfooter")].map(({ textContent }) => textContent);

  set("stores and cart");
  expect(footers()).toEqual(["stores and cart"]);
  update(() => history.push("/p/1"));
  update(() => replaceUrl(history, "/p/sofa-1", true));
  set();
  // That of the page that slides away.
  expect(footers()).toEqual(["stores and cart"]);
  // Until the fake clock has passed the slide, the left page is still in the document.
  update(() => vi.advanceTimersByTime(300));
  expect(footers()).toEqual([]);
});
