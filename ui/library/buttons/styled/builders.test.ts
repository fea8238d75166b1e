/*
 * Feeds the builders bare roles and checks the measures that they add for each size, and what they
 * return when the role lacks a part.
 */
import { lightModeColors } from "@quarvel/ui/theme";
import { expect, it } from "vitest";
import { buildIconSolo, buildSpinner, buildTextWithIcon, buildTextWithIconFW } from "./builders";
import type { ButtonSize } from "./buttonSize";

// No size means the medium values. "XXL" is not a real size and gets the large ones, as anything
// but "S" does.
it.each([
  { size: undefined, padding: 12, width: 192, inset: 24 },
  { size: "S" as const, padding: 8, width: 142, inset: 16 },
  { size: "L" as const, padding: 16, width: 178, inset: 24 },
  { size: "XXL" as ButtonSize, padding: 16, width: 178, inset: 24 },
])("the size $size fits icons and spinners", ({ size, padding, width, inset }) => {
  expect(buildIconSolo({}, size).containerStyle).toMatchObject({ paddingVertical: padding });
  expect(buildSpinner({}, size).disabled?.containerStyle).toMatchObject({ width });
  expect(buildTextWithIconFW(lightModeColors, {}, size).childrenContainerStyle).toMatchObject({
    left: inset,
  });
});

it("a role without a disabled look still keeps the label away from its icon", () => {
  // Spreading the missing disabled look adds nothing, so its text style holds the margin alone.
  const { disabled } = buildTextWithIcon(lightModeColors, { containerStyle: { backgroundColor: "red" } });
  expect(disabled).toMatchObject({ containerStyle: undefined, textStyle: { marginLeft: 8 } });
});
