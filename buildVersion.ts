import { execFileSync } from "node:child_process";
import packageJson from "./package.json" with { type: "json" };

const [major = 0, minor = 0, patch = 0] = packageJson.version.split(".").map(Number);

/** The version record that every build carries. */
export const buildVersion = {
  major,
  minor,
  patch,
  rev: sourceRevision(),
  datetime: new Date().toISOString(),
  packageVersion: { version: `${major}.${minor}` },
};

/** Zeros where the sources lie outside a repository. */
function sourceRevision(): string {
  try {
    return execFileSync("git", ["rev-parse", "HEAD"], { stdio: ["ignore", "pipe", "ignore"] })
      .toString()
      .trim();
  } catch {
    return "0".repeat(40);
  }
}
