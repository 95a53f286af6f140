import { extendLocale } from "@core/locale/extendLocale";
import type { Locale } from "@core/locale/locale";
import { payloadOf, type Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";

/** Answers every lookup with the empty text until the application data has been loaded, or if it never is. */
const noTexts = extendLocale({});

export const locale: Reducer<Locale> = (state = noTexts, action) =>
  action.type === actionTypes.SHARED_INIT_LOCALE ? payloadOf<Locale>(action) : state;
