import { extendLocale } from "@core/locale/extendLocale";
import type { Locale } from "@core/locale/locale";
import type { Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";

declare module "@core/store/action" {
  interface ActionData {
    SHARED_INIT_LOCALE: Locale;
  }
}

/** Answers every lookup with the empty text until the application data has been loaded, or if it never is. */
const noTexts = extendLocale({});

export const locale: Reducer<Locale> = (state = noTexts, action) =>
  action.type === actionTypes.SHARED_INIT_LOCALE ? action.data : state;
