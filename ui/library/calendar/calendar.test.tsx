/*
 * Runs the sheet in a browser through a whole choice, from the disabled Save to the two dates
 * handed over, across the end of a month.
 */
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { CalendarModal } from "./CalendarModal";

it("saves the picked days, from the first to the last", async () => {
  const onSave = vi.fn();
  const screen = await render(
    <SafeAreaProvider>
      <CalendarModal
        isVisible
        title="Pause service"
        minDate={new Date(2026, 6, 30, 23)}
        maxDate={new Date(2026, 7, 31, 23)}
        onCancel={() => {}}
        onSave={onSave}
      />
    </SafeAreaProvider>,
  );
  const button = (name: string) => screen.getByRole("button", { name });
  await expect.element(button("Save")).toBeDisabled();
  await expect.element(button("Wednesday, July 29, 2026")).toBeDisabled();
  await expect.element(button("Previous month")).toBeDisabled();
  await button("Friday, July 31, 2026").click();
  await button("Next month").click();
  // The limit is 23:00 on August 31, which west of London is already September there; August must
  // still count as the last month.
  await expect.element(button("Next month")).toBeDisabled();
  await button("Monday, August 3, 2026").click();
  // August 2 was never pressed, but lies between the two ends.
  await expect.element(button("Sunday, August 2, 2026")).toHaveAttribute("aria-pressed", "true");

  await button("Save").click();
  expect(onSave).toHaveBeenCalledExactlyOnceWith(new Date(2026, 6, 31), new Date(2026, 7, 3));
});
