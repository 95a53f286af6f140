/*
 * Looks up the published version in a JSON file whose name is put together from the configuration
 * and the phone's platform. Any failure of the request rejects the promise with an `Error`.
 */
import type { Config } from "@core/configuration/configuration";
import { phoneBridge } from "@core/phoneBridge";
import { payloadOfAnswer } from "@core/transport/outcome";
import { send } from "@core/transport/send";
import { REST_TIMEOUT_ERROR } from "@core/transport/types";
import type { PublishedVersion } from "@core/update/types";

/** The version that is published for this app, platform and country. */
export async function fetchLatestVersionInfo({ config }: { config: Config }): Promise<PublishedVersion> {
  // Without a phone bridge the Android file is asked for.
  const platform = phoneBridge()?.platformId ?? "android";
  const file = `version.${config.get("appName")}.${platform}.${config.get("initialState.countryCode")}.json`;
  const { answer, failure } = await send({
    method: "GET",
    url: `${config.get("baseUrl")}/appversions/${file}`,
    publicFile: true,
  });
  // A timeout arrives as the bare constant, other failures as objects with a `message`.
  if (failure) throw new Error(failure === REST_TIMEOUT_ERROR ? failure : failure.message);
  return payloadOfAnswer(answer.body);
}
