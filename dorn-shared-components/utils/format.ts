import type { Locale } from "@core/locale/locale";

export interface FilterOption {
  value: string;
  label: string;
}

/** Options whose labels are message codes, with their texts: the phone's own list shows nothing but text. */
export function getOptions(locale: Locale, options: FilterOption[] = []): FilterOption[] {
  return options.map(({ value, label }) => ({ value, label: locale.getMessage(label, "") }));
}

export function getFilterOption(options: FilterOption[], value?: string): FilterOption | undefined {
  return options.find((option) => option.value === value);
}
