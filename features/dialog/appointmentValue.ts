/*
 * Writes an appointment's digits as a date, a phone number or a time. The first form whose label
 * and digit pattern both match does the writing; its pattern fixes the length on which the slices
 * rely.
 */
import { Tempo } from "@quarvel/core/utils/pure";

function dateText(digits: string): string {
  const [year, month, day] = [
    Number(digits.slice(0, 4)),
    Number(digits.slice(4, 6)),
    Number(digits.slice(6)),
  ];
  if (year < 1000 || month < 1 || month > 12 || day < 1 || day > 31) return digits;
  // The date is built without the day, so an impossible one can't roll into the next month:
  // 20240230 reads February 30, 2024.
  return `${Tempo(new Date(year, month - 1)).format("MMMM")} ${day}, ${year}`;
}

function timeText(digits: string): string {
  const [hours, minutes] = [Number(digits.slice(0, 2)), Number(digits.slice(2))];
  if (hours > 23 || minutes > 59) return digits;
  // Hours 0 and 12 both leave a remainder of 0 and are written as 12. ET is only appended; no time
  // zone is converted.
  return `${hours % 12 || 12}${minutes ? `:${digits.slice(2)}` : ""} ${hours < 12 ? "a.m." : "p.m."} ET`;
}

const phoneText = (digits: string) => `${digits.slice(0, 3)}.${digits.slice(3, 6)}.${digits.slice(6)}`;

const FORMS = [
  { label: /^Date/, value: /^\d{8}$/, write: dateText },
  { label: /^Contact phone number/, value: /^\d{10}$/, write: phoneText },
  { label: /^(Start|End) time/, value: /^\d{4}$/, write: timeText },
];

/** An appointment's bare digits in the form that their row's name asks for. Anything else comes back unchanged. */
export function DateTimeandNumberFormater<Value>(value: Value, label = ""): Value | string {
  if (typeof value !== "string") return value;
  return FORMS.find((form) => form.label.test(label) && form.value.test(value))?.write(value) ?? value;
}
