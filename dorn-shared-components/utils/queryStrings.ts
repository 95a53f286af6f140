import { parseQuery, type Query } from "@core/urls/query";
import { safeEncode } from "@core/urls/safeEncode";

export function parseUrlQuery(text: unknown): Query | undefined;
export function parseUrlQuery(text: unknown, key: string): string | undefined;
export function parseUrlQuery(text: unknown, key?: string) {
  if (typeof text !== "string") return undefined;
  const query = parseQuery(text, true);
  return key ? query[key] : query;
}

type QueryValue = string | number | null | undefined;

export function objectToQuerystring(record: Record<string, QueryValue>): string {
  return Object.entries(record)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${safeEncode(name)}=${safeEncode(String(value))}`)
    .join("&");
}

/**
 * The query of a list's address after one of its choices has changed; another choice starts the list at its first
 * page. A parsed query that is given takes the new value too.
 */
export function createNewUrlQueryString(
  location: Pick<Location, "search">,
  key: string,
  value: QueryValue,
  parsedQuery: Record<string, QueryValue> = parseQuery(location.search, true),
): string {
  const query = value ? Object.assign(parsedQuery, { [key]: value }) : { ...parsedQuery, [key]: undefined };
  if (key !== "currentPage") query.currentPage = 1;
  return objectToQuerystring(query);
}
