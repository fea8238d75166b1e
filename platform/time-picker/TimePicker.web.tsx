import { useState } from "react";
import type { TimeOfDay, TimePickerProps } from "./types";

const MINUTES_OF_DAY = 24 * 60;
const FIELD = { minHeight: 44, padding: 0, border: "none", background: "none" };

const textOf = ({ hours, minutes }: TimeOfDay) =>
  [hours, minutes].map((part) => String(part).padStart(2, "0")).join(":");

function nearestStep(minuteOfDay: number, step: number): TimeOfDay {
  const minute = Math.min(Math.round(minuteOfDay / step) * step, MINUTES_OF_DAY - step);
  return { hours: Math.floor(minute / 60), minutes: minute % 60 };
}

export function TimePicker({
  value,
  onChange,
  title,
  minuteStep = 1,
  disabled,
  textStyle,
  colorScheme,
  testID,
}: TimePickerProps) {
  // On the way to 9:30 stands 9:03: what is typed stays until the field is left.
  const [typed, setTyped] = useState<string>();

  return (
    <input
      type="time"
      required
      aria-label={title}
      step={minuteStep * 60}
      disabled={disabled}
      value={typed ?? textOf(value)}
      onChange={({ target }) => {
        setTyped(target.value);
        if (target.value) onChange(nearestStep(target.valueAsNumber / 60_000, minuteStep));
      }}
      onBlur={() => setTyped(undefined)}
      style={{ ...FIELD, ...textStyle, colorScheme }}
      data-testid={testID}
    />
  );
}
