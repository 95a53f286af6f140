import type { RouteConfig } from "@app/routing/RouteConfig";
import { showInShop } from "@app/testing/showInShop";
import { redirectWithBack, replaceUrl } from "@app/utils/historyutils";
import { Route } from "@core/router/Route";
import { storage } from "@core/storage/storage";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { beforeEach, expect, it } from "vitest";
import { AppContainer } from "./AppContainer";

const drawn: string[] = [];

const route: RouteConfig = {
  routes: [
    {
      path: "/*",
      render: ({ location }) => {
        drawn.push(location.pathname);
        return location.pathname;
      },
    },
  ],
};

const frame = <Route render={(matched) => <AppContainer {...matched} route={route} />} />;

beforeEach(() => {
  drawn.length = 0;
  window.localStorage.clear();
});

it("keeps the screen when its address is only corrected, and draws the next page", () => {
  const { page, history } = showInShop(frame, { address: "/p/1/zoom" });
  update(() => replaceUrl(history, "/p/sofa-1/zoom", true));
  expect([page.textContent, history.getCurrentPath()]).toEqual(["/p/1/zoom", "/p/sofa-1/zoom"]);

  update(() => history.push("/cart"));
  expect(page.textContent).toBe("/cart");
});

it("opens a page in place of another without drawing the one between them", () => {
  const { page, history } = showInShop(frame, { address: "/p/1" });
  update(() => history.push("/p/1/ratings/submit"));
  drawn.length = 0;
  update(() => redirectWithBack(history, "/p/1/ratings"));
  expect(page.textContent).toBe("/p/1/ratings");
  expect(drawn).not.toContain("/p/1");
});

it.each([
  ["nothing stored", undefined, "/onboarding"],
  ["skipped", true, "/"],
  ["another value", 1, "/onboarding"],
])("starts with the onboarding: %s", (_, skipOnboarding, path) => {
  if (skipOnboarding !== undefined) storage.local().set("skipOnboarding", skipOnboarding);
  const { history } = showInShop(frame, { config: testConfig({}, ["onboarding"]) });
  expect(history.getCurrentPath()).toBe(path);
});
