/** What a screen tells search engines, usually made from the back end's `restSeoDTO`. */
export interface SeoRecord {
  noFollow?: boolean | null;
  noIndex?: boolean | null;
  title?: string | null;
  canonical?: string | null;
  description?: string | null;
  bodyAttributes?: Record<string, string>;
  /** Tracking scope and code of the page's body. */
  bodyScope?: string | null;
  bodyCode?: string | null;
  /** The same page in other languages; an empty record drops those of the back end. */
  baseStoreRelatedItems?: { locale: string; url: string }[] | Record<string, never> | null;
}
