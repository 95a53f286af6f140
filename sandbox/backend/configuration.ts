/*
 * Tells a client how its country is set up and which features are switched on. The switches belong
 * to the shop and are read at each request, so a change to them shows in the next answer. The list
 * and the single lookup draw on the same switches and give them in the same form.
 */
import type { Feature } from "@core/configuration/feature";
import { countryConfiguration } from "@sandbox/data/countries";
import { inWebShop } from "@sandbox/data/features";
import { formDataOf } from "@sandbox/data/formData";
import type { InitialData } from "@shared/api/common";
import type { Call, Family } from "./endpoints";
import { FailedAnswer } from "./failures";
import { messagesOf } from "./messages";

export const configuration: Family = ({ v2, v3 }) => {
  v2.get<InitialData>("/initialData", ({ shop, brand, country }) => ({
    ...countryConfiguration(country),
    messages: messagesOf(shop, brand, country),
    formData: formDataOf(country),
  }));

  v3.get<{ features: Feature[] }>("/configuration/features-config", (call) => ({
    features: Object.entries(switchesFor(call)).map(([code, enabled]) => feature(code, enabled)),
  }));

  v3.get<Feature>("/configuration/features-config/:code", (call) => {
    // The prefix that the answers carry is optional here: "feature.x" and "x" find the same
    // switch.
    const code = (call.params.code ?? "").replace(/^feature\./, "");
    const enabled = switchesFor(call)[code];
    // Compared with undefined, because a switch that is off is false and still has to be found.
    if (enabled === undefined) {
      throw new FailedAnswer(404, {
        errors: [{ type: "UnknownIdentifierError", message: `Unknown feature: ${code}` }],
      });
    }
    return feature(code, enabled);
  });
};

const switchesFor = ({ shop, isApp }: Call) => (isApp ? shop.features : inWebShop(shop.features));

function feature(code: string, enabled: boolean) {
  return { code: `feature.${code}`, enabled, restType: "feature" };
}
