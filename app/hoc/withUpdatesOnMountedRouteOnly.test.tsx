/*
 * Checks that a wrapped screen follows the store while the address stays the same and keeps its
 * last text afterwards.
 */
import { actiontypes } from "@app/actiontypes";
import type { ToolbarConfig } from "@app/reducer/toolbar";
import { useAppSelector } from "@app/store/hooks";
import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { expect, it } from "vitest";
import { withUpdatesOnMountedRouteOnly } from "./withUpdatesOnMountedRouteOnly";

it("stops following the store once the address has moved on", () => {
  window.history.replaceState(null, "", "/lostpass");
  const Screen = withUpdatesOnMountedRouteOnly(() => {
    const { type } = useAppSelector(({ toolbar }) => toolbar.toolbarConfig);
    return type;
  });
  const { page, store } = showInShop(<Screen />);
  const setToolbar = (type: ToolbarConfig["type"]) =>
    update(() => void store.dispatch({ type: actiontypes.SET_TOOLBAR, data: { type } }));

  setToolbar("search");
  expect(page.textContent).toBe("search");
  // replaceState changes the address without causing a render, so the frozen text is due to the
  // wrapper's own look at the address when the store changes.
  window.history.replaceState(null, "", "/tarifo");
  setToolbar("error");
  expect(page.textContent).toBe("search");
});
