/*
 * Tests the button in a real browser through what a user meets: presses, focus, size and computed
 * colours. The cases compare two buttons, or one button before and after a change, rather than
 * fixed sizes, so the design tokens can change without breaking them.
 */
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { Button } from "./Button";

it("is pressed by finger and keyboard, but not while disabled or busy", async () => {
  const onPress = vi.fn();
  const screen = await render(<Button label="Pay now" onPress={onPress} />);
  const button = screen.getByRole("button", { name: "Pay now" });
  await button.click();
  // The click has left the focus on the button, so Enter reaches it and makes the second press.
  await userEvent.keyboard("{Enter}");
  expect(onPress).toHaveBeenCalledTimes(2);

  await screen.rerender(<Button label="Pay now" onPress={onPress} disabled />);
  await expect.element(button).toBeDisabled();
  // Forced, because an ordinary click would wait for the button to become enabled.
  await button.click({ force: true });

  // Its box, which the bounce of a press leaves alone.
  const size = () => [button.element().clientWidth, button.element().clientHeight];
  const before = size();
  await screen.rerender(<Button label="Pay now" onPress={onPress} showSpinner />);
  await expect.element(button).toHaveAttribute("aria-busy", "true");
  // The spinner takes the label's place without changing the box, so the layout around it does not
  // jump.
  expect(size()).toEqual(before);
  // A busy button is not disabled, so this click goes through. It has no press handler, and the
  // count stays at 2.
  await button.click();
  expect(onPress).toHaveBeenCalledTimes(2);
});

it("takes presses while something is missing, in the readable look of a disabled one", async () => {
  const onPress = vi.fn();
  const screen = await render(
    <>
      <Button label="Continue" onPress={onPress} isIncomplete />
      <Button label="Stop" disabled />
    </>,
  );
  const button = screen.getByRole("button", { name: "Continue" });
  await button.click();
  expect(onPress).toHaveBeenCalledTimes(1);
  // The elements come in document order, the incomplete button first and the disabled one second.
  const [look, disabledLook] = screen
    .getByRole("button")
    .elements()
    .map((element) => getComputedStyle(element).backgroundColor);
  expect(look).toBe(disabledLook);
});

it("keeps all looks of a size equally high, with a border or without", async () => {
  const screen = await render(
    <>
      <Button variant="primary" label="One" />
      <Button variant="secondary" label="Two" />
    </>,
  );
  const [first, second] = screen
    .getByRole("button")
    .elements()
    .map((button) => button.clientHeight);
  // The client height leaves out the border. The secondary look has one of 1 above and below, so
  // its inner height is 2 less while the outer heights are equal.
  expect(second! + 2).toBe(first);
});

// The two forms are told apart by their number of parameters: two for the function, one for the
// component.
it.each([
  {
    how: "a function of size and colour",
    icon: (size: number, color: string) => <i>{`${size} ${color}`}</i>,
  },
  {
    how: "a component",
    icon: ({ size, color }: { size?: number; color?: string }) => <i>{`${size} ${color}`}</i>,
  },
])("draws the icon of $how in the look's colour", async ({ icon }) => {
  const screen = await render(
    <Button type="icon" size="small" icon={icon} backgroundColor="#112233" accessibilityLabel="Close" />,
  );
  // 16 is the icon side of the small size, and white is the content colour of the default look,
  // which a replaced background leaves alone.
  await expect.element(screen.getByText("16 #FFFFFF")).toBeVisible();
  expect(getComputedStyle(screen.getByRole("button").element()).backgroundColor).toBe("rgb(17, 34, 51)");
});
