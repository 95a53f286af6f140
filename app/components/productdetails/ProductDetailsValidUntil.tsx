import { openModalOnPage } from "@app/actions/openModalOnPage";
import Message from "@app/components/common/Message";
import { useAppDispatch } from "@app/store/hooks";
import { formatDate } from "@app/utils/dateutils";
import { formatPrice } from "@app/utils/formatutils";
import type { Config } from "@core/configuration/configuration";
import type { Locale } from "@core/locale/locale";
import { fillMarkup } from "@core/markup/fillMarkup";
import { Markup } from "@core/markup/Markup";
import type { PriceTerms, ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";

/** Editors write it into a text that is to open the delivery costs. */
const COSTS_MARKER = "data-action='deliverycost'";
const COSTS_CLASS = "product__validuntil__costs";

/** The line under the price: how long it holds, its tax, and what delivery adds. */
export function ProductDetailsValidUntil({ product }: { product: ProductRecord }) {
  const { config, locale } = useAppContext();
  const { deliveryCostsCharged, eyecatcher = [] } = product;
  const isReduced = eyecatcher.includes("sale") || eyecatcher.includes("special_offer");
  return (
    <div className="product__validuntil">
      {isReduced &&
        config.supports("showNoAccumulationMessage") &&
        `${locale.getMessage("product.detail.noAccumulationText")} `}
      {deliveryCostsCharged ? (
        <Validity product={product} />
      ) : (
        locale.getMessage("product.detail.inclusiveTax")
      )}
      {config.isVok && <DeliveryCostsNote product={product} />}
    </div>
  );
}

/** Ends a line: this one at Dornvale, that of the availability at its sister brands. */
export function DeliveryCostsNote({ product }: { product: ProductRecord }) {
  if (product.deliveryCostsCharged) return null;
  return (
    <>
      {" | "}
      <Message code="product.detail.deliveryCostsCharged" className="deliveryCostsCharged__label" />
    </>
  );
}

function Validity({ product }: { product: ProductRecord }) {
  const { config, locale } = useAppContext();
  const dispatch = useAppDispatch();
  const text = validityText(config, locale, product);
  if (product.schnaeppchen || !text.includes(COSTS_MARKER)) return <Markup tagName="span" html={text} />;

  const showCosts = () =>
    dispatch(
      openModalOnPage({
        title: <Message code="product.productDetailsValidUntil.deliveryCosts" />,
        content: <DeliveryCosts costs={product.price} />,
      }),
    );
  return (
    <Markup tagName="a" data-tracking-scope="DeliveryCostOverlay" html={text} {...pressable(showCosts)} />
  );
}

function validityText(config: Config, locale: Locale, { price, onlineOnly, schnaeppchen }: ProductRecord) {
  const showsEnd = !onlineOnly || config.get("onlineOnly.showValidUntilPriceInfo");
  if (!price?.endTime || !showsEnd)
    return fillMarkup(locale.getMessage("product.detail.taxText"), [COSTS_CLASS]);
  const code = schnaeppchen ? "product.detail.schnaeppchen.salesText" : "product.detail.salesText";
  return fillMarkup(locale.getMessage(code), [formatDate(locale, price.endTime, "DD.MM.YYYY"), COSTS_CLASS]);
}

function DeliveryCosts({ costs = {} }: { costs?: PriceTerms }) {
  const { config, locale } = useAppContext();
  const text = (name: string) => locale.getMessage(`product.detail.overlay.${name}`);
  const row = (name: "shippingCost" | "postCost" | "deliveryCost", hasAddition = false) => (
    <p>
      {text(`${name}Label`)} <b>{formatPrice(config, costs[name])}</b>{" "}
      {hasAddition && text(`${name}AdditionalText`)}
    </p>
  );

  return (
    <div className="productdeliverycosts">
      {row("shippingCost")}
      {config.isVok ? (
        <Message tagName="p" className="productdeliverycosts-title" code="product.detail.overlay.infoLabel" />
      ) : (
        <h4>{text("infoLabel")}</h4>
      )}
      {(config.isVok || config.isSndr) && (
        <div>
          {row("postCost", config.isSndr && !/^(cz|hu|sk)$/i.test(config.get("countryCode") ?? ""))}
          {row("deliveryCost", config.isSndr)}
        </div>
      )}
      <Message
        tagName="p"
        code="product.detail.overlay.deliveryCostText"
        messageParams={[formatPrice(config, costs.postCost)]}
      />
    </div>
  );
}
