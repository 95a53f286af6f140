/*
 * Builds a fixed list of 23 orders out of a few addresses, positions and groups. The forms vary by
 * the remainders of running numbers and not by chance, so an order looks the same on every load.
 * `order` picks the kind of sale and the number of parts, and `subOrder` picks groups, status,
 * documents and balances. Orders share the same group and position objects, so changing one of
 * them in place would change it in the others too.
 */
import type {
  OnlineOfflineOrder,
  OnlineOfflineOrderList,
  OrderAddress,
  OrderDocument,
  Position,
  PositionGroup,
  SubOrder,
} from "@core/order/OnlineOfflineOrder";
import { range, sumBy } from "es-toolkit";

const person = { firstName: "Erika", lastName: "Beispiel", zip: "4020", city: "Linz", country: "AT" };
const billing: OrderAddress = { ...person, type: "billing", street: "Musterweg 1" };
const elsewhere: OrderAddress = { ...person, type: "delivery", street: "Seestraße 7" };

const paper = (type: string): OrderDocument => ({
  type,
  name: type,
  downloadAble: true,
  mimeType: "PDF",
  downloadInformation: `https://files.example/${type}.pdf`,
});

/**
 * `own` comes last and overrides the defaults. Values above 900 count as rated: the table at 999
 * is, the chair at 79.9 is not.
 */
const position = (productNumber: string, name: string, value: number, own: Position = {}): Position => ({
  productNumber,
  productLink: `/p/${productNumber}`,
  name,
  amount: 1,
  value: { type: "Positionswert", currency: "EUR", value },
  picture: name.toLowerCase(),
  positionDetailStatus: "closed",
  visible: true,
  ratingData: { ratingEnabled: true, isRated: value > 900, ratingStars: 4 },
  ...own,
});

const table = position("100", "Esstisch", 999, {
  type: "article",
  deliveryFlag: "03",
  documents: [paper("Montageanleitung")],
});
const chair = position("200", "Stuhl", 79.9);
/**
 * Amount and value are negative, so a return lowers the total of its sub-order.
 */
const chairBack = position("200", "Stuhl", -79.9, { amount: -1, deliveryFlag: "ORDER" });

/**
 * The order matters: `subOrder` picks by place, and place 1 is the group that a cash sale consists
 * of.
 */
const groups: PositionGroup[] = [
  {
    type: "order",
    status: "open",
    isSelfservice: "false",
    positions: [
      table,
      position("101", "Kissen", 49.9, { type: "partarticle", referenceId: "100", amount: 2 }),
      position("300", "Schrank", 2400, {
        type: "configuredarticle",
        deliveryFlag: "01",
        positionDetailStatus: "open",
      }),
      position("", "Montage", 149, { type: "service", productLink: "", picture: "", visible: false }),
    ],
  },
  {
    type: "order",
    status: "closed",
    isSelfservice: "true",
    storeName: "Linz",
    storeAddress: "Werftweg 7, 4020 Linz",
    storeOpeningHours: "Mo-Sa 9-18",
    paymentInformation: "Zahlung bei Abholung",
    positions: [
      position("400", "Wohnwand", 0, { type: "article", amount: 0 }),
      position("401", "Regal", 320, { type: "partarticle", referenceId: "400", deliveryFlag: "51" }),
      position("500", "Sofa", 1850, {
        type: "catalogarticle",
        description: "<p>Bezug nach Musterkarte.</p>".repeat(12),
        visible: false,
      }),
    ],
  },
  { type: "return", status: "open", isSelfservice: "false", positions: [chairBack] },
  { type: "complaint", status: "closed", isSelfservice: "false", positions: [chair] },
  { type: "reversal", status: "closed", isSelfservice: "false", positions: [chairBack] },
];

function subOrder(number: number, isCashSale: boolean): SubOrder {
  // Other sales lose the group at the remainder of 7: number 8 lacks the one at place 1, while 5
  // and 6 keep all five.
  const positionGroups = isCashSale ? groups.slice(1, 2) : groups.filter((_, place) => place !== number % 7);
  const positions = positionGroups.flatMap((group) => group.positions ?? []);
  // Values count once, whatever the amount. Rounding to cents removes the traces of adding
  // fractions; a cash sale gives 0 + 320 + 1850 = 2170.
  const total = Math.round(sumBy(positions, ({ value }) => value?.value ?? 0) * 100) / 100;
  // `complete` has to stay first, as even numbers show that balance alone.
  const balances = Object.entries({ complete: total, offen: 0, bezahlt: total });
  return {
    number: `TEST-${number}`,
    createdAt: number % 2 ? "2024-03-01T09:15:30.123456Z" : "2024-02-10T10:00Z",
    subOrderType: isCashSale ? "bv" : "kv",
    seller: number % 2 ? "A. Berater" : "",
    paymentType: "Kreditkarte",
    status: (["open", "completed", "closed"] as const)[number % 3],
    customerAddresses: number % 4 === 1 ? [elsewhere] : undefined,
    balances: balances
      .slice(0, number % 2 ? 3 : 1)
      .map(([type, value]) => ({ type, currency: "EUR", value })),
    documents: [paper("KV"), paper("Rechnung")].slice(0, number % 3),
    positionGroups,
  };
}

function order(place: number): OnlineOfflineOrder {
  const isOnline = place % 2 === 0;
  // Places 5, 11 and 17, all odd, so a cash sale always belongs to a store.
  const isCashSale = place % 6 === 5;
  // The first five orders have three parts with the numbers 0 to 14. Later ones have a single
  // part, numbered 15, 18 and so on, so no number occurs twice.
  return {
    code: `test-${place}`,
    ...(isOnline ? { hybrisNumber: `W-${5000 + place}` } : { store: "Linz", storeId: "L1" }),
    customerAddresses: isCashSale ? undefined : [billing, { ...billing, type: "delivery" }],
    subOrders: range(place < 5 ? 3 : 1).map((part) => subOrder(3 * place + part, isCashSale)),
  };
}

/** Orders of every form, for testers without an account that has them. */
export const ordersSample: OnlineOfflineOrderList = { totalPages: 5, orders: range(23).map(order) };
