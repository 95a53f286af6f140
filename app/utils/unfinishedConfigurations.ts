import { storage } from "@core/storage/storage";

const KEY = "unfinishedConfigurations";

/** The configured piece of each product that has not reached the cart, by the product's code. */
export const unfinishedConfigurations = () => storage.session().get<Record<string, string>>(KEY) ?? {};

export const keepConfiguration = (productCode: string, configuredId: string | undefined) =>
  storage.session().set(KEY, { ...unfinishedConfigurations(), [productCode]: configuredId });

/** For a logout: nobody else may be sold what that customer has configured. A session that runs out keeps it. */
export const forgetConfigurations = () => storage.session().remove(KEY);
