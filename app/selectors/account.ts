import type { RootState } from "@app/reducer/reducers";
import { createSelector } from "reselect";

export const currentUserSelector = ({ account }: RootState) => account.currentUser;

/** Whether the customer may edit the shop's texts in place. */
export const getCurrentUserEditPermission = createSelector(
  currentUserSelector,
  (currentUser) => currentUser?.inlineEditEnabled ?? false,
);
