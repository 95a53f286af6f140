import { startedStore } from "@app/testing/startedStore";
import { actionTypes } from "@shared/actionTypes";
import { expect, it } from "vitest";
import { clearFormData, setFormData } from "./forms";

it("keeps the last values of each form until they are dropped or the customer logs out", () => {
  const { dispatch, getState } = startedStore();
  dispatch(setFormData("address", { town: "Graz", floor: "2" }));
  dispatch(setFormData("address", { town: "Wien", password: "secret" }));
  dispatch(setFormData("card", { number: "1" }));
  const kept = getState().forms;
  expect(kept).toEqual({ address: { town: "Wien" }, card: { number: "1" } });

  dispatch(setFormData("", { town: "Linz" }));
  dispatch(clearFormData("unknown"));
  expect(getState().forms).toBe(kept);

  dispatch(clearFormData("card"));
  expect(getState().forms).toEqual({ address: { town: "Wien" }, card: null });
  dispatch({ type: actionTypes.SHARED_LOGOUT_SUCCESS });
  expect(getState().forms).toEqual({});
});
