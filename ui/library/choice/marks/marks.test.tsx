/*
 * Checks the radio button in a browser, first its presses and then its colours. The first test
 * plays the part of the caller, rendering again with the new state after a press. The second runs
 * through the mixes of error and selection.
 */
import { lightModeColors } from "@quarvel/ui/theme";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { RadioButton } from "./RadioButton";
import { radioButtonTestIds } from "./testIds";

it("a radio button asks for the other state, unless it is disabled", async () => {
  const onSelected = vi.fn();
  const radio = (isSelected: boolean, isDisabled = false) => (
    <RadioButton header="Monthly" isSelected={isSelected} isDisabled={isDisabled} onSelected={onSelected} />
  );
  const screen = await render(radio(false));
  const control = screen.getByRole("radio", { name: "Monthly" });
  await control.click();
  await screen.rerender(radio(true));
  await expect.element(control).toBeChecked();
  await control.click();
  await screen.rerender(radio(false, true));
  await control.click({ force: true });
  // The unselected button asks for true, the selected one for false, and the forced press on the
  // disabled one adds no call.
  expect(onSelected.mock.calls).toEqual([[true], [false]]);
});

const { BLUE, RED } = lightModeColors;

it.each([
  { state: {}, ring: "#112233", dot: undefined },
  { state: { isSelected: true }, ring: BLUE, dot: BLUE },
  { state: { isError: true }, ring: RED, dot: undefined },
  { state: { isError: true, isSelected: true }, ring: RED, dot: RED },
])("the ring of $state is $ring, whatever its own style says", async ({ state, ring, dot }) => {
  // A colour the theme states must beat; it shows only in the row with neither error nor
  // selection.
  const own = { customOuterCircleSelectedStyle: { borderColor: "#112233" } };
  const screen = await render(<RadioButton {...state} {...own} />);
  const circle = screen.getByTestId(radioButtonTestIds.outerCircle);
  await expect.element(circle).toHaveStyle({ borderColor: ring });
  // The dot is the ring's only child, so null here means that no dot was drawn.
  const inner = circle.element().firstElementChild;
  if (dot) expect(inner).toHaveStyle({ backgroundColor: dot });
  else expect(inner).toBeNull();
});
