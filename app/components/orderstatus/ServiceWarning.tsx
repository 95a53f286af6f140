import { formatOrderStatusWarning } from "@app/utils/orderStatusTexts";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import type { Subsidiary } from "@core/stores/Subsidiary";

/** Asks the customer to call the store, since no delivery dates can be offered here. */
export function ServiceWarning({ subsidiary }: { subsidiary?: Subsidiary }) {
  const html = formatOrderStatusWarning(useAppContext().locale, subsidiary?.address?.phone1);
  return <Markup className="orderstatus-warning" role="alert" html={html} />;
}
