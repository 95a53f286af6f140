import type { CurrentUser, ShortUser } from "@core/account/types";
import type { Config } from "@core/configuration/configuration";

/** The user's name and contact data are those of their first address in the shop's country. */
export function extractDataFromUser(config: Config, user: CurrentUser): ShortUser {
  const { anonymous, alias = "", uid, inlineEditEnabled, addressManagement } = user;
  const countryCode = config.get("countryCode")?.toLowerCase();
  const address = addressManagement?.addresses?.find(({ country }) => country?.toLowerCase() === countryCode);
  return {
    anonymous,
    alias,
    ...(address && {
      firstname: address.firstname,
      lastname: address.lastname,
      postalcode: address.postalcode,
      town: address.town,
      phone1: address.phone1,
    }),
    ...(!anonymous && { email: uid, inlineEditEnabled }),
  };
}
