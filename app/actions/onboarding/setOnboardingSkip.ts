import { checkUpdate } from "@app/actions/update";
import type { AppThunk } from "@app/reducer/reducers";
import { storage } from "@core/storage/storage";

/** Both guards ask here: if they did not agree, they would send the customer to and fro. */
export const isOnboardingSkipped = () => storage.local().get("skipOnboarding") === true;

/** Comes before the step into the shop, whose frame would otherwise lead straight back. */
export function setOnboardingSkip(skip: boolean): AppThunk {
  return (dispatch) => {
    storage.local().set("skipOnboarding", skip);
    void dispatch(checkUpdate());
  };
}
