/*
 * Lists the total first, then the parts that lead to it, with the applied vouchers between the
 * extra costs and the taxes. It calculates nothing itself; the amounts are shown as the cart
 * carries them.
 */
import { FormattedPrice } from "@app/components/common/FormattedPrice";
import Message from "@app/components/common/Message";
import { getAppliedVouchers } from "@app/utils/voucherutils";
import type { Costs } from "@core/basket/Basket";
import clsx from "clsx";
import { VoucherSummaryList } from "./VoucherSummaryList";
import "./CartCosts.css";

/** The total of a basket or an order, and what it is made of. */
export function CartCosts({ cart = {} }: { cart?: Partial<Costs> }) {
  const { grandTotalPrice, subTotal, deliveryCost, assemblyCost, paymentCost, vouchers, totalTax } = cart;
  // Extra costs of zero or undefined get no line, but a negative one, such as a payment discount
  // of -5, does. Boolean() is needed because React would print a bare 0 left over from the
  // condition.
  return (
    <div className="cartcosts">
      <Cost code="cart.total" value={grandTotalPrice} className="cartcosts__item--total" />
      <div className="cartcosts__details">
        <Cost code="cart.subTotal" value={subTotal} />
        {Boolean(deliveryCost) && <Cost code="cart.deliveryCosts" value={deliveryCost} />}
        {Boolean(assemblyCost) && <Cost code="cart.assemblyCosts" value={assemblyCost} />}
        {Boolean(paymentCost) && <Cost code="cart.paymentCosts" value={paymentCost} />}
        <VoucherSummaryList vouchers={getAppliedVouchers(vouchers)} />
        <Cost code="cart.taxes" value={totalTax} />
      </div>
    </div>
  );
}

/**
 * A missing value goes on to FormattedPrice as undefined, and the line then reads as zero, "0,-".
 */
function Cost({ code, value, className }: { code: string; value?: number; className?: string }) {
  return (
    <div className={clsx("cartcosts__item", className)}>
      <Message code={code} /> <FormattedPrice value={value} />
    </div>
  );
}
