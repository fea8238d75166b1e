/*
 * Checks in a browser the rules that callers of these labels lean on: which style wins, when a
 * section draws nothing, and how an eyebrow's text gets its id.
 */
import { lightModeColors } from "@quarvel/ui/theme";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { BoldText } from "./BoldText";
import { Eyebrow } from "./Eyebrow";
import { SectionFooter, SectionHeader } from "./Section";

it("stays bold whatever face the caller's style names", async () => {
  const screen = await render(
    <BoldText textStyle={{ fontFamily: "QUARVELTovaneSans-Regular" }}>Total</BoldText>,
  );
  // Holds only while the bold face comes after the caller's style.
  await expect.element(screen.getByText("Total")).toHaveStyle({ fontFamily: "QUARVELTovaneSans-Bold" });
});

// The last case passes both a dark background and a style. The style replaces the header's own as
// a whole, colour included, so the title falls back to black instead of white.
it.each([
  { when: "on a light page", props: {}, color: lightModeColors.MEDIUM_EMPHASIS },
  { when: "on a dark page", props: { hasDarkBackground: true }, color: lightModeColors.ALWAYS_WHITE },
  {
    when: "with a style of the caller's",
    props: { hasDarkBackground: true, customStyle: { margin: 0 } },
    color: lightModeColors.BLACK,
  },
])("a section title $when is $color", async ({ props, color }) => {
  const screen = await render(<SectionHeader title="Offers" hasItems {...props} />);
  await expect.element(screen.getByRole("heading", { name: "Offers" })).toHaveStyle({ color });
});

it("leaves neither title nor gap for a section without items", async () => {
  const screen = await render(
    <>
      <SectionHeader title="Offers" hasItems={false} />
      <SectionFooter title="Offers" hasItems={false} />
      <SectionFooter hasItems />
    </>,
  );
  // Two of the parts have no items and the third has no title; each reason alone is enough to draw
  // nothing.
  expect(screen.container.childElementCount).toBe(0);
});

it("names an eyebrow's text after its view", async () => {
  const screen = await render(<Eyebrow testID="offer">New</Eyebrow>);
  await expect.element(screen.getByTestId("offer_text")).toHaveTextContent("New");
});
