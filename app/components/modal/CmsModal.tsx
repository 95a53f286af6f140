import { getCmsPage } from "@app/actions/cms";
import { CmsPageComponent } from "@app/components/cms/CmsPageComponent";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import Message from "@app/components/common/Message";
import { cmsPageSelector } from "@app/selectors/cms";
import { useAppSelector } from "@app/store/hooks";
import { Dialog } from "@core/react/Dialog";
import { useRequest } from "@core/requests/hooks";
import { type Ref, useImperativeHandle, useState } from "react";
import { getContainer } from "./getContainer";

/** What a screen that holds the dialog by reference can do with it. */
export interface CmsModalHandle {
  openModal(cmsPageCode?: string): void;
}

interface CmsModalProps {
  ref?: Ref<CmsModalHandle>;
  /** The customer has closed the dialog. */
  onClose?: () => void;
}

/** Shows a content page, such as the terms, over the screen that it is placed in. */
export function CmsModal({ ref, onClose }: CmsModalProps) {
  const [cmsPageCode, setCmsPageCode] = useState("");
  const { isRunning, run } = useRequest(getCmsPage);
  const cmsPage = useAppSelector((state) => cmsPageSelector(state, cmsPageCode));

  useImperativeHandle(ref, () => ({
    openModal(code = "") {
      if (!code) return;
      setCmsPageCode(code);
      void run(code);
    },
  }));

  function onCloseModal() {
    setCmsPageCode("");
    onClose?.();
  }

  if (!cmsPageCode) return null;
  return (
    <Dialog
      title={cmsPage && <b>{cmsPage.title}</b>}
      wrapClassName="center cms-modal__wrap"
      getContainer={getContainer}
      onClose={onCloseModal}
    >
      {cmsPage && <CmsPageComponent cmsPage={cmsPage} />}
      {!cmsPage && isRunning && <LoadingIndicator loading />}
      {!cmsPage && !isRunning && <Message code="error.message.default" tagName="p" />}
    </Dialog>
  );
}
