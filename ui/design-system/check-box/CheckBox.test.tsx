/*
 * Runs the checkbox and the radio button in a browser, finding them by role and spoken name, and
 * checks which presses reach `onPress`.
 */
import { RadioButton } from "@quarvel/ui/design-system/radio-button";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { CheckBox } from "./CheckBox";

// The last name is none of the known variants: a box with such a name must still work.
it.each(["checkmark", "square", "fromTheServer"])(
  "a %s box is ticked by finger and keyboard",
  async (variant) => {
    const onPress = vi.fn();
    const box = { variant, onPress, accessibilityLabel: "Jane's phone" };
    const screen = await render(<CheckBox {...box} />);
    const control = screen.getByRole("checkbox", { name: "Jane's phone" });
    await expect.element(control).not.toBeChecked();
    // The space key goes to whatever has the focus, so the click comes first; each of the two then
    // adds one call.
    await control.click();
    await userEvent.keyboard(" ");
    expect(onPress).toHaveBeenCalledTimes(2);

    await screen.rerender(<CheckBox {...box} selected disabled />);
    await expect.element(control).toBeChecked();
    await expect.element(control).toBeDisabled();
    // `force` clicks without waiting for the control to be enabled; the count staying at 2 shows
    // that a disabled box swallows the press.
    await control.click({ force: true });
    expect(onPress).toHaveBeenCalledTimes(2);
  },
);

it("a radio button is chosen by its label too", async () => {
  const onPress = vi.fn();
  // The button is chosen from the start, so the press is proved by the call count and not by the
  // checked state.
  const screen = await render(<RadioButton label="Visa 4821" state="selected" onPress={onPress} />);
  await screen.getByText("Visa 4821").click();
  await expect.element(screen.getByRole("radio", { name: "Visa 4821" })).toBeChecked();
  expect(onPress).toHaveBeenCalledTimes(1);
});
