/*
 * Gathers the ways to pay that the payment step can show. The available modes are filtered by what
 * the orchestration service lists, then handed to one hook for each mode that needs a form or
 * frame; the others get a plain submit. The result keeps the order of the available modes and
 * leaves out those whose hook has nothing to offer yet.
 */
import { setOptilePaymentOption } from "@app/actions/checkout/optile";
import { getAvailablePaymentModes } from "@app/selectors/payment";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { PaymentMode } from "@core/checkout/PaymentMode";
import type { OptionSetting, PaymentOption } from "./PaymentOption";
import { Surcharge } from "./Surcharge";
import { useInvoiceOption } from "./useInvoiceOption";
import { useOptileCardOption } from "./useOptileCardOption";
import { checkEnabledPayment, linksOf, useOptileNetworks } from "./useOptileNetworks";
import { useQmoreCardOption } from "./useQmoreCardOption";
import { useSendStepData } from "./useSendStepData";
import { useTrustPayOption } from "./useTrustPayOption";

/** The modes that can be used now, each with what it needs. The wallet takes the place of them all. */
export function usePaymentOptions(openOption?: string): PaymentOption[] {
  const dispatch = useAppDispatch();
  const sendStepData = useSendStepData();
  const available = useAppSelector(getAvailablePaymentModes);

  const offered = openOption === "amazonpay" ? [] : available.filter(({ code }) => code !== "amazonpay");
  const networks = useOptileNetworks(offered);
  // Cash on delivery skips the check, so it stays on offer even if the service doesn't list its
  // network.
  const modes = offered.filter((mode) => mode.code === "ondelivery" || checkEnabledPayment(mode, networks));

  const getPaymentModeOptions = (code: string) => modes.find((mode) => mode.code === code);
  // The mode is undefined when it is not on offer. The hooks below are still called with it, since
  // React needs the same hooks in the same order on each render; they answer with undefined.
  const settingOf = (code: string): OptionSetting => ({
    mode: getPaymentModeOptions(code),
    networks,
    isOpen: code === openOption,
  });
  const qmoreCard = useQmoreCardOption(settingOf("creditcard"));
  const optileCard = useOptileCardOption(settingOf("creditcard"));
  const invoice = useInvoiceOption(settingOf("invoice"));
  const trustPay = useTrustPayOption(settingOf("trustpay"));

  /** The summary follows the post, whatever the orchestration service answers. */
  function submitPlain(mode: PaymentMode) {
    const operation = linksOf(mode, networks)?.operation;
    // Not awaited, so a slow or failed answer can't hold up the post, which opens the summary
    // itself.
    if (operation) void dispatch(setOptilePaymentOption(operation));
    void sendStepData({ paymentMethod: mode.code });
  }

  function optionOf(mode: PaymentMode): PaymentOption | undefined {
    const submit = () => submitPlain(mode);
    switch (mode.code) {
      case "creditcard":
        // Both card hooks get the same setting. The first yields undefined until its data storage
        // exists; the second does so for a mode that isn't the orchestration service's.
        return qmoreCard ?? optileCard;
      case "invoice":
        return invoice;
      case "trustpay":
        return trustPay;
      case "ondelivery":
        return { mode, content: <Surcharge mode={mode} />, submit };
      default:
        return { mode, submit };
    }
  }

  // An empty array adds nothing in flatMap, so a mode without an option drops out.
  return modes.flatMap((mode) => optionOf(mode) ?? []);
}
