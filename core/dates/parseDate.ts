import { widenYear } from "./widenYear";

/**
 * Reads a date in numbers, as the device's own calendar and clock would show it; null when the text does not
 * fit. What follows the pattern's last field is not read: days are cut from longer texts this way.
 */
export function parseDate(text: string, pattern = "DD.MM.YYYY"): Date | null {
  const fields: string[] = [];
  const [beforeRest = ""] = widenYear(pattern).match(/.*(?:YYYY|MM?|DD?|HH|mm|ss)/) ?? [];
  const expression = beforeRest.replace(/YYYY|MM?|DD?|HH|mm|ss|[^\w\s]/g, (part) => {
    if (!/\w/.test(part)) return `\\${part}`;
    fields.push(part.charAt(0));
    return part === "YYYY" ? "(\\d{4})" : "(\\d{1,2})";
  });

  const match = text.match(new RegExp(`^\\s*${expression}`));
  if (!match) return null;
  const read = (field: string, missing: number) => {
    const position = fields.indexOf(field);
    return position < 0 ? missing : Number(match[position + 1]);
  };

  const month = read("M", 1) - 1;
  const day = read("D", 1);
  const date = new Date(
    read("Y", new Date().getFullYear()),
    month,
    day,
    read("H", 0),
    read("m", 0),
    read("s", 0),
  );
  // 31 February is no date, not one in March.
  return date.getMonth() === month && date.getDate() === day ? date : null;
}
