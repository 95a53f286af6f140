import type { Locale } from "@core/locale/locale";
import { payloadOf, type Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";

/** Empty until the application data has been loaded. */
const noTexts = {} as Locale;

export const locale: Reducer<Locale> = (state = noTexts, action) =>
  action.type === actionTypes.SHARED_INIT_LOCALE ? payloadOf<Locale>(action) : state;
