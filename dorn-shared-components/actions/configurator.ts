import type { ConfiguratorStart } from "@core/product/configurator";
import { actionTypes } from "@shared/actionTypes";
import { configurator } from "@shared/api/configurator";
import type { SharedRequest } from "./requests";
import { write } from "./writes";

/** Has the configurator prepared for a product. The caller opens it, or tells why not. */
export function initConfigurator(deviceType: string, productCode: string): SharedRequest<ConfiguratorStart> {
  return write({
    type: actionTypes.SHARED_CONFIGURATOR_INIT,
    key: productCode,
    failureShownBy: "screen",
    async send({ config }) {
      const start = await configurator(config).initConfigurator(deviceType, productCode);
      if (!/^https?:\/\//i.test(start.url)) throw new Error("The configurator has no web address");
      return start;
    },
  });
}
