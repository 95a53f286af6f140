import { isPlainObject } from "es-toolkit";
import type { FastifyInstance } from "fastify";
import { shopMemory } from "./memory";
import type { Premises } from "./shop";

/**
 * Lists that nobody has agreed an order for, by what their answer's address holds and by their name in it: the shop
 * looks for entries in them, or sorts them itself. All others are shown as they come.
 */
const listsWithoutOrder: [address: string, ...names: string[]][] = [
  ["", "salesTaxNumbers"],
  ["/appointments/availableTimeslots", "availableTimeslots"],
  ["/campaign", "campaigns"],
  ["/checkout/", "paymentOptions"],
  ["/configuration/features-config", "features"],
  ["/orders/onlineoffline", "balances", "customerAddresses"],
  ["/product/offerids", "offerIds"],
  ["/reservation/subsidiarydetail", "entries"],
  // The answer itself.
  ["/reservation/subsidiarylist", "data"],
  ["/subsidiaries/near", "subsidiaries"],
];

/** Records whose names are data themselves, such as the codes of texts: an unknown one would be another text. */
const maps = [
  "messages",
  "questionMap",
  "valueToVariantValueMap",
  "variantBeanGroupMap",
  "variantProductWrapperMap",
];

/** Worked out with fractions, which leave a rest. */
const sums = ["appliedAmount", "grandTotalPrice", "subTotal", "totalPrice", "totalTax"];

/** Texts that are missing when they are empty, too. */
const emptyTexts = ["assemblyAvailable", "eeClass", "eeClassColor"];

/** How often each address has answered. */
const timesAnswered = shopMemory(() => new Map<string, number>());

/**
 * The retailer's back end owes the shop what was agreed and no more. So in each answer here the rest is another: every
 * record has fields that the shop does not know, what a sample leaves undefined is null or empty, sums are not quite
 * round, and lists without an order are turned.
 *
 * To see the same order again, reset the sandbox and repeat the steps: the n-th answer of an address has its lists
 * turned by n entries.
 */
export function varyAnswers(server: FastifyInstance, premises: Premises) {
  server.addHook("preSerialization", async ({ routeOptions: { url = "" } }, _reply, answer) => {
    if (url.startsWith("/sandbox/")) return answer;
    const times = timesAnswered(premises.shop);
    const turn = (times.get(url) ?? 0) + 1;
    times.set(url, turn);
    const unordered = listsWithoutOrder.flatMap(([address, ...names]) =>
      url.includes(address) ? names : [],
    );
    return varied("", answer, { turn, unordered });
  });
}

interface Variation {
  turn: number;
  unordered: string[];
}

function varied(name: string, value: unknown, variation: Variation): unknown {
  const { turn, unordered } = variation;
  if (value === undefined) return emptyTexts.includes(name) ? "" : null;
  if (typeof value === "number") {
    return sums.includes(name) && !Number.isInteger(value) ? value + turn / 1e9 : value;
  }
  if (Array.isArray(value)) {
    const start = unordered.includes(name) ? turn % value.length : 0;
    return [...value.slice(start), ...value.slice(0, start)].map((entry) => varied("", entry, variation));
  }
  if (!isPlainObject(value)) return value;

  const fields = Object.entries(value).map(([field, held]) => [field, varied(field, held, variation)]);
  return { ...Object.fromEntries(fields), ...(!maps.includes(name) && unknownFields()) };
}

const unknownFields = () => ({
  unknownNumber: Math.floor(Math.random() * 1e6),
  unknownRecord: { time: Date.now() },
});
