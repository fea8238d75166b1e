import { useState } from "react";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { type TimeOfDay, TimePicker } from ".";

function Start() {
  const [time, setTime] = useState<TimeOfDay>({ hours: 7, minutes: 0 });
  return <TimePicker title="Start" value={time} onChange={setTime} minuteStep={15} />;
}

it.each([
  { when: "on a step", typed: "21:30", kept: "21:30" },
  { when: "between two steps", typed: "09:53", kept: "10:00" },
  { when: "just before midnight", typed: "23:58", kept: "23:45" },
  { when: "emptied", typed: "", kept: "07:00" },
])("keeps $kept when the field is left $when", async ({ typed, kept }) => {
  const field = (await render(<Start />)).getByLabelText("Start");
  await field.fill(typed);
  await expect.element(field).toHaveValue(typed);
  (field.element() as HTMLElement).blur();
  await expect.element(field).toHaveValue(kept);
});
