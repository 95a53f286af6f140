import { type AppRequest, outdate, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { product } from "@app/api/product";
import { subsidiaries } from "@app/api/subsidiaries";
import { convertDistance, prepareSubsidiaries } from "@app/utils/subsidiaryutils";
import type { Position } from "@core/stores/Position";
import type { Subsidiary } from "@core/stores/Subsidiary";

/** Loads all stores, which take the place of those of an earlier search. */
export function getSubsidiaries(): AppRequest<Subsidiary[]> {
  return (dispatch) => {
    dispatch(outdate(actiontypes.GET_NEARSUBSIDIARIES));
    return dispatch(
      read({
        type: actiontypes.GET_SUBSIDIARIES,
        async send({ config }) {
          const answer = await subsidiaries(config).getSubsidiaries();
          return prepareSubsidiaries(answer.subsidiaries, config.get("displayWarehouses"));
        },
      }),
    );
  };
}

/** The position's postal code, if it has one, is kept beside the stores, to name what they are near to. */
export function getNearSubsidiaries(
  position: Position,
  postalCode: string | null = null,
): AppRequest<Subsidiary[]> {
  return (dispatch) =>
    dispatch(
      read({
        type: actiontypes.GET_NEARSUBSIDIARIES,
        async send({ config }) {
          const answer = await subsidiaries(config).getNearSubsidiaries(position);
          return prepareSubsidiaries(
            convertDistance(answer.subsidiaries ?? []),
            config.get("displayWarehouses"),
          );
        },
        beforeSuccess: () => dispatch({ type: actiontypes.SET_NEAR_POSTALCODE, data: postalCode }),
      }),
    );
}

export function getSubsidiary(code: string): AppRequest<Subsidiary> {
  return read({
    type: actiontypes.GET_SUBSIDIARY,
    async send({ config }) {
      const store = await subsidiaries(config).getSubsidiary(code);
      if (!store.code) throw new Error("The answer names no store.");
      return store;
    },
  });
}

/** Loads the product about which the customer wants advice. */
export function getAppointmentProductData(productCode: string): AppRequest {
  return read({
    type: actiontypes.GET_APPOINTMENT_PRODUCT_DATA,
    send: ({ config }) => product(config).getProduct(productCode),
  });
}
