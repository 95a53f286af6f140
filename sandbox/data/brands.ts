/** The three shops that share this client, and the colour of the sofa on their start page. */
export const brands = {
  dornvale: { name: "Dornvale", sofa: "petrol" },
  pellaro: { name: "Pellaro", sofa: "rosa" },
  sandrik: { name: "Sandrik", sofa: "blau" },
};

export type Brand = keyof typeof brands;

export function brandOf(host: string): Brand {
  if (host.includes("pellaro.")) return "pellaro";
  return host.includes("sandrik.") ? "sandrik" : "dornvale";
}
