/*
 * Checks in a real browser that the labelled switch and the picker field react to presses, and
 * that they stop once disabled. GuestNetwork holds the switch's state, since the switch does not
 * keep one itself.
 */
import { useState } from "react";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { NonEditableFieldWithIcon } from "./NonEditableFieldWithIcon";
import { ToggleWithLabel } from "./ToggleWithLabel";

function GuestNetwork({ disabled }: { disabled?: boolean }) {
  const [isOn, setIsOn] = useState(false);
  return (
    <ToggleWithLabel
      labelText="Guest network"
      subtitleText="For friends"
      isSwitchOn={isOn}
      onValueChange={setIsOn}
      disabled={disabled}
    />
  );
}

it("is one switch for screen readers, flipped by finger and space bar", async () => {
  const screen = await render(<GuestNetwork />);
  // The name is the title and subtitle joined, not the state word.
  const toggle = screen.getByRole("switch", { name: "Guest network, For friends" });
  await expect.element(toggle).not.toBeChecked();
  await toggle.click();
  await expect.element(screen.getByText("ON")).toBeVisible();
  // The click has left the focus on the switch, so the space bar reaches it.
  await userEvent.keyboard(" ");
  await expect.element(screen.getByText("OFF")).toBeVisible();

  await screen.rerender(<GuestNetwork disabled />);
  // Force skips the wait for an enabled element, which would otherwise never end in a click. The
  // state was off before, so a press that got through would show as checked.
  await toggle.click({ force: true });
  await expect.element(toggle).not.toBeChecked();
});

it("a field that opens a picker does so only while it is enabled", async () => {
  const onPress = vi.fn();
  const screen = await render(<NonEditableFieldWithIcon fieldTitle="Starts on" onPress={onPress} />);
  await screen.getByRole("button").click();
  await screen.rerender(
    <NonEditableFieldWithIcon fieldTitle="Starts on" onPress={onPress} enabled={false} />,
  );
  await screen.getByRole("button").click({ force: true });
  // The one call is from the enabled press; the forced one adds none.
  expect(onPress).toHaveBeenCalledOnce();
});
