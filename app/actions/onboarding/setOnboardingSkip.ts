import { checkUpdate } from "@app/actions/update";
import type { AppThunk } from "@app/reducer/reducers";
import { storage } from "@core/storage/storage";

/** Comes before the step into the shop, whose frame would otherwise lead straight back. */
export function setOnboardingSkip(skip: boolean): AppThunk {
  return (dispatch) => {
    storage.local().set("skipOnboarding", skip);
    void dispatch(checkUpdate());
  };
}
