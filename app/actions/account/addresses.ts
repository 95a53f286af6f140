/*
 * Reads and changes the customer's address book. Each exported function builds a request for the
 * account API and passes it through read or write, wrapped in forCustomer. Both reads wait for
 * savesEnded before they ask the back end, and a change of defaults that was only partly stored
 * leads to a new read of the book.
 */
import { type AppRequest, read } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { type AddressRequest, account } from "@app/api/account";
import type { RootState } from "@app/reducer/reducers";
import type { AccountAddressBook, DefaultAddressChange, StoredAddress } from "@core/account/types";
import type { FieldValues } from "@core/forms/fieldState";
import { forCustomer } from "./forCustomer";
import { savesEnded } from "./savesEnded";

export function getAddresses(): AppRequest<AccountAddressBook> {
  return forCustomer((dispatch) => {
    async function send({ config }: RootState) {
      // The wait sits inside send, so it belongs to the request itself. Asked earlier, the back
      // end could answer with a book from before a save.
      await dispatch(savesEnded);
      return account(config).getAddresses();
    }
    return dispatch(read({ type: actiontypes.REQUEST_ADDRESSES, send }));
  });
}

/** One address with its default flags; the back end only gives the whole book. */
export function getAddress(id: string): AppRequest<StoredAddress> {
  return forCustomer((dispatch) => {
    async function send({ config }: RootState) {
      await dispatch(savesEnded);
      const book = await account(config).getAddresses();
      const address = book.addresses?.find((stored) => stored.id === id);
      // An unknown id and a book without addresses both end here, as a rejection with the status
      // of a missing page.
      if (!address) return Promise.reject({ status: 404 });
      return {
        ...address,
        defaultShippingAddress: book.defaultShippingAddress === id,
        defaultPaymentAddress: book.defaultPaymentAddress === id,
      };
    }
    return dispatch(read({ type: actiontypes.GET_ADDRESS, send }));
  });
}

export function addAddressData(request: AddressRequest): AppRequest {
  return forCustomer(
    write({
      type: actiontypes.ADD_ADDRESS,
      entry: request,
      eachCounts: true,
      send: ({ config }) => account(config).addAddress(request),
      failureShownBy: "form",
      successNotice: { title: "checkout.addAddress.title", text: "tarifo.change.confirmtext" },
    }),
  );
}

/** Takes the form's values together with the address's id. */
export function updateAddress(values: FieldValues & { id: string }): AppRequest<StoredAddress> {
  // Separates the default flags from the address. The values { id: "a", lastname: "X",
  // defaultPaymentAddress: true } are sent with the flag and id "a" at the top and { id: "a",
  // lastname: "X", addressModelPk: "a" } as the address.
  const { defaultShippingAddress, defaultPaymentAddress, defaultTarifcardAddress, ...address } = values;
  const request = {
    defaultShippingAddress,
    defaultPaymentAddress,
    defaultTarifcardAddress,
    id: address.id,
    address: { ...address, addressModelPk: address.id },
  };
  return forCustomer(
    write({
      type: actiontypes.UPDATE_ADDRESS,
      key: address.id,
      entry: request,
      send: ({ config }) => account(config).updateAddress(request),
      failureShownBy: "form",
    }),
  );
}

/** Sends the changes one after the other. */
export function updateDefaultAddress(
  changes: DefaultAddressChange | DefaultAddressChange[],
  failureShownBy?: "screen",
): AppRequest<StoredAddress[]> {
  return forCustomer(async (dispatch) => {
    // Kept outside send so that it can still be read after a failure: if the second of two changes
    // is refused, it holds one answer.
    const answers: StoredAddress[] = [];
    async function send({ config }: RootState) {
      // A single change and a list are treated alike. The first refusal ends the loop, and later
      // changes are not sent.
      for (const change of [changes].flat()) answers.push(await account(config).updateAddress(change));
      return answers;
    }

    const outcome = await dispatch(
      write({ type: actiontypes.UPDATE_DEFAULT_ADDRESS, entry: changes, send, failureShownBy }),
    );
    // Half of the change is stored, so the book that is held names defaults that the back end no longer has.
    if (outcome.state === "failed" && answers.length > 0) await dispatch(getAddresses());
    // Callers get the outcome of the write, whatever the reload brought.
    return outcome;
  });
}
