/*
 * Shows the wishlist from the store, loads it when needed and offers to buy or delete all of it.
 * WishlistOverview reads entries, loading and error from the store and hands the entries to the
 * button bar and the list. Changes go out as dispatched actions and come back through the store,
 * so there is no local copy to keep in step. Deleting everything is confirmed in a dialog first,
 * while buying is dispatched at once.
 */
import { openModalOnPage } from "@app/actions/openModalOnPage";
import { addToCartWishlist } from "@app/actions/wishlist/addToCartWishlist";
import { deleteWishlistEntries, getWishlist } from "@app/actions/wishlist/wishlist";
import { BasketPage } from "@app/components/cart/BasketPage";
import { useEndedSession } from "@app/components/cart/useEndedSession";
import { Button } from "@app/components/common/Button";
import { Headline } from "@app/components/common/Headline";
import { LoadFailure } from "@app/components/common/LoadFailure";
import Message from "@app/components/common/Message";
import { FailureText } from "@app/components/error/FailureText";
import { usePageView } from "@app/components/page/usePageView";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { showCartButton } from "@app/utils/productutils";
import type { ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import clsx from "clsx";
import { WishlistEntryList } from "./WishlistEntryList";
import "./WishlistOverview.css";

export default function WishlistOverview() {
  const { locale } = useAppContext();
  const dispatch = useAppDispatch();
  const { wishlistData, loading, error } = useAppSelector(({ wishlist }) => wishlist);
  const { entries = [] } = wishlistData;
  const title = locale.getMessage("wishlist.title");

  usePageView(true, { title, level0: title, level1: title });
  // A list already in the store is not loaded again unless its last request left an error. While a
  // request is running, false is passed instead of an action, so that a second one does not start
  // beside it.
  useLoad(!loading && (entries.length === 0 || error !== null) && getWishlist());
  useEndedSession(loading);

  // An error without an answer offers a retry, any other one shows its text, and entries from
  // before stay visible below either. The text for an empty list needs no entries, no loading and
  // no error; without the last condition a failed load would look like an empty wishlist.
  return (
    <BasketPage className="wishlist" loading={loading} metaData={{ title, bodyScope: "Wishlist" }}>
      <Headline type="h1" code="wishlist.title" borderBottom />
      <ButtonBar entries={entries} />
      {error?.unanswered && <LoadFailure className="empty-state" onRetry={() => dispatch(getWishlist())} />}
      {error && !error.unanswered && (
        <div className="wishlist__hint">
          <FailureText failure={error} />
        </div>
      )}
      <WishlistEntryList entries={entries} />
      {entries.length > 0 && <SaveHint />}
      {entries.length === 0 && !loading && !error && (
        <div className="empty-state">
          <Message tagName="p" code="wishlist.noFavoritesText" />
        </div>
      )}
    </BasketPage>
  );
}

function ButtonBar({ entries }: { entries: ProductRecord[] }) {
  const { config } = useAppContext();
  const dispatch = useAppDispatch();
  // One buyable product is enough to enable the button, which then passes on the whole list. An
  // empty list has none, so the button is disabled there as well.
  const hasBuyable = entries.some((product) => showCartButton(config, product));
  const isEmpty = entries.length === 0;

  // The callback keeps the entries as they were when the button was pressed, and these are what
  // gets deleted on confirmation.
  function askToDeleteAll() {
    const callback = () => dispatch(deleteWishlistEntries(entries));
    dispatch(openModalOnPage({ notificationType: "removeAllfromwishlist", callback }));
  }

  // Without the checkout feature the buy button is left out altogether, not just disabled;
  // deleting stays possible.
  return (
    <div className="wishlist__buttons" data-tracking-scope="Wishlist">
      {config.supports("checkout") && (
        <Button
          className={clsx(
            "btn",
            config.isVok ? "btn--outlined-red" : "btn--secondary",
            !hasBuyable && "btn--disabled",
          )}
          text="wishlist.buyAll"
          useATag={false}
          disabled={!hasBuyable}
          dataTrackingScope="buyAll"
          onClick={() => dispatch(addToCartWishlist(entries, "addAlltocart"))}
        />
      )}
      <Button
        className={clsx("btn", !config.isVok && "btn--tertiary", isEmpty && "btn--disabled")}
        text="wishlist.deleteAll"
        useATag={false}
        disabled={isEmpty}
        dataTrackingScope="deleteAll"
        onClick={askToDeleteAll}
      />
    </div>
  );
}

/** A visitor's list lasts only as long as the visit. */
function SaveHint() {
  const { config } = useAppContext();
  const loggedIn = useAppSelector(({ account }) => account.loggedIn);
  if (loggedIn) return null;
  return (
    <div className="wishlist__hint">
      <Message tagName="p" code="wishlist.footerText" />
      <Button
        className={clsx("btn btn--full", config.isSndr ? "btn--tertiary" : "btn--secondary")}
        text="wishlist.saveText"
        target="account"
      />
    </div>
  );
}
