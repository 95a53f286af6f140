// Refuses modules whose names differ only by case: a Mac's disk ignores case, so an import there finds the wrong one.
import { readSources } from "./importCircles.mjs";

const modules = new Map();
for (const module of readSources().keys()) {
  const name = module.toLowerCase();
  if (modules.has(name)) {
    console.error(`Names that differ only by case: ${modules.get(name)}, ${module}`);
    process.exitCode = 1;
  }
  modules.set(name, module);
}
