/*
 * Shows a page of terms from the CMS with a checkbox, and releases the button for the cart only
 * while the box is ticked. The page's code comes from the configuration; useLoad fetches the page
 * and the selector reads it from the store. The consent is kept in this component alone, so a
 * dialog opened anew starts without it.
 */
import { getCmsPage } from "@app/actions/cms";
import { CmsPageComponent } from "@app/components/cms/CmsPageComponent";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import Message from "@app/components/common/Message";
import { AddToCartButton } from "@app/components/product/AddToCartButton";
import { cmsPageSelector } from "@app/selectors/cms";
import { useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import { useState } from "react";
import "./ProductDudezIvozu.css";

/**
 * Names the setting that holds the page's code; it is not that code itself.
 */
export const CONFIG_DUDEZ_IVOZU_PAGE_CODE = "cms.dudezIvozu";

/** Both are given by the dialog. */
interface ProductDudezIvozuProps {
  /** Puts the product into the cart. */
  actionCallback?: () => void;
  onClose?: () => void;
}

/** The terms of a brand line, which a customer accepts before one of its products goes into the cart. */
export function ProductDudezIvozu({ actionCallback, onClose }: ProductDudezIvozuProps) {
  const { config } = useAppContext();
  const cmsPageCode = config.get(CONFIG_DUDEZ_IVOZU_PAGE_CODE) ?? "";
  const { state } = useLoad(getCmsPage(cmsPageCode), cmsPageCode);
  const cmsPage = useAppSelector((rootState) => cmsPageSelector(rootState, cmsPageCode));
  const [termsChecked, setTermsChecked] = useState(false);

  // Reached through the button, which is disabled until the terms are accepted. The dialog closes
  // right after the callback, without waiting for a result.
  function addToCart() {
    actionCallback?.();
    onClose?.();
  }

  // Keeps checkbox and button away while the page is loading. It has to stay below the hooks,
  // because React needs the same hooks in the same order at each rendering.
  if (state === "loading") return <LoadingIndicator loading type="sizeable" width="100%" height="12rem" />;
  return (
    <div className="dudez-ivozu">
      <CmsPageComponent cmsPage={cmsPage} />
      <div className="dudez-ivozu__terms choices-container">
        <label>
          <input type="checkbox" checked={termsChecked} onChange={() => setTermsChecked(!termsChecked)} />
          <Message code="dudezIvozu.acceptTerms" />
        </label>
        <AddToCartButton text="dudezIvozu.addToCart" disabled={!termsChecked} onClick={addToCart} />
      </div>
    </div>
  );
}
