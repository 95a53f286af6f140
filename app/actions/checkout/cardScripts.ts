import { type AppRequest, read } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import type { DataStorage } from "@core/checkout/cardStorage";
import { runScript } from "@core/scripts/loadScript";

export function initializeQmore(address: string): AppRequest<string> {
  return read({
    type: actiontypes.INITIALIZE_QMORE,
    send: () => runCardScript(address, "QMore initialization error"),
  });
}

/** The script builds its form from the element that is in the page when it runs. */
export function initializeGPN(address: string): AppRequest<string> {
  return read({
    type: actiontypes.INITIALIZE_GPN,
    send: () => runCardScript(address, "GPN initialization error"),
  });
}

/**
 * Has the provider keep the card of its frame, however long that takes, unless the customer gives it up. All that the
 * shop learns of the card is made anonymous.
 */
export function storeCreditCardData(dataStorage: DataStorage, givenUp: AbortSignal): AppRequest<object> {
  return write({
    type: actiontypes.STORE_CREDITCARD_DATA,
    send: () =>
      new Promise<object>((resolve, reject) => {
        givenUp.addEventListener("abort", reject);
        dataStorage.storeCreditCardInformation(null, (response) => {
          if (response.getStatus() === 0) resolve(response.getAnonymizedPaymentInformation());
          else
            reject({
              errors: response.getErrors().map(({ consumerMessage }) => ({ message: consumerMessage })),
            });
        });
      }),
    failureShownBy: "caller",
  });
}

async function runCardScript(address: string, error: string): Promise<string> {
  if (!address) throw { error };
  const script = await runScript(address).catch(() => Promise.reject({ error }));
  // What it has defined stays.
  script.remove();
  return address;
}
