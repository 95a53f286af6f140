/*
 * Draws the dialog that follows a change to the cart, the wishlist or the reservation. The
 * notification type is looked up in one table, and the target found there, or its absence, decides
 * the title, the price calculation on the tile, the button texts and what the second button does.
 * With a target, that button closes the dialog and leads to the target's page; without one, it
 * runs the callback of the request. CMS content follows for "addtocart" alone.
 */
import { CmsPageComponent } from "@app/components/cms/CmsPageComponent";
import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import { ProductTile } from "@app/components/product/ProductTile";
import type { ModalRequest } from "@app/reducer/modal";
import { redirectTo } from "@app/utils/historyutils";
import type { ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { Dialog } from "@core/react/Dialog";
import clsx from "clsx";
import { capitalize } from "es-toolkit";
import { getContainer } from "./getContainer";
import type { ModalProps } from "./Modal";

/**
 * Each value serves as the path to go to, as the end of a button's message code and, capitalized,
 * in the tracking scope: "wishlist" gives notification.product.button.wishlist and
 * redirectToWishlist. Renaming one changes all three.
 */
type Target = "cart" | "wishlist" | "reservation";

/** Where an added product lies now. Every other notification asks whether to remove one. */
const targets = new Map<unknown, Target>([
  ["addtocart", "cart"],
  ["addAlltocart", "cart"],
  ["addtowishlist", "wishlist"],
  ["alreadyaddedtowishlist", "wishlist"],
  ["addtoreservation", "reservation"],
]);

/** Tells that a product was added, or asks before it is removed. */
export function ProductModal(props: ModalProps) {
  const { notificationType, content, classNames, cmsPage, onClose } = props;
  const { config, locale } = useAppContext();
  const target = targets.get(notificationType);
  const titleCode = `notification.product.title.${notificationType}`;
  // Here the general removal question becomes the title, and the message for this notification
  // type moves into the body. In the other cases that message is the title itself.
  const asksInBody = !target && config.isVok;

  return (
    <Dialog
      title={asksInBody ? <Message code="notification.product.title.remove" /> : locale.getMessage(titleCode)}
      className={clsx(classNames, "cartmodal__inner", !target && "remove")}
      wrapClassName="center"
      getContainer={getContainer}
      onClose={onClose}
    >
      {asksInBody && <Message code={titleCode} tagName="div" className="cartmodal--message" />}
      <Product content={content} target={target} />
      <Buttons {...props} target={target} />
      {notificationType === "addtocart" && <CmsPageComponent cmsPage={cmsPage} />}
    </Dialog>
  );
}

/** Nothing is shown of several products at once. */
function Product({ content, target }: Pick<ModalRequest, "content"> & { target?: Target }) {
  const { config } = useAppContext();
  // The content can also be text or other markup, which has no product code. An empty record
  // stands in for it, so the check below ends in drawing no tile.
  const product: Partial<ProductRecord> = typeof content === "object" && content ? content : {};
  if (!product.code) return null;
  return (
    <ProductTile
      product={{ ...product, image: product.mainPicture }}
      className="modal__tile"
      showArticleNumber
      disableLink
      showPriceCalculation={target === "cart" || target === "reservation"}
      showConfigurationSummary={Boolean(product.configuredProduct)}
      showProductSummary={!product.configuredProduct && !config.isVok}
    />
  );
}

function Buttons({ target, onClose, actionCallback }: ModalProps & { target?: Target }) {
  const { config, history } = useAppContext();

  // Going to the new page does not involve the dialog's state, so the dialog is closed here as a
  // step of its own.
  function redirectToTarget(path: Target) {
    onClose();
    redirectTo(history, path);
  }

  return (
    <div className="modal__buttons">
      <Button
        className={clsx("btn", !config.isVok && "btn--tertiary")}
        text={`notification.product.button.${target ? "continue" : "cancel"}`}
        dataTrackingScope="closeModal"
        useATag={false}
        onClick={onClose}
      />
      <Button
        className={clsx("btn", config.isVok ? "btn--outlined-red" : "btn--secondary")}
        text={`notification.product.button.${target ?? "remove"}`}
        dataTrackingScope={target ? `redirectTo${capitalize(target)}` : "modalActionCallback"}
        useATag={false}
        // The removal closes the dialog itself.
        onClick={() => (target ? redirectToTarget(target) : actionCallback?.())}
      />
    </div>
  );
}
