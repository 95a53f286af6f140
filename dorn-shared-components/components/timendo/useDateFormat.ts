import { useAppContext } from "@core/react/AppContext";
import { formatDate } from "@shared/utils/common";

/** How screen readers say a day. */
export const SPOKEN_DAY = "dddd, DD. MMMM YYYY";

/** Writes dates with the names of the shop's language. */
export function useDateFormat() {
  const context = useAppContext();
  return (date: Date, pattern: string) => formatDate(context, date, pattern);
}
