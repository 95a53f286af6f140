import { fileURLToPath } from "node:url";

const folder = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** The import names of the tree's folders; tsconfig.json holds the same list for the compiler. */
export const importNames = {
  "@app": folder("./app"),
  "@shared": folder("./dorn-shared-components"),
  "@core": folder("./core"),
  "@valdra": folder("./valdra"),
  "@www": folder("./www"),
  "@sandbox": folder("./sandbox"),
};
