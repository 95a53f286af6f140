/*
 * Builds a policy for a back end on plain http and one further source, then reads single
 * directives from its text. The back end must appear in default-src, while script-src may hold no
 * wildcard, bare scheme or http address.
 */
import { expect, it } from "vitest";
import { contentPolicy } from "./contentPolicy";

function sourcesOf(policy: string, directive: string): string[] {
  // The trailing space keeps a longer directive with the same beginning from matching.
  const found = policy.split("; ").find((rule) => rule.startsWith(`${directive} `));
  return found?.split(" ").slice(1) ?? [];
}

it("lets scripts come from named hosts only, and a back end without https bring none", () => {
  const policy = contentPolicy({
    settings: { baseUrl: "http://api.test/shop" },
    contentSources: ["https://pay.test"],
  });
  const scripts = sourcesOf(policy, "script-src");

  expect(scripts).toContain("https://pay.test");
  expect(scripts.filter((source) => /\*|^(https?|data|blob):$|^http:/.test(source))).toEqual([]);
  expect(sourcesOf(policy, "default-src")).toContain("http://api.test");
});
