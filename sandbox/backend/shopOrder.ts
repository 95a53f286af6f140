/*
 * Turns stored orders into the records that the online shop shows, in a short form for the history
 * and a detailed one for a single suborder. The detailed form is built on the short one and adds
 * to it, so a change to the short form reaches both. Amounts come from subOrderCosts and pass
 * through one helper that adds the label for the country.
 */
import type { ShopEntry, ShopOrder, ShopPrice, ShopSubOrder } from "@core/order/ShopOrder";
import { dataSheetsOf } from "@sandbox/data/dataSheets";
import { priceLabel } from "@sandbox/data/prices";
import { textFor } from "@sandbox/texts/text";
import { entryRecord } from "./basketRecord";
import type { Call } from "./endpoints";
import { isHandedOver, type OrderLine, type StoredOrder, type StoredSubOrder } from "./orderBook";
import { documentAddress } from "./orderDocuments";
import { ratingDataFor } from "./ratingBook";
import { subOrderCosts } from "./subOrderCosts";

/** An order as the history of the online shop lists it. */
export function shopOrder(call: Call, order: StoredOrder): ShopOrder {
  // The invoices count as ready only when all suborders are handed over, though each suborder
  // shows its own invoice as soon as it is handed over itself.
  return {
    code: order.code,
    created: order.placedAt.toISOString(),
    invoicesReady: order.subOrders.every((subOrder) => isHandedOver(order, subOrder)),
    subOrders: order.subOrders.map((subOrder) => shopSubOrder(call, order, subOrder)),
  };
}

export function shopSubOrderDetails(call: Call, order: StoredOrder, subOrder: StoredSubOrder): ShopSubOrder {
  const costs = subOrderCosts(order, subOrder);
  // The short form must be spread first, because the detailed entries below replace its entries.
  // Its totalPrice stays and equals totalPriceWithTax, as both come from the same total.
  return {
    ...shopSubOrder(call, order, subOrder),
    entries: subOrder.lines.map((line, place) => detailedEntry(call, line, place)),
    subTotal: price(call, costs.subTotal),
    deliveryCost: price(call, costs.deliveryCost),
    deliveryCostAssembling: price(call, costs.assemblyCost),
    paymentCost: price(call, costs.paymentCost),
    voucherSum: price(call, costs.vouchers),
    totalTax: price(call, costs.tax),
    totalPriceWithTax: price(call, costs.total),
  };
}

function shopSubOrder(call: Call, order: StoredOrder, subOrder: StoredSubOrder): ShopSubOrder {
  return {
    code: subOrder.code,
    parentOrderCode: order.code,
    created: order.placedAt.toISOString(),
    invoiceUrl: isHandedOver(order, subOrder) ? documentAddress(call, order, subOrder, "invoice") : undefined,
    totalPrice: price(call, subOrderCosts(order, subOrder).total),
    entries: subOrder.lines.map((line, place) => entry(call, line, place)),
  };
}

function entry({ country }: Call, line: OrderLine, entryNumber: number): ShopEntry {
  const { code, name, mainPicture, configuredProductData } = entryRecord(country, line).product;
  // The number is the place in the suborder's lines and starts at 0. Pieces are given for every
  // line, the delivered amount only for products with a package size. A configured product goes by
  // its configured name where it has one.
  return {
    entryNumber,
    quantity: line.pieces,
    unitBasedCalculation: line.product.packageSize ? { deliveryAmount: line.quantity } : undefined,
    product: { code, name: configuredProductData?.name ?? name, picture: mainPicture },
  };
}

function detailedEntry(call: Call, line: OrderLine, entryNumber: number): ShopEntry {
  const listed = entry(call, line, entryNumber);
  const { color, configuredProduct } = entryRecord(call.country, line).product;
  const { code, size } = line.product;
  // The inner spread keeps code, name and picture; without it the new product object would replace
  // them. A size of width 200, depth 90 and height 80 becomes "200/90/80". Every data sheet
  // carries the article's code as its file name and its own code as seoText.
  return {
    ...listed,
    product: {
      ...listed.product,
      price: price(call, line.basePrice),
      color,
      attributes: { dimensions: { strRepresentation: [size.width, size.depth, size.height].join("/") } },
      visible: true,
      configuredProduct,
      ratingData: ratingDataFor(call, line.product),
      dataSheets: dataSheetsOf(line.product).map((sheet) => ({
        altText: textFor(call.country, sheet.name),
        cdnFilename: code,
        seoText: sheet.code,
      })),
    },
  };
}

/**
 * Gives the bare number for calculating and the label for display.
 */
function price({ country }: Call, value: number): ShopPrice {
  return { value, formattedValue: priceLabel(country, value) };
}
