/*
 * Joins three slices of the state into one flag: an open shared modal, at least one shared error
 * or an open confirmation modal is enough to make it true.
 */
import type { RootState } from "@app/reducer/reducers";

const sharedModalOpenSelector = ({ sharedModal }: RootState) => sharedModal.open;
const sharedModalErrorSelector = ({ sharedErrors }: RootState) => sharedErrors.errors.length > 0;
const sharedConfirmationModalOpenSelector = ({ sharedConfirmationModal }: RootState) =>
  sharedConfirmationModal.open;

/** Whether the shared package has a dialog to show. */
export const sharedModalVisibilitySelector = (state: RootState) =>
  Boolean(
    sharedModalOpenSelector(state) ||
      sharedModalErrorSelector(state) ||
      sharedConfirmationModalOpenSelector(state),
  );
