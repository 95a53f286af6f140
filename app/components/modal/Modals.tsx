import { closeModal } from "@app/actions/modal";
import { sharedModalVisibilitySelector } from "@app/selectors/sharedModal";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { environment } from "@core/environment";
import { loadInBackground } from "@core/loadModule";
import { useAppContext } from "@core/react/AppContext";
import { keyOf } from "@core/react/keyOf";
import { useOnDemand } from "@core/react/useOnDemand";
import clsx from "clsx";
import { CheckUpdateModal } from "./CheckUpdateModal";
import { Modal } from "./Modal";

/**
 * Every dialog that belongs to the shop as a whole. The shop's own comes with the first page: it tells of a lost
 * connection, and of what a customer has just done.
 */
export function Modals() {
  const { config, history } = useAppContext();
  const { isNative, isSSR } = environment();
  const dispatch = useAppDispatch();
  const modal = useAppSelector((state) => state.modal);
  const cmsAddToCartPage = useAppSelector(({ cms }) => cms.cmsAddToCartPage);
  const sharedModalVisible = useAppSelector(sharedModalVisibilitySelector);

  const shared = useOnDemand(() => import("./SharedModals"), sharedModalVisible);
  const infobox = useOnDemand(
    () => import("./CountryInfoboxModal"),
    !isNative && !isSSR && history.location.key,
    loadInBackground,
  );

  return (
    <>
      {modal.open && (
        <Modal
          // A new request takes over nothing of the dialog that it replaces.
          key={keyOf(modal)}
          title={modal.title}
          content={modal.content}
          notificationType={modal.notificationType}
          actionCallback={modal.callback}
          onClose={() => dispatch(closeModal())}
          closable={modal.closable}
          maskClosable={modal.maskClosable}
          dataTracking={modal.dataTracking}
          cmsPage={cmsAddToCartPage}
          classNames={clsx(modal.classNames, config.get("countryCode")?.toLowerCase())}
        />
      )}
      {isNative && <CheckUpdateModal />}
      {shared && sharedModalVisible && <shared.SharedModals />}
      {infobox && <infobox.CountryInfoboxModal />}
    </>
  );
}
