/*
 * Turns a delivery option into short strings for the cart: its costs, its pickup time, or its
 * delivery time with costs. Prices run through formatPrice, while the store flags of the config
 * choose brackets, separators and whether costs stand beside a time. The two time texts are empty
 * for an option they have nothing to say about.
 */
import { formatPrice } from "@app/utils/formatutils";
import type { DeliveryOption } from "@core/basket/DeliveryOption";
import type { Config } from "@core/configuration/configuration";

// All of these are markup.

export function costLabel(
  config: Config,
  { code, deliveryCost, assemblyCostSingle }: DeliveryOption,
): string {
  const hasAssembly = code !== "delivery" && code !== "selfservice" && assemblyCostSingle;
  const costs = hasAssembly ? [deliveryCost, assemblyCostSingle] : [deliveryCost];
  return costs.map((cost) => formatPrice(config, cost)).join(" + ");
}

/** Follows the name of the store. */
export function pickupTimeText(config: Config, { deliveryCost, deliveryTimeText }: DeliveryOption): string {
  if (!deliveryTimeText) return "";
  return config.isVok ? deliveryTimeText : ` (${formatPrice(config, deliveryCost)}) ${deliveryTimeText}`;
}

export function deliveryText(config: Config, option: DeliveryOption): string {
  if (option.code !== "delivery" && option.code !== "deliveryAndAssembly") return "";
  const prefix = config.isPllr ? `(${namedCosts(config, option)})` : "";
  // The separator stays even when prefix or time is missing, so without isPllr the result starts
  // with a comma.
  const separator = config.isSndr ? ",<br />" : ", ";
  return prefix + separator + (option.deliveryTimeText ?? "");
}

function namedCosts(config: Config, option: DeliveryOption): string {
  const { code, deliveryCost, deliveryCostText = "", assemblyCostSingle, assemblyCostText = "" } = option;
  if (code === "delivery") return deliveryCostText;
  return formatPrice(config, deliveryCost) + (assemblyCostSingle ? " + " : "") + assemblyCostText;
}
