import { useNewRecord } from "@core/react/useNewRecord";
import { useLoad } from "@core/requests/useLoad";
import { getRatings, getRatingsOptions } from "@shared/actions/ratings";
import type { SharedRequest } from "@shared/actions/requests";
import type { SharedState } from "@shared/reducers/reducers";
import { useState } from "react";
import { useSelector, useStore } from "react-redux";

/**
 * Asks what the customer may do with a product's ratings, and loads them where they may be read. Without a
 * product it asks nothing; with `trustsLastProbe` it takes an answer for this product that the store still has.
 */
export function useRatings(productCode?: string | null, trustsLastProbe = false) {
  const store = useStore<SharedState>();
  const [known] = useState(() => {
    const { allowedProductCode, isAllowedPostMethod } = store.getState().sharedRatings;
    return trustsLastProbe && allowedProductCode === productCode ? isAllowedPostMethod : null;
  });
  const [round, setRound] = useState(0);
  const isKnown = known !== null && round === 0;
  const { state, answer } = useLoad(
    !!productCode && !isKnown && probe(productCode, round > 0),
    `${productCode} ${round}`,
  );
  const probeAgain = () => setRound((before) => before + 1);

  // A session can run out while the screen is shown, and the answer was that customer's.
  const isGuest = useSelector(({ sharedAccount }: SharedState) => sharedAccount.currentUserData.anonymous);
  useNewRecord(isGuest, () => isGuest && probeAgain());

  return {
    /** Undefined until a probe has succeeded: only a false says that the customer has rated the product. */
    mayWrite: isKnown ? known : answer,
    isProbing: state === "loading",
    /** After a login or a change of the customer's rating. */
    probeAgain,
  };
}

/** Its answer is kept by the screen: the store's flags are cleared by the screen before, which leaves late. */
function probe(productCode: string, keepsList: boolean): SharedRequest<boolean> {
  return async (dispatch, getState) => {
    const outcome = await dispatch(getRatingsOptions(productCode));
    if (outcome.state !== "done") return outcome;

    const { isAllowedGetMethod, isAllowedPostMethod, ratingsProductCode } = getState().sharedRatings;
    const hasList = keepsList && ratingsProductCode === productCode;
    // What the answer leaves open is tried: the back end has the last word.
    if (isAllowedGetMethod !== false && !hasList) void dispatch(getRatings(productCode));
    return { state: "done", answer: isAllowedPostMethod !== false };
  };
}
