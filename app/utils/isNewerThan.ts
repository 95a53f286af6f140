/*
 * Compares two versions number by number, and by pre-release stage when all the numbers tie.
 */
import type { PublishedVersion } from "@core/update/types";

/** Within one number betas come first, then release candidates, then the release. */
export function isNewerThan(published: PublishedVersion, local: PublishedVersion): boolean {
  for (const part of ["major", "minor", "patch"] as const) {
    const difference = (published[part] ?? 0) - (local[part] ?? 0);
    if (difference) return difference > 0;
  }
  // Two plain releases compare Infinity with Infinity, so an equal version is not newer.
  return maturity(published) > maturity(local);
}

/**
 * Lifts rc 1 to 1000001, above beta 9, which stays 9.
 */
const RELEASE_CANDIDATE = 1_000_000;

function maturity({ rc, beta }: PublishedVersion): number {
  if (typeof rc === "number") return RELEASE_CANDIDATE + rc;
  return beta ?? Number.POSITIVE_INFINITY;
}
