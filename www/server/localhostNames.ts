import dns from "node:dns";

// Browsers find every name under "localhost" on this machine; Node would ask the network for them.
const { lookup } = dns;
Object.assign(dns, {
  lookup: (name: string, ...rest: unknown[]) =>
    Reflect.apply(lookup, dns, [name.endsWith(".localhost") ? "localhost" : name, ...rest]),
});
