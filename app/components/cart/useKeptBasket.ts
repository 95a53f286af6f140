import type { Basket } from "@core/basket/Basket";
import { useLastValue } from "@core/react/useLastValue";
import { isEmpty } from "@core/values/isEmpty";

/** After a failure the store holds nothing, though the goods are still there: the screen keeps what it has shown. */
export function useKeptBasket(held: Partial<Basket>): Partial<Basket> {
  return useLastValue(isEmpty(held) ? undefined : held) ?? held;
}
