/*
 * Lists the costs of one suborder line by line, mostly from texts that come formatted with the
 * cart. Subtotal and taxes have a fixed line, while delivery, assembly, payment and vouchers
 * appear when their numeric value is neither missing nor zero. The voucher sum is the one amount
 * that is formatted here.
 */
import type { ShopCosts, ShopPrice } from "@core/order/ShopOrder";
import { useAppContext } from "@core/react/AppContext";
import { Headline } from "@shared/components/text/Headline";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { formatPrice } from "@shared/utils/priceFormatUtils";
import "./CostsSummary.css";

/** What a shop suborder has cost. On larger screens its row names the total. */
export const CartCosts = ClassNamePrefix(function CartCosts({ cart }: { cart: ShopCosts }) {
  const { config } = useAppContext();
  // The bare number is needed twice below: to leave out the line for a zero sum, and to drop the
  // sign, so that -5 and 5 are both formatted from 5 with the minus passed separately.
  const vouchers = cart.voucherSum?.value;
  return (
    <div className="costs-summary">
      {config.isSndr && <hr className="section-seperator _hidden-sm-up" />}
      <Headline
        code="shared.cost.title"
        tagName="h2"
        size="headline2"
        className="text-center _hidden-sm-up"
      />
      <CostLine
        code="shared.cost.total"
        value={cart.totalPriceWithTax?.formattedValue}
        className="total _hidden-sm-up"
      />
      <div className="cost-details">
        <CostLine code="shared.cost.subTotal" value={cart.subTotal?.formattedValue} />
        <CostIfAny code="shared.cost.deliveryCosts" price={cart.deliveryCost} />
        <CostIfAny code="shared.cost.assemblyCosts" price={cart.deliveryCostAssembling} />
        <CostIfAny code="shared.cost.paymentCosts" price={cart.paymentCost} />
        {!!vouchers && (
          <CostLine
            code="shared.cost.vouchers"
            value={formatPrice(config, Math.abs(vouchers), false, false, "-")}
          />
        )}
        <CostLine code="shared.cost.taxes" value={cart.totalTax?.formattedValue} className="tax" />
      </div>
    </div>
  );
});

/**
 * Tests the number and not its text, because a formatted zero is a non-empty string and would
 * pass.
 */
function CostIfAny({ code, price }: { code: string; price?: ShopPrice }) {
  // The double negation turns 0 into false, which React leaves out; a bare 0 would be printed on
  // the page.
  return !!price?.value && <CostLine code={code} value={price.formattedValue ?? "0"} />;
}

/**
 * A missing value leaves the span empty beside its label.
 */
const CostLine = ClassNamePrefix(function CostLine({ code, value }: { code: string; value?: string }) {
  return (
    <div className="cost-line">
      <Message code={code} /> <span>{value}</span>
    </div>
  );
});
