// Refuses modules that import each other in a circle. The linter's own rule would count import() too, with which a
// text opens its editor and an action its dialog; those, like types, are not needed while a module is loaded.
import { readdirSync, readFileSync } from "node:fs";
import { posix } from "node:path";
import { fileURLToPath } from "node:url";

/** Containers of content draw their children through the table that lists them. */
const intended = new Set(["app/components/cms/getCmsComponent -> app/components/cms/componentTypes"]);

const { paths } = JSON.parse(readFileSync("tsconfig.json", "utf8")).compilerOptions;
const folders = Object.fromEntries(
  Object.entries(paths).map(([name, [path]]) => [posix.dirname(name), posix.dirname(posix.normalize(path))]),
);

/** The circles among sources, which are given by their paths without ending. */
export function findCircles(sources) {
  const circles = [];
  const visited = new Set();
  function visit(module, way) {
    if (way.includes(module)) circles.push([...way.slice(way.indexOf(module)), module].join(" -> "));
    if (visited.has(module) || !sources.has(module)) return;
    visited.add(module);
    for (const imported of importsOf(module, sources.get(module))) {
      if (!intended.has(`${module} -> ${imported}`)) visit(imported, [...way, module]);
    }
  }
  for (const module of sources.keys()) visit(module, []);
  return circles;
}

/** What a module imports while it is loaded, as paths without ending. */
export function importsOf(module, source, { withTypes = false } = {}) {
  const statements = source.matchAll(/^(?:import|export) (type )?(?:[\w\s{},*$]+ from )?"([^"]+)";/gm);
  const needed = [...statements].filter(([, type]) => withTypes || !type);
  return needed.map(([, , name]) =>
    withoutEnding(
      name.startsWith(".")
        ? posix.join(posix.dirname(module), name)
        : name.replace(/^@\w+/, (importName) => folders[importName] ?? importName),
    ),
  );
}

const withoutEnding = (path) => path.replace(/\.tsx?$/, "");

export function readSources() {
  const files = Object.values(folders)
    .flatMap((folder) => readdirSync(folder, { recursive: true }).map((file) => `${folder}/${file}`))
    .filter((file) => /\.tsx?$/.test(file));
  return new Map(
    files.map((file) => [withoutEnding(file.replaceAll("\\", "/")), readFileSync(file, "utf8")]),
  );
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const circles = findCircles(readSources());
  for (const circle of circles) console.error(`Import circle: ${circle}`);
  process.exit(circles.length > 0 ? 1 : 0);
}
