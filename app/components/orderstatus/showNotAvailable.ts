import { showErrorMessage } from "@app/actions/errorActions";
import type { Locale } from "@core/locale/locale";

/** The one dialog for an order that was not found and for a booking that has failed. */
export const showNotAvailable = (locale: Locale) =>
  showErrorMessage(
    locale.getMessage("orderstatus.error.notAvailable.title"),
    locale.getMessage("orderstatus.error.notAvailable.description"),
  );
