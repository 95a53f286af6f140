/*
 * Turns an area typed by the customer into a number of packages, a delivery amount and a price.
 * The outer component reads the error of the last calculation from the store and hands it to the
 * form, which holds the typed text. A changed text or a released key restarts a timer in the view,
 * and when it runs out the calculation is dispatched. The result returns through the store to the
 * block below the field, which checks whether it belongs to the product and text now shown. The
 * form instance is written into a ref of the parent, so code outside can reach it.
 */
import {
  calculateUnitBasedData,
  clearCalculatedUnitBasedData,
} from "@app/actions/product/calculateUnitBasedData";
import { FormattedPrice } from "@app/components/common/FormattedPrice";
import Message from "@app/components/common/Message";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import { calculationSelector } from "@app/selectors/product";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { formatNumber } from "@app/utils/formatutils";
import { textOf } from "@core/forms/fieldTexts";
import type { FormInstance } from "@core/forms/formInstance";
import { useAppContext } from "@core/react/AppContext";
import { valueAt } from "@core/values/valueAt";
import valdra from "@valdra/valdra";
import { type KeyboardEvent, type RefObject, useCallback, useEffect, useState } from "react";

interface PriceCalculationProps {
  productCode: string;
  /** Receives the form; the buttons book through it. */
  form: RefObject<FormInstance | null>;
}

/** Milliseconds without a key after which the area counts as typed. */
const TYPING_PAUSE = 500;

/** Asks for the area that the customer needs, and shows the packages that cover it. */
export default function PriceCalculation({ productCode, form }: PriceCalculationProps) {
  // While a calculation runs the error counts as gone, so the message of the earlier one does not
  // stand beside an amount that is still being worked out.
  const error = useAppSelector(({ product }) =>
    product.calculatedUnitBasedDataLoading ? null : product.calculatedUnitBasedDataError,
  );
  // React calls a callback ref with null and then with the instance when its identity changes.
  // Keeping the identity avoids form.current being null in between at each render.
  const formRef = useCallback(
    (instance: FormInstance | null) => {
      form.current = instance;
    },
    [form],
  );
  return (
    <PriceCalculationForm
      formName="priceCalculation"
      disableOnBlurValidation
      {...{ productCode, form, formRef, error }}
    />
  );
}

/**
 * Created once for the module. Created inside a component, it would be a new type at each render,
 * and the typed text would be lost with the remount.
 */
const PriceCalculationForm = createForm({
  fields: ["neededAmount"],
  validationSchema: () => ({ neededAmount: valdra.custom().number().required() }),
})(PriceCalculationView);

function PriceCalculationView({
  productCode,
  form,
  fields,
  onSubmit,
}: PriceCalculationProps & FormViewProps<"neededAmount">) {
  const dispatch = useAppDispatch();
  // Stays text, for the request and the lookup of its result have to use the same value.
  const amount = textOf(fields.neededAmount.value);
  // The count itself means nothing; its change restarts the effect below when the text is still
  // the same.
  const [keys, setKeys] = useState(0);
  // Memoized because the effect depends on it: a new function at each render would restart the
  // pause each time.
  const clearError = useCallback(() => form.current?.setFieldState("neededAmount", { error: null }), [form]);

  // Follows the text and not only the keys, for an area can also be pasted.
  // biome-ignore lint/correctness/useExhaustiveDependencies(keys): any key asks again, as after a lost answer
  useEffect(() => {
    // An emptied field clears the result at once, without the pause. The void makes the effect
    // return undefined, as React takes a returned value for a cleanup function.
    if (!amount) return void dispatch(clearCalculatedUnitBasedData());
    // With the last changes at 0, 200 and 400 ms, the first two timers are cleared and one request
    // leaves at 900 ms, for the final text.
    const pause = setTimeout(() => {
      clearError();
      dispatch(calculateUnitBasedData(productCode, amount));
    }, TYPING_PAUSE);
    // Also runs on unmount, so leaving the screen within the pause sends nothing.
    return () => clearTimeout(pause);
  }, [productCode, amount, keys, clearError, dispatch]);

  function onAmountNeededInputKeyUp({ key }: KeyboardEvent) {
    // It only brings the focus here.
    if (key === "Tab") return;
    form.current?.getValidationErrors();
    setKeys(keys + 1);
  }

  return (
    <form data-tracking-scope="Pricecalculation" onSubmit={onSubmit}>
      <Message tagName="p" className="pricecalculation__advice" code="product.detail.pricecalc.advice" />
      <LocalizableField
        type="tel"
        label="form.label.pricecalcAmountNeeded"
        placeholder="form.placeholder.pricecalcAmountNeeded"
        suffixLabel="pricecalc.squaremeter"
        autoComplete="off"
        required
        allowedPattern={/^\d{1,4}$/}
        field={{ ...fields.neededAmount, maxLength: 4 }}
        onKeyPress={onAmountNeededInputKeyPress}
        onKeyUp={onAmountNeededInputKeyUp}
        onClear={clearError}
      />
      <Packages productCode={productCode} amount={amount} />
    </form>
  );
}

/** The last result stays in view, paler, until the next one has come. One that was lost is not zero. */
function Packages({ productCode, amount }: { productCode: string; amount: string }) {
  const { config } = useAppContext();
  const last = useAppSelector(({ product }) => product.calculatedUnitBasedData);
  // Reduced to a flag, so that a new result object alone does not cause a render.
  const isCurrent = useAppSelector((state) => Boolean(calculationSelector(state, productCode, amount)));
  const isLost = useAppSelector(({ product }) => valueAt(product.calculatedUnitBasedDataError, "unanswered"));
  // A result of another product is dropped and zeros are shown. One for another area of the same
  // product stays: with 10 calculated and 12 typed, the figures for 10 remain and the block is
  // marked busy.
  const shown = last.productCode === productCode ? last : undefined;

  return (
    <div className="pricecalculation__result" role="status" aria-busy={Boolean(shown) && !isCurrent}>
      {!isLost && (
        <>
          <div>
            <Message code="product.detail.pricecalc.amountofpackages" /> <b>{shown?.packageAmount ?? 0}</b>
          </div>
          <div>
            <Message code="product.detail.pricecalc.deliveryamount" />{" "}
            <b>
              {formatNumber(config, shown?.deliveryAmount ?? 0, 2, true)}{" "}
              <Message code="pricecalc.squaremeter" />
            </b>
          </div>
          <FormattedPrice className="pricecalculation__price" value={shown?.price ?? 0} />
        </>
      )}
    </div>
  );
}

/** Lets only digits through. */
function onAmountNeededInputKeyPress(event: KeyboardEvent) {
  // Pasting with Ctrl+V arrives with the key "v", which the digit test alone would block.
  const isShortcut = event.ctrlKey || event.metaKey;
  // The pattern matches a single character, so "e" or "," is stopped, while named keys such as
  // "Enter" or "Backspace" are longer and pass.
  if (/^\D$/.test(event.key) && !isShortcut) event.preventDefault();
}
