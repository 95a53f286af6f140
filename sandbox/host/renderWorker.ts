import dns from "node:dns";
import type { PageRequest, RenderedPage } from "@www/server";
import { serverBundle } from "./build";

resolveLocalNames();

const { render }: { render(request: PageRequest): Promise<RenderedPage> } = await import(serverBundle.href);

export default render;

/** Browsers find every name under "localhost" on this machine; Node asks the network for them. */
function resolveLocalNames() {
  const { lookup } = dns;
  const lookupLocally = (name: string, ...rest: unknown[]) =>
    Reflect.apply(lookup, dns, [name.endsWith(".localhost") ? "localhost" : name, ...rest]);
  dns.lookup = Object.assign(lookupLocally, { __promisify__: lookup.__promisify__ });
}
