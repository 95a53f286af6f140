import { addToCart, type CartAddition } from "@app/actions/cart/addToCart";
import { calculateUnitBasedData } from "@app/actions/product/calculateUnitBasedData";
import { addToReservation } from "@app/actions/reservation/reservationCart";
import { addToWishlist } from "@app/actions/wishlist/wishlist";
import type { RootState } from "@app/reducer/reducers";
import { calculationSelector } from "@app/selectors/product";
import { useAppDispatch } from "@app/store/hooks";
import { redirectTo } from "@app/utils/historyutils";
import { showCartButton } from "@app/utils/productutils";
import type { FieldValues } from "@core/forms/fieldState";
import type { FormInstance } from "@core/forms/formInstance";
import type { ProductRecord, UnitBasedData } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import type { Outcome } from "@core/requests/outcome";
import type { Location } from "history";
import { type ChangeEvent, useRef, useState } from "react";
import { useStore } from "react-redux";
import { useConfigurator } from "./useConfigurator";

export type ProductActions = ReturnType<typeof useProductActions>;

/** What the buttons of the product screen do. Until the product of the address is there, they do nothing. */
export function useProductActions(product: ProductRecord | undefined, location: Location) {
  const { config, history } = useAppContext();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const priceCalculationForm = useRef<FormInstance>(null);
  const [chosenQuantity, setQuantity] = useState(1);

  /** The choice outlives a change of the variant, but never counts for more than the select shows. */
  function quantityOf(shown: ProductRecord) {
    const largest = (showCartButton(config, shown) && shown.maxOrderableAmount) || 1;
    return Math.min(chosenQuantity, largest);
  }

  const unfinished = useRef<CartAddition>(undefined);
  function putIntoCart(addition: CartAddition) {
    unfinished.current = addition;
    function onEnded({ failure }: Outcome) {
      if (!failure?.unanswered) unfinished.current = undefined;
    }
    void dispatch(addToCart(addition, "addtocart", true, history, onEnded));
  }

  /** Who tries again on this page, or opens the brand's terms again, means the piece that they have configured. */
  const lostConfigurationOf = ({ code }: ProductRecord) =>
    unfinished.current?.product.code === code ? unfinished.current.configuredId : undefined;

  const configurator = useConfigurator(product, location, (configured, configuredId) =>
    putIntoCart({ product: configured, quantity: quantityOf(configured), configuredId }),
  );

  /**
   * Books only what has been worked out for this product and for the area that stands in the field. Where that was
   * lost, it is worked out anew, for the customer to see before they book it.
   */
  function withCalculation({ code }: ProductRecord, book: (calculation: UnitBasedData) => void) {
    function onPriceCalculationSubmit({ neededAmount }: FieldValues) {
      const area = String(neededAmount);
      const calculation = calculationSelector(store.getState(), code, area);
      if (calculation?.productUnitBasedAmount) return book(calculation);
      if (calculation || store.getState().product.calculatedUnitBasedDataLoading) return;
      priceCalculationForm.current?.setFieldState("neededAmount", { error: null });
      void dispatch(calculateUnitBasedData(code, area));
    }
    priceCalculationForm.current?.onSubmit(null, onPriceCalculationSubmit);
  }

  const onceLoaded = (act: (product: ProductRecord) => void) => () => product && act(product);

  return {
    quantityOf,
    onUpdateProductsAmount: ({ target }: ChangeEvent<HTMLSelectElement>) => setQuantity(Number(target.value)),
    priceCalculationForm,
    isOpeningConfigurator: configurator.isOpening,
    onConfiguratorTap: onceLoaded((product) => {
      // Who comes back from there without another piece wants the plain one.
      unfinished.current = undefined;
      void configurator.onConfiguratorTap(product);
    }),

    onCartTap: onceLoaded((product) => {
      if (!product.productUnitDiffersToPriceUnit)
        return putIntoCart({
          product,
          quantity: quantityOf(product),
          configuredId: lostConfigurationOf(product),
        });
      withCalculation(product, ({ productUnitBasedAmount: quantity, packageAmount }) => {
        const price = product.defaultUnitBasedCalculationData?.price;
        putIntoCart({ product, quantity, trackingData: { packageAmount, price } });
      });
    }),

    onReservationTap: onceLoaded((product) => {
      const reserve = (quantity?: number) =>
        void dispatch(addToReservation({ product, quantity }, "addtoreservation"));
      if (!product.productUnitDiffersToPriceUnit) return reserve();
      withCalculation(product, ({ productUnitBasedAmount }) => reserve(productUnitBasedAmount));
    }),

    onWishlistTap: onceLoaded((product) => dispatch(addToWishlist(product, "addtowishlist"))),

    onAppointmentTap: onceLoaded(({ timendoMasterId, code }) =>
      redirectTo(history, ["timendo/pds", timendoMasterId, code].filter(Boolean).join("/")),
    ),
  };
}
