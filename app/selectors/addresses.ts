import type { RootState } from "@app/reducer/reducers";
import { hasActiveCountry } from "@app/utils/addressutils";

/** Whether the account's address book holds an address outside the shop's country. */
export const showAddressCountryInfo = ({ account, config }: RootState): boolean =>
  account.addresses?.addresses?.some((address) => !hasActiveCountry(config, address)) ?? false;
