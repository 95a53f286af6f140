/** The hours between which appointments are offered. */
export const DEFAULT_OPENING_HOUR = 9;
export const DEFAULT_CLOSING_HOUR = 19;
