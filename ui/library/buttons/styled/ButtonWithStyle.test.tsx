/*
 * Presses ButtonWithStyle in a browser while it is enabled, disabled and busy, and checks which
 * look an unknown variant gets.
 */
import { Pressable } from "react-native";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { ButtonWithStyle } from "./ButtonWithStyle";

it("lets presses through to the bar below while it is disabled", async () => {
  const onPress = vi.fn();
  const onBarPress = vi.fn();
  // The bar is pressable too, so a press ends up counted either by the button or by the bar around
  // it.
  const bar = (disabled: boolean) => (
    <Pressable onPress={onBarPress}>
      <ButtonWithStyle text="Save" variant="btnDefLink" disabled={disabled} onPress={onPress} />
    </Pressable>
  );
  const screen = await render(bar(false));
  await screen.getByText("Save").click();
  expect([onPress.mock.calls.length, onBarPress.mock.calls.length]).toEqual([1, 0]);

  await screen.rerender(bar(true));
  // The click is aimed at the label, but the disabled button takes no pointer events, so it lands
  // on the bar.
  await screen.getByText("Save").click({ force: true });
  expect([onPress.mock.calls.length, onBarPress.mock.calls.length]).toEqual([1, 1]);
});

// With an empty text the accessible name comes from the translated loading message.
it("keeps its name and takes no second press while the spinner stands in the label's place", async () => {
  const onPress = vi.fn();
  const screen = await render(
    <ButtonWithStyle variant="btnDefUtilitySpinnerFW" text="" showSpinner onPress={onPress} />,
  );
  await screen.getByRole("button", { name: "Loading" }).click();
  expect(onPress).not.toHaveBeenCalled();
});

// The last two names are no variants and fall back to btnDefPrimary; "constructor" is one that
// plain objects inherit.
it.each(["btnDefPrimaryIconFW", "btnDefSomethingNew", "constructor"])(
  "draws the icon in the label's colour as %s",
  async (variant) => {
    // Writes out the colour it is handed, so that the page text shows what the look passed on.
    const Icon = ({ color }: { color?: string }) => <i>{color}</i>;
    const screen = await render(
      <ButtonWithStyle variant={variant} text="Scan">
        <Icon />
      </ButtonWithStyle>,
    );
    await expect.element(screen.getByText("Scan")).toHaveStyle({ color: "#FFFFFF" });
    await expect.element(screen.getByText("#FFFFFF")).toBeVisible();
  },
);
