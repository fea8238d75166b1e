/*
 * Renders the button and the links in a browser and checks the disabled wording and colour, the
 * index passed on a press, and the hiding from screen readers.
 */
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { DeprecatedButton } from "./DeprecatedButton";
import { DeprecatedLinkText } from "./DeprecatedLinkText";
import { RowLink } from "./RowLink";

// The second case gives neither disabled value, so the usual text and textColor must come through;
// the rest pattern puts disabledTextColor into the colours just where the case has it.
it.each([
  { given: { disabledText: "Saved", disabledTextColor: "#00FF00" }, shows: "Saved", color: "#00FF00" },
  { given: {}, shows: "Save", color: "#FF0000" },
])("a disabled button shows $shows", async ({ given: { disabledText, ...own }, shows, color }) => {
  const screen = await render(
    <DeprecatedButton
      disabled
      text="Save"
      disabledText={disabledText}
      colors={{ textColor: "#FF0000", backgroundColor: "#FFFFFF", borderColor: "#000000", ...own }}
    />,
  );
  await expect.element(screen.getByRole("button", { name: shows })).toBeDisabled();
  await expect.element(screen.getByText(shows)).toHaveStyle({ color });
});

it("links of a list tell which of them was pressed", async () => {
  const onPress = vi.fn();
  const screen = await render(
    <>
      <RowLink text="Alone" onPress={onPress} />
      <RowLink text="Third" index={2} onPress={onPress} />
      <RowLink text="Idle" />
    </>,
  );
  await screen.getByText("Alone").click();
  await screen.getByTestId("RowLink-2").click();
  // The link without an index reports the default -1; the press on "RowLink-2" shows that the
  // index also ends up in the id.
  expect(onPress.mock.calls).toEqual([[-1], [2]]);
  await expect.element(screen.getByRole("link", { name: "Idle" })).toHaveAttribute("aria-disabled", "true");
});

it("a link that is kept from screen readers still takes presses", async () => {
  const onPress = vi.fn();
  const screen = await render(
    <SafeAreaProvider>
      <DeprecatedLinkText onPress={onPress}>Terms</DeprecatedLinkText>
    </SafeAreaProvider>,
  );
  // Role queries skip aria-hidden elements, so nothing is found, and the press below has to go by
  // text.
  expect(screen.getByRole("link").elements()).toHaveLength(0);
  await screen.getByText("Terms").click();
  // Called with no arguments: the press event must not leak into the caller's handler.
  expect(onPress).toHaveBeenCalledExactlyOnceWith();
});
