/** What lies at a dotted path of a record of any shape; undefined where the path breaks off. */
export function valueAt(record: unknown, path: string): unknown {
  return path.split(".").reduce(memberOf, record);
}

function memberOf(record: unknown, key: string): unknown {
  return typeof record === "object" && record !== null ? Reflect.get(record, key) : undefined;
}
