import type { Config } from "@core/configuration/configuration";
import { type Credentials, oauth } from "@shared/api/oauth";

/**
 * Gets the customer whom the back end has just logged in a token of their own, unless theirs is stored. Without
 * it the login has failed, so the back end's session ends as well.
 */
export async function storeUserToken(
  config: Config,
  credentials: Credentials,
  endSession: () => Promise<unknown>,
): Promise<void> {
  const { getLoginOauthToken, oAuthStorageHandler } = oauth(config);
  if (oAuthStorageHandler.hasTokenOf(credentials.username)) return;
  oAuthStorageHandler.removeOauthToken();
  try {
    const token = await getLoginOauthToken(credentials);
    oAuthStorageHandler.removeOauthAnonymousToken();
    oAuthStorageHandler.setOauthToken(token);
    oAuthStorageHandler.setTokenOwner(credentials.username);
  } catch (failure) {
    await endSession().catch(() => undefined);
    throw failure;
  }
}
