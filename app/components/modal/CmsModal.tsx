import { getCmsPage } from "@app/actions/cms";
import { CmsPageComponent } from "@app/components/cms/CmsPageComponent";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import Message from "@app/components/common/Message";
import { cmsPageSelector } from "@app/selectors/cms";
import { useAppSelector } from "@app/store/hooks";
import { targetOfLink } from "@core/markup/extractLinkInformation";
import { linkedPageOf } from "@core/markup/linkedPageOf";
import { useAppContext } from "@core/react/AppContext";
import { Dialog } from "@core/react/Dialog";
import { useRequest } from "@core/requests/hooks";
import { type MouseEvent, type Ref, useImperativeHandle, useState } from "react";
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

const SHOP_PATH = /^#?\/[^#/]/;

/** Shows a content page, such as the terms, over the screen that it is placed in. */
export function CmsModal({ ref, onClose }: CmsModalProps) {
  const { history } = useAppContext();
  const [cmsPageCode, setCmsPageCode] = useState("");
  const { isRunning, run } = useRequest(getCmsPage);
  const cmsPage = useAppSelector((state) => cmsPageSelector(state, cmsPageCode));

  function openModal(code = "") {
    if (!code) return;
    setCmsPageCode(code);
    void run(code);
  }
  useImperativeHandle(ref, () => ({ openModal }));

  /** A page that the text links to opens here too: in the shop, it would take the form under the dialog away. */
  function keepInDialog(event: MouseEvent) {
    const link = event.target instanceof Element && event.target.closest("a, area");
    if (!link) return;
    const linkedCode = linkedPageOf(link);
    // The onboarding has no shop around it: any other screen would only begin it anew.
    const leadsNowhere =
      SHOP_PATH.test(targetOfLink(link)) && history.location.pathname.startsWith("/onboarding");
    if (!linkedCode && !leadsNowhere) return;
    event.preventDefault();
    event.stopPropagation();
    openModal(linkedCode);
  }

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
      {cmsPage && (
        <div onClickCapture={keepInDialog}>
          <CmsPageComponent cmsPage={cmsPage} />
        </div>
      )}
      {!cmsPage && isRunning && <LoadingIndicator loading />}
      {!cmsPage && !isRunning && <Message code="error.message.default" tagName="p" />}
    </Dialog>
  );
}
