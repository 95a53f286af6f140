import type { AddressRecord } from "@core/account/types";
import { range } from "es-toolkit";
import { products } from "./products";
import { samples } from "./samples";

/** How far goods have come. */
export type SubOrderStatus =
  "ordered" | "inpreparation" | "shipped" | "delivered" | "readytopickup" | "pickedup" | "cancelled";

/** What was bought before the sandbox opened. */
export interface PastPurchase {
  /** The first name of a sample customer, or a guest. */
  buyer: string | Pick<AddressRecord, "firstname" | "lastname">;
  daysAgo: number;
  goods: PastGoods[];
  /** How far the goods of each way have come; all the way unless given. */
  reached?: Partial<Record<"parcel" | "carrier" | "pickup", SubOrderStatus>>;
  /** Online unless given; a cash sale is what one carries out of a store. */
  kind?: "store" | "cashSale" | "reservation";
  /** In instalments unless given. */
  payment?: { code: string; cost?: number };
  vouchers?: string[];
  /** What goes to the buyer's second address. */
  toSecondAddress?: "all" | "parcel";
}

export interface PastGoods {
  code: string;
  pieces?: number;
  /** Delivered unless given. */
  how?: "deliveryAndAssembly" | "selfservice";
  isConfigured?: boolean;
  isFromCatalogue?: boolean;
  /** Code of the article that it belongs to. */
  partOf?: string;
  hasArrived?: boolean;
  /** What became of one piece afterwards. */
  later?: { kind: "return" | "complaint" | "reversal"; isOpen?: boolean };
}

/** Numbers to look up; the same in every brand and country. */
export const sampleOrders = {
  /** Mia's: a sofa with cushions that waits for a delivery date, a parcel on its way, a lamp ready in a store. */
  underWay: "4710000001",
  /** Mia's, from a store: a kitchen made to measure, of which the fridge has come. */
  kitchen: "4710000002",
  reserved: "R4710000003",
  /** Mia's, with a return, a complaint and a cancelled piece. */
  troubled: "4710000004",
  hundredPositions: "4710000005",
  cashSale: "4710000006",
  /** Mia's: a wall unit that is sold in parts, and floor tiles by the square metre. */
  inParts: "4710000007",
  cancelled: "4710000008",
  /** The guest Dvořák waits for a delivery date. */
  ofDvorak: "4710000009",
  /** A parcel for the guest "O'Neil 100%". */
  ofONeil: "4710000010",
};

const SOFA = "21010601";
const WALL_UNIT = "21060301";
const smallGoods = products.filter(({ shipping, bargain }) => shipping === "parcel" && !bargain);

/** Numbered in this order. Eva and Tom have bought nothing, and nothing of Paul's is open. */
export const pastPurchases: PastPurchase[] = [
  {
    buyer: "Mia",
    daysAgo: 3,
    goods: [
      { code: SOFA, how: "deliveryAndAssembly" },
      { code: "29010101", partOf: SOFA },
      { code: samples.parcel, pieces: 2 },
      { code: "29020401" },
      { code: "28020101", how: "selfservice" },
    ],
    reached: { carrier: "inpreparation", parcel: "shipped", pickup: "readytopickup" },
    vouchers: ["HOME100"],
    toSecondAddress: "parcel",
  },
  {
    buyer: "Mia",
    daysAgo: 12,
    kind: "store",
    goods: [
      { code: "24010101", how: "deliveryAndAssembly", isConfigured: true },
      { code: samples.withEnergyLabel, hasArrived: true },
      { code: "24020201", how: "deliveryAndAssembly", isFromCatalogue: true },
    ],
    reached: { carrier: "inpreparation" },
    payment: { code: "tillcard" },
  },
  {
    buyer: "Mia",
    daysAgo: 1,
    kind: "reservation",
    goods: [{ code: "22020101", pieces: 2, how: "selfservice" }],
    reached: { pickup: "ordered" },
    payment: { code: "oncollection" },
  },
  {
    buyer: "Mia",
    daysAgo: 20,
    goods: [
      { code: samples.fewRatings, pieces: 4, later: { kind: "return", isOpen: true } },
      { code: "28010101", later: { kind: "complaint" } },
      { code: "32010101", pieces: 2, later: { kind: "reversal" } },
    ],
    payment: { code: "ondelivery", cost: 5 },
    vouchers: ["WELCOME10"],
  },
  {
    buyer: "Mia",
    daysAgo: 45,
    goods: smallGoods.slice(0, 100).map(({ code }) => ({ code })),
    toSecondAddress: "all",
  },
  {
    buyer: "Mia",
    daysAgo: 8,
    kind: "cashSale",
    goods: [
      { code: "24030201", pieces: 3, how: "selfservice" },
      { code: "32020101", how: "selfservice" },
    ],
    payment: { code: "cash" },
  },
  {
    buyer: "Mia",
    daysAgo: 70,
    goods: [
      { code: samples.bulky, partOf: WALL_UNIT },
      { code: "22030101", partOf: WALL_UNIT },
      { code: samples.pricedByArea, pieces: 3, later: { kind: "return" } },
    ],
  },
  {
    buyer: "Mia",
    daysAgo: 100,
    goods: [{ code: "21020101" }],
    reached: { carrier: "cancelled" },
  },
  {
    buyer: { firstname: "Jan", lastname: "Dvořák" },
    daysAgo: 5,
    goods: [{ code: samples.withDataSheets, how: "deliveryAndAssembly" }, { code: samples.manyRatings }],
    reached: { carrier: "inpreparation" },
  },
  {
    buyer: { firstname: "Kim", lastname: "O'Neil 100%" },
    daysAgo: 2,
    goods: [{ code: samples.noRatings }],
    reached: { parcel: "shipped" },
  },
  { buyer: "Paul", daysAgo: 40, goods: [{ code: "27010101" }], toSecondAddress: "all" },
  { buyer: "Paul", daysAgo: 200, kind: "store", goods: [{ code: "26010201", how: "selfservice" }] },
  ...range(14).map(
    (month): PastPurchase => ({
      buyer: "Mia",
      daysAgo: 130 + 31 * month,
      goods: smallGoods
        .filter((_product, place) => place % 50 === 3 * month + 1)
        .slice(0, 1 + (month % 3))
        .map(({ code }) => ({ code })),
      payment: { code: "ondelivery", cost: 5 },
    }),
  ),
];
