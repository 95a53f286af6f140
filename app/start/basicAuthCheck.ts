import type { Config } from "@core/configuration/configuration";
import { osUtils } from "@core/device/osUtils";
import { phoneBridge } from "@core/phoneBridge";
import { send } from "@core/transport/send";

/** Attempts that follow a first one that has failed. */
const MAX_NUMBER_OF_BASIC_AUTH_ATTEMPTS = 5;

/** Resolves once the back end's host accepts the phone's basic authentication; other devices need none. */
export async function basicAuthCheck(config: Config): Promise<void> {
  const [host = ""] = config.get("baseUrl")?.match(/^https?:\/\/[^/?#]+/) ?? [];
  const authenticate = authentication(`${host}?_dc=${Date.now()}`);
  if (!authenticate) return;

  for (let repeated = 0; repeated <= MAX_NUMBER_OF_BASIC_AUTH_ATTEMPTS; repeated += 1) {
    if (await authenticate()) return;
  }
  return Promise.reject("Basic auth failure");
}

/** How the phone asks for the credentials of an address, and whether they were accepted. */
function authentication(url: string): (() => Promise<boolean>) | undefined {
  const dialog = phoneBridge()?.authDialog;
  if (osUtils.is("iOS") && dialog) {
    return () =>
      new Promise((resolve) => {
        dialog.authenticate(
          url,
          () => resolve(true),
          () => resolve(false),
        );
      });
  }
  if (osUtils.is("Android")) return async () => (await send({ method: "GET", url })).answer?.status === 200;
}
