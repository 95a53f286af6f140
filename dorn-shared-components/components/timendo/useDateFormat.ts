import { useAppContext } from "@core/react/AppContext";
import { formatDate } from "@shared/utils/common";

/** Writes dates with the names of the shop's language. */
export function useDateFormat() {
  const context = useAppContext();
  return (date: Date, pattern: string) => formatDate(context, date, pattern);
}
