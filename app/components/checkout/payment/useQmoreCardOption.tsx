/*
 * Offers a card payment whose data is typed into a provider's frame. The script is loaded first,
 * and a data storage made from it builds the frame once the option is open. On submit the storage
 * is asked to keep the card, and only after that succeeds is the step posted, which leads to the
 * summary. While the storage is silent, useCardFrame may offer to load the frame anew, which gives
 * up the pending attempt.
 */
import { initializeQmore, storeCreditCardData } from "@app/actions/checkout/cardScripts";
import { showError } from "@app/actions/showError";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { createDataStorage, type DataStorage } from "@core/checkout/cardStorage";
import { useLoad } from "@core/requests/useLoad";
import { useEffect, useMemo, useRef } from "react";
import { CARD_FRAME_ID, type OptionSetting, type PaymentOption } from "./PaymentOption";
import { showStepError } from "./showStepError";
import { useCardFrame } from "./useCardFrame";
import { useRoad } from "./useRoad";
import { useSendStepData } from "./useSendStepData";

/** A card that the data storage QMore takes in a frame of its own; offered once its script is there. */
export function useQmoreCardOption({ mode, isOpen }: OptionSetting): PaymentOption | undefined {
  const dispatch = useAppDispatch();
  const dataStorage = useDataStorage(mode?.pgProvider === "WIRECARD");
  const sendStepData = useSendStepData();
  const { take, isWanted } = useRoad(isOpen);
  const { frameKey, notice, startWaiting, stopWaiting } = useCardFrame();
  // This return must stay below the hooks, whose number may not change between renders.
  if (!mode || !dataStorage) return undefined;

  async function storeCard(dataStorage: DataStorage) {
    const givenUp = new AbortController();
    // The callback runs when the customer loads the frame anew or leaves the page, so an answer
    // for the discarded frame no longer counts.
    startWaiting(() => givenUp.abort());
    const outcome = await dispatch(storeCreditCardData(dataStorage, givenUp.signal));
    // Loading anew has already reset the waiting and its notice, so an attempt given up touches
    // neither and posts nothing.
    if (givenUp.signal.aborted) return;
    stopWaiting();
    if (!isWanted()) return;
    showStepError(outcome);
    if (outcome.state === "done") await sendStepData({ paymentMethod: "creditcard" });
  }

  return {
    mode,
    content: (
      <>
        <CardBlock key={frameKey} dataStorage={dataStorage} isOpen={isOpen} />
        {notice}
      </>
    ),
    hasFields: true,
    // A second press while a card is being stored is ignored by take.
    submit: () => take(() => storeCard(dataStorage)),
  };
}

function useDataStorage(isNeeded: boolean): DataStorage | undefined {
  const address = useAppSelector(({ checkout }) => (isNeeded && checkout.qmoreJavascriptUrl) || undefined);
  const isQMoreInitialized = useAppSelector(
    ({ checkout }) => checkout.qmoreInitializedJavascriptUrl === address,
  );
  // Loads only while the address is known and its script isn't the one already initialized; false
  // asks for nothing.
  const { failure } = useLoad(address && !isQMoreInitialized ? initializeQmore(address) : false, address);
  useEffect(() => {
    if (failure) showError("error.title.default");
  }, [failure]);
  // One storage lasts across renders. A new one would make the effect in CardBlock run again.
  return useMemo(() => (isQMoreInitialized ? createDataStorage() : undefined), [isQMoreInitialized]);
}

/** What is inside belongs to the provider. */
function CardBlock({ dataStorage, isOpen }: { dataStorage: DataStorage; isOpen: boolean }) {
  const block = useRef<HTMLDivElement>(null);
  useEffect(
    function createIframe() {
      // The provider fills the div outside React, so its child nodes tell whether a frame is
      // there: closing and reopening the option keeps what was typed. A new key mounts an empty
      // div, and the frame is built again.
      if (isOpen && !block.current?.hasChildNodes())
        dataStorage.buildIframeCreditCard(CARD_FRAME_ID, "100%", "40rem");
    },
    [isOpen, dataStorage],
  );
  return <div ref={block} id={CARD_FRAME_ID} />;
}
