import type { ConfigurationTable } from "@core/configuration/configuration";
import { countries } from "./countries";
import { general } from "./general";
import { baseUrlMatchers } from "./hostMatchers";
import { notFoundLinks } from "./notFoundLinks";

/** The shop's own settings: defaults, host matchers and what differs by country. */
export const applicationTable: ConfigurationTable = {
  general: { ...general, baseUrlMatchers },
  ...Object.fromEntries(Object.entries(countries).map(([code, section]) => [`${code}-d`, section])),
  ...countries,
  error: { 404: notFoundLinks },
};
