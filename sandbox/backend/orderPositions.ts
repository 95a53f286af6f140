/*
 * Builds the positions of a suborder, either as ordered or as later returned, complained about or
 * cancelled. Both start from `productPosition`, which describes the bare article, and then
 * override what the line knows better, such as its amount and value. The spreads therefore depend
 * on their order: what comes later wins. Charges and vouchers are added as positions of type
 * `service`.
 */
import type { OrderDocument, OrderPrice, Position } from "@core/order/OnlineOfflineOrder";
import type { CountryCode } from "@sandbox/data/countries";
import { dataSheetPath, dataSheetsOf } from "@sandbox/data/dataSheets";
import type { Product } from "@sandbox/data/products";
import { orderMailTexts } from "@sandbox/texts/baskets";
import { orderTexts } from "@sandbox/texts/orderRecords";
import { type Text, textFor } from "@sandbox/texts/text";
import { countries } from "@www/tables/countries";
import { compact, uniq } from "es-toolkit";
import { toCents } from "./basketPrices";
import type { Call } from "./endpoints";
import { isHandedOver, type OrderLine, type StoredOrder, type StoredSubOrder } from "./orderBook";
import { configuredProductData, productRecord } from "./productRecord";
import { ratingDataFor } from "./ratingBook";
import { subOrderCosts } from "./subOrderCosts";

/** The goods of a suborder, the sets that some of them are parts of, and what was charged or taken off besides. */
export function orderedPositions(call: Call, order: StoredOrder, subOrder: StoredSubOrder): Position[] {
  const { lines } = subOrder;
  const isDone = isHandedOver(order, subOrder);
  // A set gets a position of its own only if it is not itself a line. Two chairs that are parts of
  // one set show that set once, with amount 0; an accessory whose main product is in the suborder
  // adds nothing. Products are compared by identity, so `partOf` must be the same object as the
  // line's product.
  const sets = uniq(compact(lines.map(({ partOf }) => partOf))).filter(
    (whole) => !lines.some(({ product }) => product === whole),
  );
  const costs = subOrderCosts(order, subOrder);
  // Costs of 0 are filtered out below. The voucher is negated here, so a reduction of 20 appears
  // as a position worth -20.
  const services: [Text, number, sign: string][] = [
    [orderMailTexts.deliveryCost, costs.deliveryCost, "truck"],
    [orderMailTexts.assemblyCost, costs.assemblyCost, "wrench-screwdriver"],
    [orderMailTexts.paymentCost, costs.paymentCost, "banknotes"],
    [orderTexts.voucher, -costs.vouchers, "ticket"],
  ];

  return [
    ...sets.map((set) => ({ ...productPosition(call, set), amount: 0 })),
    ...lines.map((line): Position => {
      // A line may arrive ahead of its suborder. Only goods that the customer has got carry rating
      // data and count as closed.
      const hasIt = isDone || !!line.hasArrived;
      const position = linePosition(call, line);
      const ratingData = hasIt ? position.ratingData : undefined;
      return { ...position, ratingData, positionDetailStatus: hasIt ? "closed" : "open" };
    }),
    ...services
      .filter(([, value]) => value !== 0)
      .map(
        ([name, value, sign]): Position => ({
          type: "service",
          name: textFor(call.country, name),
          amount: 1,
          value: orderPrice(call.country, "Positionswert", value),
          picture: `service-${sign}`,
        }),
      ),
  ];
}

/** The one piece of a line that was sent back, complained about or cancelled. */
export function laterPosition(call: Call, line: OrderLine): Position {
  // Goods sent back or cancelled count as minus one piece, while a complaint leaves the piece with
  // the customer. For 3 pieces at 90 in total, a return is worth -30 and a complaint 30.
  const amount = line.later?.kind === "complaint" ? 1 : -1;
  return {
    ...productPosition(call, line.product),
    ratingData: undefined,
    amount,
    value: orderPrice(call.country, "Positionswert", toCents((amount * line.totalPrice) / line.pieces)),
    deliveryFlag: "ORDER",
    positionDetailStatus: line.later?.isOpen ? "open" : "closed",
  };
}

export function orderPrice(country: CountryCode, type: string, value: number): OrderPrice {
  return { type, currency: countries[country].currency, value };
}

export function orderDocument(type: string, name: string, address: string): OrderDocument {
  return { type, name, downloadAble: "true", mimeType: "PDF", downloadInformation: address };
}

function linePosition(call: Call, line: OrderLine): Position {
  const { country } = call;
  const { product, configuredId } = line;
  const position: Position = {
    ...productPosition(call, product),
    amount: line.pieces,
    value: orderPrice(country, "Positionswert", line.totalPrice),
    deliveryFlag: deliveryFlagOf(line),
    documents: dataSheetsOf(product)
      .filter(({ code }) => code === "assembly")
      .map(({ code, name }) =>
        orderDocument("Montageanleitung", textFor(country, name), call.origin + dataSheetPath(product, code)),
      ),
  };
  // The first match decides the type. A configured product that is part of a set therefore stays a
  // `partarticle` and keeps its plain name and description.
  if (line.partOf) return { ...position, type: "partarticle", referenceId: line.partOf.code };
  // Hidden from view as an article, and described by its full text instead of colour and
  // dimensions.
  if (line.isFromCatalogue) {
    return {
      ...position,
      type: "catalogarticle",
      description: textFor(country, product.description),
      visible: false,
    };
  }
  // The configuration replaces the name and description, while number, link and picture remain
  // those of the product.
  if (!configuredId) return position;
  const { name, summary } = configuredProductData(country, product, configuredId);
  return { ...position, type: "configuredarticle", name, description: summary };
}

function productPosition(call: Call, product: Product): Position {
  const { code, name, color, dimensions } = productRecord(call.country, product);
  return {
    type: "article",
    productNumber: code,
    productLink: `/p/${code}`,
    name,
    picture: product.picture,
    description: `${color}, ${dimensions}`,
    visible: true,
    ratingData: ratingDataFor(call, product),
  };
}

/**
 * How the goods are shipped matters only when the line is neither self-service nor delivered with
 * assembly; then a parcel gives `0P` and everything else `03`.
 */
function deliveryFlagOf({ deliveryOption, product }: OrderLine): string {
  if (deliveryOption === "selfservice") return "51";
  if (deliveryOption === "deliveryAndAssembly") return "01";
  return product.shipping === "parcel" ? "0P" : "03";
}
