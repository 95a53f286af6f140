/*
 * Draws a line with an info icon and below it one button per payment logo. Icon and buttons share
 * one title and one content, so pressing a single logo shows the descriptions of all the images.
 * Which logo was pressed is told only by its tracking code.
 */
import { openModalOnPage } from "@app/actions/openModalOnPage";
import { Image } from "@app/components/common/Image";
import Message from "@app/components/common/Message";
import { InfoIcon } from "@app/components/modal/InfoIcon";
import { useAppDispatch } from "@app/store/hooks";
import { memo } from "react";
import { PaymentMethodsInfo, type PaymentMethodsProps } from "./PaymentMethodsInfo";
import "./PaymentMethods.css";

const SCOPE = "PaymentMethodsInfoModal";

/** The logos of the ways to pay; each opens the dialog that describes them. */
export const PaymentMethods = memo(function PaymentMethods({ images }: PaymentMethodsProps) {
  // memo compares images by reference, so the tiles stay undrawn only as long as the caller hands
  // over the same array; a new array with equal content draws them again.
  const dispatch = useAppDispatch();
  const title = (
    <Message tagName="p" className="paymentmethods__title" code="checkout.intermediate.pagetitle" />
  );
  const content = <PaymentMethodsInfo images={images} />;
  return (
    <div className="paymentmethods">
      <div className="paymentmethods__line">
        <Message code="cart.availablePaymentProvider" />
        <InfoIcon
          modalTitle={title}
          modalContent={content}
          dataTrackingScope={SCOPE}
          dataTrackingCode="infoIcon"
        />
      </div>
      <div className="paymentmethods__tiles">
        {images.map((method) => (
          <button
            key={method.code}
            type="button"
            className="paymentmethods__tile"
            aria-label={method.name}
            data-tracking-scope={SCOPE}
            data-tracking-code={method.code}
            onClick={() => dispatch(openModalOnPage({ title, content }))}
          >
            <Image image={method} height={17} width={0} />
          </button>
        ))}
      </div>
    </div>
  );
});
