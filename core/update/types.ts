import type { VersionRecord } from "@core/environment";

/** A version that is offered for the phone app. */
export interface PublishedVersion extends VersionRecord {
  /** Number of the release candidate. */
  rc?: number;
  beta?: number;
  /** Where the customer gets it. */
  url?: string;
}
