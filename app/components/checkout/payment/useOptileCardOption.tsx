import { isWebAddress } from "@app/actions/checkout/payment/providerPage";
import { showError } from "@app/actions/showError";
import { getAcceptedCreditcard, getOptilePaymentOption, isOptileProvider } from "@app/utils/checkoututils";
import type { PaymentNetwork } from "@core/checkout/PaymentNetwork";
import { valueAt } from "@core/values/valueAt";
import { useRef } from "react";
import { originOf, useWindowMessages } from "../windowMessages";
import { CARD_FRAME_ID, type OptionSetting, type PaymentOption } from "./PaymentOption";
import { useCardFrame } from "./useCardFrame";
import { useRoad } from "./useRoad";
import { useSendStepData } from "./useSendStepData";

/** A card in the frame of the orchestration service. The shop asks the frame to hand it in, and never sees it. */
export function useOptileCardOption({ mode, networks, isOpen }: OptionSetting): PaymentOption | undefined {
  const frame = useRef<HTMLIFrameElement>(null);
  const wasAsked = useRef(false);
  const sendStepData = useSendStepData();
  const { isWanted } = useRoad(isOpen);
  const { frameKey, notice, startWaiting, stopWaiting } = useCardFrame();
  const source = cardLinkOf(networks);

  useWindowMessages(function checkValidationResponse({ source: sender, origin, data }) {
    const isFromFrame = sender && sender === frame.current?.contentWindow && origin === originOf(source);
    if (!isFromFrame || !wasAsked.current) return;
    if (valueAt(data, "type") !== "operation_response_event") return;
    stopWaiting();
    if (!isWanted()) return;
    if (valueAt(data, "response.interaction.code") === "PROCEED")
      void sendStepData({ paymentMethod: "creditcard" });
    else showError("error.title.default");
  });

  function submit() {
    const origin = originOf(source);
    if (!origin) return showError("error.title.default");
    wasAsked.current = true;
    frame.current?.contentWindow?.postMessage({ type: "payment_action" }, origin);
    startWaiting();
  }

  if (!mode || !isOptileProvider(mode)) return undefined;
  return {
    mode,
    content: (
      <>
        <iframe
          key={frameKey}
          ref={frame}
          id={CARD_FRAME_ID}
          title={mode.name}
          src={source}
          // Once open it is needed, also where the customer has scrolled past it.
          loading={isOpen ? "eager" : "lazy"}
        />
        {notice}
      </>
    ),
    hasFields: true,
    submit,
  };
}

/** The link is that of one kind of card; so changed, the frame takes every kind and tells them apart itself. */
function cardLinkOf(networks: PaymentNetwork[] | null): string | undefined {
  const link = getOptilePaymentOption("CREDIT_CARD", networks)?.links?.iFrame;
  if (!link || !isWebAddress(link)) return undefined;
  return link.replace(/&network=\w+/g, () => `&smartSwitch=true&networks=${getAcceptedCreditcard(networks)}`);
}
