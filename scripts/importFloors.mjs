// Keeps the floors of the tree: component, action, api, core. What an import() brings later, such as the body of the
// dialog that an action opens, may lie above.
import { fileURLToPath } from "node:url";
import { importsOf, readSources } from "./importCircles.mjs";

const downwards = "Imports go downwards: component, action, api, core.";

/** Which modules may not import which others, and why. */
const rules = [
  [
    /^(core|valdra)\//,
    /^(app|dorn-shared-components|www|sandbox)\//,
    "core and valdra stand on nothing of the shop.",
  ],
  [
    /^dorn-shared-components\//,
    /^(app|www|sandbox)\//,
    "The shared package knows neither the app nor its surroundings.",
  ],
  [/^app\//, /^(www|sandbox)\//, "Nothing in the shop imports its host page or its sandbox."],
  [/^[^/]+\/(api|actions|reducers?|selectors)\//, /^[^/]+\/(components|pages)\//, downwards],
  [/^[^/]+\/(api|reducers?|selectors)\//, /^[^/]+\/actions\//, downwards],
  [/^[^/]+\/api\//, /^[^/]+\/reducers?\//, downwards],
  [/^[^/]+\/(reducers?|selectors)\//, /^[^/]+\/api\//, "Reducers and selectors only know the state."],
  [
    /^(app|dorn-shared-components)\/utils\//,
    /^(app|dorn-shared-components)\/(?!utils\/|action[tT]ypes$)/,
    "utils is the lowest floor: it knows neither screens nor store nor back end.",
  ],
];

/** What the sources, which are given by their paths without ending, import against the rules. */
export function findBreaches(sources) {
  const modules = [...sources].filter(([module]) =>
    /^(app|core|dorn-shared-components|valdra)\//.test(module),
  );
  return modules
    .filter(([module]) => !module.endsWith(".test"))
    .flatMap(([module, source]) =>
      importsOf(module, source, { withTypes: true }).map((imported) => [module, imported]),
    )
    .flatMap(([module, imported]) => {
      const rule = rules.find(([from, to]) => from.test(module) && to.test(imported));
      return rule ? [`${module} imports ${imported}. ${rule[2]}`] : [];
    });
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const breaches = findBreaches(readSources());
  for (const breach of breaches) console.error(breach);
  process.exit(breaches.length > 0 ? 1 : 0);
}
