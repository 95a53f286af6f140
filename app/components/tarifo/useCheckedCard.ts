import { useAppSelector } from "@app/store/hooks";
import type { TarifoData } from "@core/tarifo/types";
import { useState } from "react";

/** The card that had passed the check when the screen opened. A later login must not give its holder another number. */
export function useCheckedCard(): Partial<TarifoData> {
  const tarifoData = useAppSelector(({ tarifo }) => tarifo.tarifoData);
  const [card] = useState(tarifoData);
  return card;
}
