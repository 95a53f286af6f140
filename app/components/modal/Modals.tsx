import { closeModal } from "@app/actions/modal";
import { sharedModalVisibilitySelector } from "@app/selectors/sharedModal";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { keyOf } from "@core/react/keyOf";
import { useOnDemand } from "@core/react/useOnDemand";
import clsx from "clsx";
import { useEffect } from "react";
import { CheckUpdateModal } from "./CheckUpdateModal";

const PREFETCH_DELAY = 4000;

/** Every dialog that belongs to the shop as a whole; the first page loads only what waits for their requests. */
export function Modals() {
  const { config } = useAppContext();
  const { isNative, isSSR } = environment();
  const dispatch = useAppDispatch();
  const modal = useAppSelector((state) => state.modal);
  const cmsAddToCartPage = useAppSelector(({ cms }) => cms.cmsAddToCartPage);
  const sharedModalVisible = useAppSelector(sharedModalVisibilitySelector);

  const app = useOnDemand(() => import("./Modal"), modal.open && modal);
  const shared = useOnDemand(() => import("./SharedModals"), sharedModalVisible);
  const infobox = useOnDemand(() => import("./CountryInfoboxModal"), !isNative && !isSSR);
  useEffect(prefetchModal, []);

  return (
    <>
      {app && modal.open && (
        <app.Modal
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

/** A dialog that tells of a lost connection could not be fetched any more. */
function prefetchModal() {
  const timer = setTimeout(() => import("./Modal").catch(console.error), PREFETCH_DELAY);
  return () => clearTimeout(timer);
}
