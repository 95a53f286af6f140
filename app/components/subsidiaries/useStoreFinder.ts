import { setPostalCodeAction } from "@app/actions/setPostalCodeAction";
import { showError } from "@app/actions/showError";
import { getNearSubsidiaries, getSubsidiaries } from "@app/actions/subsidiaries";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { redirectTo } from "@app/utils/historyutils";
import { parseUrlQuery } from "@app/utils/linkutils";
import { useAppContext } from "@core/react/AppContext";
import { useLatest } from "@core/react/useLatest";
import { useRequest } from "@core/requests/hooks";
import { useLocation } from "@core/router/RouterContext";
import type { Position } from "@core/stores/Position";
import { appendParamToUrl } from "@core/urls/queryParams";
import { useState } from "react";

/** What the store finder's list and its map have in common: the search, its stores, and the way onwards. */
export function useStoreFinder() {
  const { history } = useAppContext();
  const dispatch = useAppDispatch();
  const postalCode = useAppSelector(({ common }) => common.postalCode);
  const { subsidiaries, nearSubsidiaries, nearPostalCode, subsidiariesLoading, subsidiariesError } =
    useAppSelector((state) => state.subsidiaries);
  const allStores = useRequest(getSubsidiaries);
  const nearStores = useRequest(getNearSubsidiaries);
  const [position, setPosition] = useState<Position>();
  const appointment = parseUrlQuery(useLocation().search, "appointment");
  const lacksAll = useLatest(subsidiaries.length === 0 && !subsidiariesLoading);

  async function loadAll() {
    const { state, failure } = await allStores.run();
    if (state === "failed") showError("error.title.attention", failure);
  }

  async function loadNear(found: Position, foundPostalCode: string | null) {
    setPosition(found);
    const { state } = await nearStores.run(found, foundPostalCode);
    const showsAll = state === "failed" || (state === "done" && !foundPostalCode);
    // All stores take the place of the near ones, so they have to be there.
    if (showsAll && lacksAll.current) await loadAll();
  }

  const showsNear = Boolean(postalCode && nearPostalCode && nearSubsidiaries?.length);
  const stores = (showsNear && nearSubsidiaries) || subsidiaries;
  const loading = subsidiariesLoading || nearStores.isRunning;
  return {
    stores,
    /** None are shown because they could not be loaded. */
    isLost: stores.length === 0 && !loading && subsidiariesError !== null,
    showsNear,
    noneIsNear: nearSubsidiaries?.length === 0,
    postalCode,
    nearPostalCode,
    position,
    loading,
    /** A remembered postal code starts a search of its own instead. */
    needsAll: !postalCode && lacksAll.current,
    loadAll,
    /** For `PostalCodeSearch`. */
    search: {
      postalCode,
      onPostalCodeSet: (found: string | null) => dispatch(setPostalCodeAction(found)),
      onEmptyPostalCodeSet: loadAll,
      onPositionReceived: loadNear,
      dataTrackingScope: "search_filial",
    },
    /** The product for which the customer wants an appointment goes along. */
    open: (path: string) =>
      redirectTo(history, appointment ? appendParamToUrl(path, "appointment", appointment) : path),
  };
}
