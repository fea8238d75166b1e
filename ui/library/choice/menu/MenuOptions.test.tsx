/*
 * Renders options in a browser and checks the frame's style together with what a press does. The
 * first test takes one option through three states, the second covers colours given for one state
 * only and an option without a press handler.
 */
import { lightModeColors } from "@quarvel/ui/theme";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { MenuOptionsDefault } from "./MenuOptionsDefault";

it.each([
  { state: {}, isPressed: true, opacity: "1" },
  { state: { visuallyDisabled: true }, isPressed: true, opacity: "0.6" },
  { state: { disabled: true }, isPressed: false, opacity: "0.6" },
])("an option that is $state", async ({ state, isPressed, opacity }) => {
  const onPress = vi.fn();
  const screen = await render(
    <MenuOptionsDefault
      leftText={{ text: "256 GB" }}
      menuOptionsProps={{ index: 3, testID: "option", onPress, ...state }}
    />,
  );
  await expect.element(screen.getByTestId("option")).toHaveStyle({ opacity });
  // `force` skips the wait for an enabled element, so the disabled option is clicked too and its
  // handler can be seen to stay silent.
  await screen.getByRole("button", { name: "256 GB" }).click({ force: true });
  // The handler receives the option's `index`, here 3, and nothing else.
  expect(onPress.mock.calls).toEqual(isPressed ? [[3]] : []);
});

it("keeps the kit's colours in the state for which none were given", async () => {
  const customStyle = { borderColors: { selectedColor: "#112233" } };
  const option = (isSelected: boolean) => (
    <MenuOptionsDefault menuOptionsProps={{ testID: "option", isSelected, customStyle }} />
  );
  const screen = await render(option(true));
  const box = screen.getByTestId("option");
  const { GRAY_300, UTILITY_BLUE } = lightModeColors;
  await expect.element(box).toHaveStyle({ borderColor: "#112233", backgroundColor: UTILITY_BLUE });
  await screen.rerender(option(false));
  await expect.element(box).toHaveStyle({ borderColor: GRAY_300 });
  // Without `onPress` the content is drawn bare, so there is no button to find.
  expect(screen.getByRole("button").elements()).toHaveLength(0);
});
