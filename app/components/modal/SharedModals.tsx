import { SharedGate } from "@app/components/shared/SharedGate";
import { ConfirmationModal } from "@shared/components/modal/ConfirmationModal";
import { Modal } from "@shared/components/modal/Modal";

/** The shared package's two dialogs; a confirmation lies over the other one. */
export function SharedModals() {
  return (
    <SharedGate>
      <Modal />
      <ConfirmationModal />
    </SharedGate>
  );
}
