/*
 * Walks through the date picker as a user would, finding days by their full spoken date. It checks
 * the limits on days and arrows, the report of a pick, and what is marked after the picker was
 * hidden.
 */
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { DatePicker } from "./DatePicker";

it("picks a day of the months that are allowed", async () => {
  const onDateSelected = vi.fn();
  // Months count from 0 here: the days on offer run from July 8 to August 8, so just these two
  // months can be reached.
  const dates = {
    selectedDateToMark: new Date(2026, 6, 16),
    markedDayDate: new Date(2026, 7, 3),
    firstDateAllowedForSelection: new Date(2026, 6, 8),
    lastDateAllowedForSelection: new Date(2026, 7, 8),
    onDateSelected,
  };
  const screen = await render(<DatePicker {...dates} />);
  const day = (name: string) => screen.getByRole("button", { name });
  await expect.element(day("Thursday, July 16, 2026")).toHaveAttribute("aria-pressed", "true");
  await expect.element(day("Tuesday, July 7, 2026")).toBeDisabled();
  await expect.element(day("Previous month")).toBeDisabled();

  await day("Next month").click();
  await expect.element(screen.getByRole("heading", { name: "August 2026" })).toBeVisible();
  await expect.element(day("Next month")).toBeDisabled();
  await expect.element(day("Sunday, August 9, 2026")).toBeDisabled();
  await day("Monday, August 3, 2026").click();
  expect(onDateSelected).toHaveBeenCalledExactlyOnceWith(new Date(2026, 7, 3));
  await expect.element(day("Monday, August 3, 2026")).toHaveAttribute("aria-pressed", "true");

  // Hiding and showing again drops the pick of August 3: the day given by the props is marked once
  // more, and July shows.
  await screen.rerender(<DatePicker {...dates} isVisible={false} />);
  await screen.rerender(<DatePicker {...dates} isVisible />);
  await expect.element(day("Thursday, July 16, 2026")).toHaveAttribute("aria-pressed", "true");
  await expect.element(day("Previous month")).toBeDisabled();
});
