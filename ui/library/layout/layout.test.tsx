/*
 * Renders the components in a real browser and measures the elements, since heights and widths
 * come out of the layout and not out of the props. The expected numbers rest on a font scale of 1
 * and a window 390 wide.
 */
import { lightModeColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { FixedNumTextLines } from "./FixedNumTextLines";
import { LineDivider } from "./LineDivider";
import { StatusBadge } from "./StatusBadge";

// Undefined takes the default style, whereas null means no named style and uses the 14/18
// fallback. Each height is two line heights: 2 × 24 = 48, 2 × 16 = 32 and 2 × 18 = 36.
it.each([
  { styleName: undefined, height: 48 },
  { styleName: "legalRegular" as const, height: 32 },
  { styleName: null, height: 36 },
])("a short text in the style $styleName is as high as its two lines", async ({ styleName, height }) => {
  const screen = await render(
    <View style={{ width: 150 }}>
      <FixedNumTextLines testId="short" text="Short" numberOfLines={2} styleName={styleName} />
      <FixedNumTextLines
        testId="long"
        text="A text that would fill far more than these two lines"
        numberOfLines={2}
        styleName={styleName}
      />
    </View>,
  );
  // The short text proves the minimum height, the long one the cut after two lines.
  for (const id of ["short", "long"]) {
    expect(screen.getByTestId(id).element().getBoundingClientRect().height).toBe(height);
  }
});

// Zero for height and width counts as not given, so the fallbacks of 1 and the window's width
// apply.
it("a divider without a length crosses the screen, however narrow its parent is", async () => {
  const screen = await render(
    <View style={{ width: 100 }}>
      <LineDivider height={0} width={0} />
    </View>,
  );
  const { width, height } = screen.getByTestId("lineDividerTestId").element().getBoundingClientRect();
  expect({ width, height }).toEqual({ width: 390, height: 1 });
});

it("a status keeps its colour against the container's style", async () => {
  const screen = await render(
    <StatusBadge
      text="Online"
      color={lightModeColors.UTILITY_BLUE}
      customContainerStyle={{ backgroundColor: "#000000" }}
    />,
  );
  await expect
    .element(screen.getByTestId("statusBadge"))
    .toHaveStyle({ backgroundColor: lightModeColors.UTILITY_BLUE });
});
