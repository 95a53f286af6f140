import type { Config } from "@core/configuration/configuration";
import { cmsComponents } from "./componentTypes";

/**
 * Fetches the renderers of all components in a piece of content. Server and browser do this before they draw the
 * same page, so that the markup of both agrees.
 */
export async function loadRenderers(config: Config, content: unknown): Promise<void> {
  const loading = [...classNamesIn(content)].map((name) => cmsComponents(config, name)?.loadRenderer?.());
  await Promise.all(loading);
}

function classNamesIn(content: unknown, found = new Set<string>()): Set<string> {
  if (typeof content !== "object" || content === null) return found;
  if ("className" in content && typeof content.className === "string") found.add(content.className);
  for (const part of Object.values(content)) classNamesIn(part, found);
  return found;
}
