/*
 * Loads the initial data and the feature switches side by side and spreads them over the store:
 * settings go to the configuration, texts and form data to the locale. Failures travel inside the
 * outcomes until both requests have ended, and only then does `getAppData` throw. A page whose
 * state was rendered by a server takes the other way in, `initPreloadedStates`, which loads
 * nothing and only restores the operations.
 */
import type { Config, SettingsSection } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { extendLocale } from "@core/locale/extendLocale";
import { outcomeOf, readableFailure } from "@core/requests/outcome";
import { isEmpty } from "@core/values/isEmpty";
import { actionTypes } from "@shared/actionTypes";
import { common, type InitialData } from "@shared/api/common";
import type { SharedThunk } from "@shared/reducers/reducers";
import { extendConfig, setConfig } from "./config";
import { getAllFeatures } from "./configuration";
import { initLocale } from "./locale";
import type { SharedRequest } from "./requests";

type Messages = NonNullable<InitialData["messages"]>;
type TransformMessages = (config: Config, messages: Messages) => Messages;

/**
 * Loads what no screen can do without: country settings, texts and feature switches. What arrives is applied
 * even when the rest fails; then the promise rejects.
 */
export function getAppData(transformMessages?: TransformMessages): SharedThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { config } = getState();
    dispatch({ type: actionTypes.SHARED_REQUEST_APPDATA });
    // The two don't depend on each other. `outcomeOf` turns a failure of the initial data into a
    // value, so it doesn't cut the wait for the features short.
    const [initialData, features] = await Promise.all([
      dispatch(getInitialData(transformMessages)),
      dispatch(getAllFeatures()),
    ]);

    // Without an answer the settings stay as they are, and the locale is still set up, with no
    // texts.
    const { messages = {}, formData, ...settings } = initialData.answer ?? {};
    const countrySettings = countrySettingsOf(settings);
    if (countrySettings) dispatch(setConfig(countrySettings));
    // `config` was read before `setConfig` and doesn't see the settings merged above. That is
    // enough for `iso`, which is not among them; a setting that is would have to be read through
    // `getState()` again.
    dispatch(initLocale({ messages, formData, iso: config.get("iso") }));

    if (initialData.state === "done" && !features.failure) {
      dispatch({ type: actionTypes.SHARED_REQUEST_APPDATA_SUCCESS });
      return;
    }
    // When both requests fail, the cause is the failure of the initial data.
    const error = new Error(`Error loading necessary app data from ${config.get("baseUrl")}`, {
      cause: initialData.failure ?? features.failure,
    });
    // The locale is read again here, so the failure can be told in the texts that have just
    // arrived.
    dispatch({
      type: actionTypes.SHARED_REQUEST_APPDATA_FAILURE,
      data: readableFailure(error, getState().locale),
    });
    throw error;
  };
}

/** The texts are transformed as soon as they are there, while other data may still travel. */
export function getInitialData(transformMessages?: TransformMessages): SharedRequest<InitialData> {
  return (_dispatch, getState) => {
    const { config, locale } = getState();
    const { getInitialDataMobile, getInitialDataDesktop } = common(config);
    return outcomeOf(async () => {
      const data = await (environment().isMobile ? getInitialDataMobile() : getInitialDataDesktop());
      // The transformation is never called with missing or empty texts, so it needn't handle them.
      if (!transformMessages || !data.messages || isEmpty(data.messages)) return data;
      return { ...data, messages: transformMessages(config, data.messages) };
    }, locale);
  };
}

/**
 * Turns the back end's spelling into settings: "dd.MM.yyyy" becomes "DD.MM.YYYY", a missing or
 * empty format becomes "Y-MM-DD", and only the text "true" shows the warehouses.
 */
function countrySettingsOf({ configuration, currency }: InitialData): SettingsSection | undefined {
  // Without a configuration no setting changes, not even the currency; otherwise the defaults
  // below would overwrite what is there.
  if (!configuration || isEmpty(configuration)) return undefined;
  const { country, dateFormat, displayWarehouses, trustedShopId } = configuration;
  return {
    country,
    coreDateFormat: dateFormat?.toUpperCase() || "Y-MM-DD",
    displayWarehouses: displayWarehouses === "true",
    trustedShopId,
    currency,
  };
}

/** Gives the configuration and texts that a server has rendered with their operations back. */
export function initPreloadedStates(): SharedThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { config, locale } = getState();
    // Both parts are needed. The rejection carries no reason, so a caller can only learn that
    // there was no usable state.
    if (isEmpty(config.finalConfig) || !locale.messages) return Promise.reject();
    dispatch({ type: actionTypes.SHARED_INIT_CONFIG, data: extendConfig(config, dispatch, getState) });
    dispatch({ type: actionTypes.SHARED_INIT_LOCALE, data: extendLocale(locale) });
  };
}
