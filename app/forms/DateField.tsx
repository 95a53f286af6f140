import type { FieldState } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import { type KeyboardEvent, type SyntheticEvent, useState } from "react";

interface DateParts {
  day?: number;
  /** From 0 for January. */
  month?: number;
  year?: number;
}

interface DateFieldProps {
  field: FieldState;
  /** Without it the first day of the month is taken. */
  displayDay: boolean;
  isInvalid: boolean;
}

/** Asks for a date in three parts, which reach the form once they make a date. */
export function DateField({ field, displayDay, isInvalid }: DateFieldProps) {
  const { locale } = useAppContext();
  const [shownTime, setShownTime] = useState<number>();
  const [parts, setParts] = useState<DateParts>({});

  // A date that comes from elsewhere is shown once; after that the parts belong to the customer.
  const { value } = field;
  if (value instanceof Date && !Object.is(value.getTime(), shownTime)) show(value);

  function show(date: Date) {
    setShownTime(date.getTime());
    setParts({ day: date.getDate(), month: date.getMonth(), year: date.getFullYear() });
  }

  function change(change: DateParts) {
    const next = { ...parts, ...change, ...(!displayDay && { day: 1 }) };
    if (isAllowed(next)) setParts(next);
  }

  function leave(event: SyntheticEvent) {
    const date = dateOf(parts);
    if (!date) return;
    show(date);
    field.onChange(event, date);
  }

  const isBirthday = field.name.toLowerCase() === "dateofbirth";
  const part = {
    "aria-invalid": isInvalid || undefined,
    onBlur: leave,
    // Enter sends the form from where the focus is.
    onKeyDown: (event: KeyboardEvent) => event.key === "Enter" && leave(event),
  };
  const messages = {
    day: locale.getMessage("form.placeholder.day"),
    month: locale.getMessage("form.placeholder.month"),
    year: locale.getMessage("form.placeholder.year"),
  };
  return (
    <div>
      <input
        type="tel"
        size={2}
        className={displayDay ? "day" : "noday"}
        placeholder={messages.day}
        aria-label={messages.day}
        autoComplete={isBirthday ? "bday-day" : undefined}
        value={parts.day ?? ""}
        onChange={(event) => change({ day: readNumber(event.target.value) })}
        {...part}
      />
      <select
        className={parts.month === undefined ? "default--selected" : undefined}
        aria-label={messages.month}
        autoComplete={isBirthday ? "bday-month" : undefined}
        value={parts.month ?? ""}
        onChange={(event) => change({ month: event.target.value ? Number(event.target.value) : undefined })}
        {...part}
      >
        <option value="">{messages.month}</option>
        {locale.getMonthNames().map((name, month) => (
          <option key={name} value={month}>
            {name}
          </option>
        ))}
      </select>
      <input
        type="tel"
        size={4}
        maxLength={4}
        placeholder={messages.year}
        aria-label={messages.year}
        autoComplete={isBirthday ? "bday-year" : undefined}
        value={parts.year ?? ""}
        onChange={(event) => change({ year: readNumber(event.target.value) })}
        {...part}
      />
    </div>
  );
}

/** Nothing for 0 and for what is no number. */
const readNumber = (text: string) => Number.parseInt(text, 10) || undefined;

const isAllowed = ({ day = 1, year = 1 }: DateParts) => day >= 1 && day <= 31 && year >= 1 && year <= 2100;

/** By the calendar's rules: a day past the month's end runs into the next, two digits are a year of the 1900s. */
function dateOf({ day, month, year }: DateParts): Date | null {
  if (day === undefined || month === undefined || year === undefined) return null;
  return new Date(year, month, day);
}
