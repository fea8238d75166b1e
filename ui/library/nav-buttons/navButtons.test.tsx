/*
 * Checks in a browser what the buttons are called for screen readers, and that a close button with
 * words still takes a press.
 */
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { ArrowBackBtn } from "./ArrowBackBtn";
import { BackButton } from "./BackButton";
import { CloseButton } from "./CloseButton";

// The empty labels mark the difference between the buttons: CloseButton and ArrowBackBtn keep an
// empty string, BackButton replaces it with "Back".
it.each([
  { button: <CloseButton />, label: "close" },
  { button: <CloseButton accessibilityLabel="" />, label: "" },
  { button: <ArrowBackBtn />, label: "Back" },
  { button: <ArrowBackBtn btnText="Account" />, label: "Back, Account" },
  { button: <ArrowBackBtn accessibilityLabel="" />, label: "" },
  { button: <BackButton accessibilityLabel="" />, label: "Back" },
])("is announced as '$label'", async ({ button, label }) => {
  const screen = await render(button);
  await expect.element(screen.getByRole("button")).toHaveAttribute("aria-label", label);
});

// The click lands on the words themselves, so it must reach the Pressable around them.
it("closes by words in place of the cross", async () => {
  const onPress = vi.fn();
  const screen = await render(<CloseButton textLabelButton="Cancel" onPress={onPress} />);
  await screen.getByText("Cancel").click();
  expect(onPress).toHaveBeenCalledOnce();
});
