/*
 * Draws the shared package's modal and confirmation behind one gate, and gives the modal alone a
 * login host that works on this app's store.
 */
import { followSharedLogin } from "@app/actions/account/login";
import { SharedGate } from "@app/components/shared/SharedGate";
import { useAppDispatch } from "@app/store/hooks";
import { LoginHostContext } from "@shared/components/form/LoginHostContext";
import { ConfirmationModal } from "@shared/components/modal/ConfirmationModal";
import { Modal } from "@shared/components/modal/Modal";
import { useMemo } from "react";

/** The shared package's two dialogs; a confirmation lies over the other one. */
export function SharedModals() {
  const dispatch = useAppDispatch();
  // Kept for as long as dispatch stays the same, so that a new render does not give the context a
  // new value.
  const loginHost = useMemo(() => followSharedLogin(dispatch), [dispatch]);
  return (
    <SharedGate>
      <LoginHostContext value={loginHost}>
        <Modal />
      </LoginHostContext>
      <ConfirmationModal />
    </SharedGate>
  );
}
