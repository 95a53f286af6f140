import { readFile } from "node:fs/promises";
import { once } from "es-toolkit";
import type { Manifest } from "vite";

/** What the build has made for browsers and phones. */
export interface WebBuild {
  folder: URL;
  /** The start page of the web shop, or that of the phone app. */
  page(name: "index.html" | "app.html"): Promise<string>;
  /** The text of a style sheet that a page names. */
  sheet(file: string): Promise<string>;
  /** The scripts and styles that these source files need, with all that they import. */
  filesOf(sources: string[]): Promise<string[]>;
}

export function readWebBuild(folder: URL): WebBuild {
  const read = (file: string) => readFile(new URL(file, folder), "utf8");
  const manifests = once(async () => {
    const chunks: Manifest = JSON.parse(await read(".vite/manifest.json"));
    const filesBySource: Record<string, string[]> = JSON.parse(await read(".vite/ssr-manifest.json"));
    return { chunks, filesBySource };
  });

  return {
    folder,
    page: read,
    sheet: read,
    async filesOf(sources) {
      const { chunks, filesBySource } = await manifests();
      // A screen that another one imports too lies in a common chunk, which the manifest lists under no source.
      const files = sources.flatMap((source) => filesBySource[source] ?? []);
      const names = Object.keys(chunks).filter((name) =>
        files.some((file) => file.endsWith(`/${chunks[name]?.file}`)),
      );
      return [...new Set(filesOfChunks(chunks, names))];
    },
  };
}

/** In the order in which the browser would add them: what is imported comes first. */
function filesOfChunks(chunks: Manifest, names: string[], seen = new Set<string>()): string[] {
  return names.flatMap((name) => {
    const chunk = chunks[name];
    if (!chunk || seen.has(name)) return [];
    seen.add(name);
    return [...filesOfChunks(chunks, chunk.imports ?? [], seen), chunk.file, ...(chunk.css ?? [])];
  });
}
