import { type AppRequest, read } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { checkout } from "@app/api/checkout";
import type { AppThunk } from "@app/reducer/reducers";
import { isOptileSessionInitialized, setOptileSessionInitialized } from "@app/utils/amazonPayStorage";
import { removeAccessTokenFromAddress } from "@app/utils/amazonPayToken";
import { createAmazonPayProviderRequest } from "@app/utils/checkoututils";
import type { ProviderRequest } from "@core/checkout/CheckoutContent";
import type { Failure } from "@core/requests/outcome";
import { storage } from "@core/storage/storage";

/** Has the back end fetch what the customer has chosen in the wallet's widgets. Every step does before it goes on. */
export function getOptileExpress(): AppRequest {
  return read({
    type: actiontypes.GET_OPTILE_EXPRESS,
    send: ({ config }) => checkout(config).getOptileExpress(),
  });
}

export function postOptileExpress(request: ProviderRequest): AppRequest {
  return write({
    type: actiontypes.UPDATE_OPTILE_EXPRESS,
    send: ({ config }) => checkout(config).postOptileExpress(request),
    beforeSuccess: () => setOptileSessionInitialized(storage),
  });
}

function setOptileProviderRequest(request: ProviderRequest) {
  return { type: actiontypes.SET_OPTILE_PROVIDERREQUEST, data: request };
}

/** Tells the back end of a login at the wallet, once. Resolves with the failure, if there was one. */
export function openExpressSession(
  fragment: string,
  orderReferenceId: string,
): AppThunk<Promise<Failure | undefined>> {
  return async (dispatch) => {
    const request = createAmazonPayProviderRequest(fragment, orderReferenceId);
    dispatch(setOptileProviderRequest(request));
    let failure: Failure | undefined;
    if (!isOptileSessionInitialized(storage)) ({ failure } = await dispatch(postOptileExpress(request)));
    // After a failed post the fragment stays: a reload posts it again.
    if (isOptileSessionInitialized(storage)) removeAccessTokenFromAddress();
    return failure;
  };
}
