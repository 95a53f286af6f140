import type { RootState } from "@app/reducer/reducers";

export const currentUserSelector = ({ account }: RootState) => account.currentUser;

/** Whether the customer may edit the shop's texts in place. */
export const getCurrentUserEditPermission = (state: RootState) =>
  currentUserSelector(state)?.inlineEditEnabled ?? false;
