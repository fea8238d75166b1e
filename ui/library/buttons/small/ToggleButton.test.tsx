/*
 * Mounts ToggleButton in a browser, first to follow its presses through aria-pressed and the
 * onToggle calls, then to see from the size of the button whether its image was tinted.
 */
import { Image } from "react-native";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { ToggleButton } from "./ToggleButton";

it("flips with each press and says so, unless it is disabled", async () => {
  const onToggle = vi.fn();
  const toggle = (disabled: boolean) => (
    <ToggleButton accessibilityLabel="Favourite" onToggle={onToggle} disabled={disabled}>
      <i>star</i>
    </ToggleButton>
  );
  const screen = await render(toggle(false));
  const button = screen.getByRole("button", { name: "Favourite" });
  await button.click();
  await expect.element(button).toHaveAttribute("aria-pressed", "true");
  await button.click();
  // A rerender keeps the component mounted, so the state left by the second press lives on.
  await screen.rerender(toggle(true));
  // Force skips the wait for an enabled button; a press that got through would add a third call.
  await button.click({ force: true });
  expect(onToggle.mock.calls).toEqual([[true], [false]]);
});

it.each([
  { colors: { imageOnTint: "#FF0000", imageOffTint: "#00FF00" }, isTinted: true },
  { colors: { imageOnTint: "#FF0000" }, isTinted: false },
])("an image is tinted only with a tint for each state: $colors", async ({ colors, isTinted }) => {
  const screen = await render(
    <ToggleButton accessibilityLabel="Favourite" colors={colors}>
      <Image source={{ uri: "data:image/gif;base64,R0lGODlhAQABAAAAACw=" }} style={{ height: 31 }} />
    </ToggleButton>,
  );
  // The tint replaces the whole style of the image, its height of 31 included, so that height
  // survives only without a tint.
  const { height } = screen.getByRole("button").element().getBoundingClientRect();
  expect(height === 31).toBe(!isTinted);
});
