/*
 * Decides which buttons a product gets and how prominent they look. The conditions combine
 * properties of the product with what the configuration supports, so a button can be absent for
 * either reason. The component has no state: taps go to the actions object of the caller, and the
 * quantity on show is read back from it. Two results, whether there is a cart button and whether
 * the product is sold by area, affect more than one button and are therefore worked out first.
 */
import { Button } from "@app/components/common/Button";
import { AddToCartButton } from "@app/components/product/AddToCartButton";
import { AmountSelectField } from "@app/components/product/AmountSelectField";
import { showCartButton } from "@app/utils/productutils";
import type { ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";
import type { ProductActions } from "./useProductActions";
import "./ProductButtons.css";

interface ProductButtonsProps {
  product: ProductRecord;
  /**
   * Both source and target of the quantity: quantityOf supplies the value of the amount field, and
   * onUpdateProductsAmount receives the change. The new amount appears once the caller renders
   * again.
   */
  actions: ProductActions;
}

/** The ways to a product: configurator, cart, advice, wish list and reservation. */
export function ProductButtons({ product, actions }: ProductButtonsProps) {
  const { config } = useAppContext();
  // Such a product gets no amount field, as its quantity comes from the typed area, and no wish
  // list button. Cart and reservation remain possible.
  const isByArea = product.productUnitDiffersToPriceUnit;
  // Also sets the look of the consultation button: beside a cart button it is tertiary, without
  // one it becomes the main action.
  const hasCart = showCartButton(config, product, true);
  // False when isVok is set. clsx skips false, so the wish list and reservation buttons then keep
  // just their own classes.
  const sisterLook = !config.isVok && "btn--full btn--tertiary";

  return (
    <div className="productdetail__buttons">
      {product.configurable && config.supports("configurator") && (
        <div id="productConfigurator" data-tracking-scope="product-configurator">
          <Button
            useATag={false}
            id="productConfiguratorButton"
            className={clsx("btn btn--configurator btn--full", config.isPllr && "btn--secondary")}
            text="product.detail.configureProduct"
            value="openConfigurator"
            dataTrackingScope="open"
            dataTrackingCode={product.productConfiguratorData?.configurationSystemId || "1"}
            onClick={actions.onConfiguratorTap}
          />
        </div>
      )}
      {hasCart && (
        <div className="btn-cart-content">
          {!isByArea && (
            <div className="select-wrapper">
              <AmountSelectField
                classNames="amount-select select-wrapper select-product-no"
                entry={{ quantity: actions.quantityOf(product) }}
                maxAmount={product.maxOrderableAmount}
                onChange={actions.onUpdateProductsAmount}
              />
            </div>
          )}
          <AddToCartButton onClick={actions.onCartTap} />
        </div>
      )}
      {product.consultationShown && (
        <div className="btn-consultation-wrapper">
          <Button
            useATag={false}
            className={clsx("btn btn--consultation btn--full", hasCart ? "btn--tertiary" : "btn--action")}
            text="product.productDetails.consultingDate"
            onClick={actions.onAppointmentTap}
          />
        </div>
      )}
      <div className="buttons">
        {!product.schnaeppchen && !isByArea && config.supports("wishlist") && (
          <Button
            useATag={false}
            className={clsx("btn btn--wishlist", sisterLook)}
            text="product.detail.addToWishlist"
            dataTrackingScope="addToWishlist"
            onClick={actions.onWishlistTap}
          />
        )}
        {product.reserveable && config.supports("reservation") && (
          <Button
            useATag={false}
            className={clsx("btn btn--reservation", sisterLook)}
            text="product.detail.addToReservation"
            dataTrackingScope="addToReservation"
            onClick={actions.onReservationTap}
          />
        )}
      </div>
    </div>
  );
}
