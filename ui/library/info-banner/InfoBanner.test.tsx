/*
 * Presses a rendered banner in both of its places and checks which callback each press reaches. It
 * also covers a banner with emphasised words alone.
 */
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { InfoBanner } from "./InfoBanner";

it("is pressed as a whole, and closed without that counting as a press", async () => {
  const onPress = vi.fn();
  const onClose = vi.fn();
  const screen = await render(
    <InfoBanner
      testId="banner"
      text="Plans for"
      boldText="2100 Harbor View Dr"
      onPress={onPress}
      onClose={onClose}
    />,
  );
  await expect
    .element(screen.getByTestId("banner_addressText"))
    .toHaveTextContent("Plans for 2100 Harbor View Dr");
  await screen.getByTestId("banner_addressText").click();
  // The two counts are compared together, so a press that reached both callbacks would show up
  // here and again after closing.
  expect([onPress.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 0]);

  await screen.getByRole("button", { name: "Close" }).click();
  await expect.element(screen.getByTestId("banner")).not.toBeInTheDocument();
  expect([onPress.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 1]);
});

// Without text, boldText moves into the outer text element instead of the nested one.
it("shows the emphasised words also when they stand alone", async () => {
  const screen = await render(<InfoBanner boldText="2100 Harbor View Dr" hideCloseButton />);
  await expect.element(screen.getByText("2100 Harbor View Dr")).toBeVisible();
});
