/*
 * Renders the row in a browser and checks that a press reports its index while enabled and nothing
 * once disabled.
 */
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { CollapsibleItemTemplate } from "./CollapsibleItemTemplate";

it("names its place in the list when pressed, unless it is disabled", async () => {
  const onPress = vi.fn();
  const row = (disabled: boolean) => (
    <CollapsibleItemTemplate
      cardType={{ body: { title: "256 GB" } }}
      expandedView="Sold out until Friday"
      disabled={disabled}
      onPress={onPress}
    />
  );
  const screen = await render(row(false));
  await screen.getByRole("button", { name: "256 GB" }).click();
  await screen.rerender(row(true));
  // `force` skips the wait for an enabled element, which a disabled row would not satisfy.
  await screen.getByRole("button", { name: "256 GB" }).click({ force: true });
  // No `index` is given, so the one press reports 0.
  expect(onPress.mock.calls).toEqual([[0]]);
});
