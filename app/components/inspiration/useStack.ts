import { getInspirations } from "@app/actions/themes";
import { getWishlist } from "@app/actions/wishlist/wishlist";
import { createWishlistQueue } from "@app/actions/wishlist/wishlistQueue";
import { useFailureDialog } from "@app/components/error/useFailureDialog";
import type { RootState } from "@app/reducer/reducers";
import { useAppDispatch } from "@app/store/hooks";
import type { ListingProduct } from "@core/product/types";
import { useLoad } from "@core/requests/useLoad";
import { differenceBy } from "es-toolkit";
import { useMemo, useState } from "react";
import { useStore } from "react-redux";
import type { Choice, Offset } from "./swipeRules";

export interface Card {
  product: ListingProduct;
  /** Where it flies, once it has been decided on. */
  flight?: Offset;
}

/** Milliseconds that a card flies before the next takes its place. */
const FLIGHT_TIME = 100;

/** The products of a theme that are not on the wish list yet, the top card first. */
export function useStack(themeCode: string) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  useLoad(getWishlist());
  const { answer, failure, state } = useLoad(getInspirations(themeCode));
  useFailureDialog(failure?.unanswered ? failure : undefined);

  const [enqueue] = useState(() => createWishlistQueue(dispatch));
  const [flights, setFlights] = useState<Offset[]>([]);
  const [goneCount, setGoneCount] = useState(0);
  // Against the wish list of this moment: later it grows by the very cards that are flying.
  const products = useMemo(() => {
    const { entries = [] } = store.getState().wishlist.wishlistData;
    return differenceBy(answer?.products ?? [], entries, ({ code }) => code);
  }, [answer, store]);

  /** Decides on the first card that is not flying yet. */
  function decide(choice: Choice, flight: Offset) {
    const product = products[flights.length];
    if (!product) return;
    if (choice === "addtowishlist") enqueue(product);
    setFlights([...flights, flight]);
    setTimeout(() => setGoneCount((count) => count + 1), FLIGHT_TIME);
  }

  const cards = products.map((product, place): Card => ({ product, flight: flights[place] }));
  return { cards: cards.slice(goneCount), isLoading: state === "loading", decide };
}
