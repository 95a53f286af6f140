/*
 * Lets the customer choose the store for one position, which the address names by the product code
 * in its path and the configuredId in its query. With a known postal code the screen sends a cart
 * change with zip and product code, and the stores come back as the subsidiaries of that position;
 * without one it loads the plain cart. Choosing a store sends another change and leads back to the
 * cart.
 */
import { getCartAction } from "@app/actions/cart/getCartAction";
import { updateCartEntry } from "@app/actions/cart/updateCart";
import { setPostalCodeAction } from "@app/actions/setPostalCodeAction";
import { Headline } from "@app/components/common/Headline";
import { LoadFailure } from "@app/components/common/LoadFailure";
import Message from "@app/components/common/Message";
import { useFailureDialog } from "@app/components/error/useFailureDialog";
import { usePageView } from "@app/components/page/usePageView";
import { PostalCodeSearch } from "@app/components/shop/PostalCodeSearch";
import { ShopList } from "@app/components/shop/ShopList";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { redirectTo } from "@app/utils/historyutils";
import type { Basket, CartEntry, EntryReference } from "@core/basket/Basket";
import { findEntry, referenceOf } from "@core/basket/entries";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { useRequest } from "@core/requests/hooks";
import { useLoad } from "@core/requests/useLoad";
import type { RouteProperties } from "@core/router/RouterContext";
import type { PostalCode } from "@core/stores/rememberedPostalCode";
import clsx from "clsx";
import { BasketPage } from "./BasketPage";
import { useKeptBasket } from "./useKeptBasket";
import { zipOf } from "./zipOf";

/** Where one position of the cart is picked up. */
export default function CartStoreSelection({ match, location }: Pick<RouteProperties, "match" | "location">) {
  const { config, locale, history } = useAppContext();
  const dispatch = useAppDispatch();
  const { cartContent, cartError, cartLoading, updateCartLoading } = useAppSelector(({ cart }) => cart);
  const postalCode = useAppSelector(({ common }) => common.postalCode);
  const productCode = match.params.productCode ?? "";
  const configuredId = new URLSearchParams(location.search).get("configuredId") ?? undefined;
  const entry = entryOf(useKeptBasket(cartContent), { productCode, configuredId });
  // Empty when the position is not found, when it has no subsidiaries and when it lists none. The
  // two flags below then decide between showing nothing yet, offering a retry and saying that
  // there are no stores.
  const stores = entry?.subsidiaries ?? [];
  const isLoading = cartLoading || updateCartLoading;
  const search = useRequest(updateCartEntry);
  // A search that got no answer has to count here, or it would pass for one that found no stores.
  const hasFailed = Boolean(cartError || search.outcome.failure);
  const title = locale.getMessage("cart.cartStoreSelection.title");

  usePageView(true, { title, level0: locale.getMessage("cart.carttracktitle"), level1: title });
  // Searches at once for a known postal code, unless a change of the cart is already running.
  useWhenShown(() => updateCartLoading || askForStoresNear(postalCode));
  // The plain load is needed only without a postal code, since the answer to a search brings the
  // cart as well.
  useFailureDialog(useLoad(!postalCode && getCartAction()).failure);

  // Sends nothing for null. The zip goes out as zipOf gives it: "12 34 5" becomes "1234 5", and
  // the number 8010 stays 8010.
  function askForStoresNear(place: PostalCode | null) {
    if (place) void search.run({ zip: zipOf(place), productCode });
  }

  // Takes the same way as the opening of the screen: the search if there is a postal code, else
  // the load.
  function loadAgain() {
    if (postalCode) askForStoresNear(postalCode);
    else void dispatch(getCartAction());
  }

  function chooseStore(selectedStoreCode: string) {
    // The id is taken from the position that was found and not from the address. If the address
    // names none and the cart holds shelf in configurations 1 and 2, "1" is sent; a plain product
    // sends an empty id.
    const configuredId = (entry && referenceOf(entry).configuredId) ?? "";
    void dispatch(
      updateCartEntry({ deliveryOption: "selfservice", productCode, selectedStoreCode, configuredId }),
    );
    // Does not wait for the answer, so the cart opens while the change is still running.
    redirectTo(history, "/cart");
  }

  const line = config.isVok ? "p" : "h4";
  return (
    <BasketPage loading={isLoading} metaData={{ title, bodyScope: "CartStoreSelection" }}>
      <Headline
        type={config.isSndr ? "h1" : "h2"}
        className="subsidiaries__title"
        code="cart.cartStoreSelection.title"
      />
      <PostalCodeSearch
        postalCode={postalCode}
        onPostalCodeSet={(found) => dispatch(setPostalCodeAction(found))}
        onPositionReceived={(_, found) => askForStoresNear(found)}
      />
      {stores.length > 0 && postalCode ? (
        <Message
          tagName={line}
          className={clsx("contentbox", config.isVok && "info-message")}
          code="cart.cartStoreSelection.successMessage"
          messageParams={[postalCode]}
        />
      ) : null}
      {stores.length === 0 && !isLoading && hasFailed && (
        <LoadFailure className="empty-state" onRetry={loadAgain} />
      )}
      {stores.length === 0 && !isLoading && !hasFailed && (
        <Message
          tagName={line}
          className="contentbox info-message"
          code="error.message.noSubsidiariesFound"
        />
      )}
      <ShopList shops={stores} onEntrySelected={chooseStore} />
    </BasketPage>
  );
}

/** An address that names no configuration means the plain product, or else its first configuration. */
function entryOf(cart: Partial<Basket>, reference: EntryReference): CartEntry | undefined {
  const entry = findEntry(cart, reference);
  // A configuration that is named but not in the cart ends here as undefined, so that no store is
  // chosen for another one by mistake. The search by product code alone is left for addresses
  // without an id.
  if (entry || reference.configuredId) return entry;
  return cart.entries?.find(({ product }) => product.code === reference.productCode);
}
