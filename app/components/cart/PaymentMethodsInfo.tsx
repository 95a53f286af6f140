/*
 * Describes the ways to pay, one block with logo, name and description for each image and in the
 * order given; an empty array draws nothing.
 */
import { Image } from "@app/components/common/Image";
import type { PaymentModeImage } from "@core/checkout/PaymentMode";

export interface PaymentMethodsProps {
  images: PaymentModeImage[];
}

export function PaymentMethodsInfo({ images }: PaymentMethodsProps) {
  return images.map((method) => (
    <div key={method.code} className="paymentmethodinfo">
      <div className="paymentmethodinfo__logo">
        <Image image={method} height={0} width={0} />
      </div>
      <div>
        <h3>{method.name}</h3>
        {method.description}
      </div>
    </div>
  ));
}
