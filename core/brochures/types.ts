/*
 * Describes brochures grouped by category, from the list down to the single brochure; every field
 * is optional, so a reader must cope with gaps at each level.
 */
import type { Media } from "@core/urls/media";

export interface BrochureList {
  categories?: BrochureCategoryRecord[];
}

export interface BrochureCategoryRecord {
  code?: string;
  restType?: string;
  name?: string;
  brochures?: BrochureRecord[];
}

export interface BrochureRecord {
  code?: string;
  restType?: string;
  title?: string;
  text?: string;
  thumbnail?: Media;
  /** A time stamp or a date text. */
  validFrom?: number | string;
  validTo?: number | string;
  downloadUrl?: string;
}
