/*
 * Sends requests to whole addresses outside the shop's api, without version prefix or CSRF token.
 * The four methods share one operation and differ in the HTTP method alone. A call resolves with
 * the payload of the answer, or tracks an error and rejects.
 */
import { trackError } from "@app/utils/trackingutils";
import type { Config } from "@core/configuration/configuration";
import { payloadOfAnswer } from "@core/transport/outcome";
import { send } from "@core/transport/send";
import type { Operation, RequestMethod, RestClient } from "@core/transport/types";

interface ExternalOptions {
  data?: object;
  params?: Record<string, unknown>;
}

const ACCEPT = "application/vnd.optile.payment.advanced-v1-extensible+json";

/** The client for the addresses of the payment orchestration service, which gets nothing of the shop's session. */
export function externalApiUtils(config: Config): RestClient<ExternalOptions> {
  const operation =
    (method: RequestMethod): Operation<ExternalOptions> =>
    async (url, { data, params } = {}) => {
      // Accept header and JSON body go together: without data neither is set, even for a POST.
      const { answer, failure } = await send({
        method,
        url,
        params,
        publicFile: true,
        ...(data && { headers: { Accept: ACCEPT }, body: { kind: "json", data } }),
      });
      // An answer without a body is treated as failed too; the rejection then carries undefined.
      if (!failure && answer.body !== undefined) return payloadOfAnswer(answer.body);
      trackError(config, {
        message: typeof failure === "object" ? failure.message : failure,
        source: "page",
      });
      return Promise.reject(failure);
    };

  return { get: operation("GET"), post: operation("POST"), put: operation("PUT"), del: operation("DELETE") };
}
