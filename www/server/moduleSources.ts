const sources = new WeakMap<object, string>();

/** The server's build lets every `import()` of the shop call this (see serverBuild.ts). */
export function noteSource<Module extends object>(module: Module, source: string): Module {
  for (const value of Object.values(module)) {
    if (value instanceof Object) sources.set(value, source);
  }
  return module;
}

/** The file of a screen that is loaded on demand, as the manifests of the web build name it. */
export const sourceOf = (screen: object) => sources.get(screen);
