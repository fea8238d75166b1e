/*
 * Draws texts in a browser and checks what reaches the page: the words, the size after the page's
 * own font size has grown, the colour, and which link reports a press. The font size sits on the
 * root element, which all tests here share, so it is reset after each one.
 */
import { LightColor } from "@quarvel/ui/design-system/tokens";
import { afterEach, expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { FormattedText } from "./FormattedText";
import { Text } from "./Text";
import type { TextStyleName } from "./textStyles";

const setBrowserFontSize = (size: string) => {
  document.documentElement.style.fontSize = size;
};
// The root element outlives a rendered text, so a size left on it would reach the tests that
// follow.
afterEach(() => setBrowserFontSize(""));

it("draws nothing without words, and the text before its children", async () => {
  const screen = await render(
    <>
      <Text testID="empty" text="" />
      <Text testID="both" text="Your bill ">
        is $109.38
      </Text>
    </>,
  );
  // The text that is there is awaited first, so the absence of the other is checked on a page that
  // has been drawn.
  await expect.element(screen.getByTestId("both")).toHaveTextContent("Your bill is $109.38");
  await expect.element(screen.getByTestId("empty")).not.toBeInTheDocument();
});

// Sizes follow from the style table: 16 × 2 = 32 for running text, 40 × 1.6 = 64 for the big
// heading, 16 × 1.5 = 24 under the caller's cap. The last row names no style, and its own 20 is
// doubled to 40.
it.each([
  { text: "running text doubles", styleName: "bodyBaseRegular", size: 32 },
  { text: "an unknown style is drawn like running text", styleName: "fromTheServer", size: 32 },
  { text: "the biggest headings stop at 64 points", styleName: "heading3XlBold", size: 64 },
  { text: "the cap of the caller wins", styleName: "bodyBaseRegular", maxFontSizeMultiplier: 1.5, size: 24 },
  {
    text: "a caller without a cap gets the style's",
    styleName: "heading3XlBold",
    maxFontSizeMultiplier: undefined,
    size: 64,
  },
  { text: "a fixed text stays", styleName: "bodyBaseRegular", allowFontScaling: false, size: 16 },
  { text: "a size of the caller's grows too", customStyle: { fontSize: 20 }, size: 40 },
])("with doubled browser text $text", async ({ size, styleName, ...props }) => {
  const screen = await render(<Text styleName={styleName as TextStyleName} {...props} />);
  // Changed after the first render, so a text must follow a size that changes while it is on the
  // page. 250% asks for more than the doubling expected above, so the caps are what decides.
  setBrowserFontSize("250%");
  await expect.element(screen.getByText(props.text)).toHaveStyle({ fontSize: `${size}px` });
});

it("takes the palette's colour unless the caller gives one", async () => {
  const screen = await render(
    <>
      <Text text="plain" />
      <Text text="green" customStyle={{ color: "#0F7A4D" }} />
    </>,
  );
  await expect.element(screen.getByText("plain")).toHaveStyle({ color: LightColor.textBody });
  await expect.element(screen.getByText("green")).toHaveStyle({ color: "#0F7A4D" });
});

it("tells which link of a text was pressed, by finger or keyboard", async () => {
  const onLinkClick = vi.fn();
  const screen = await render(
    <FormattedText text="Read the **new** [[terms]] and the [[privacy notice]]." onLinkClick={onLinkClick} />,
  );
  expect(screen.container.textContent).toBe("Read the new terms and the privacy notice.");
  await screen.getByRole("link", { name: "privacy notice" }).click();
  // The click has left the focus on the second link, so one step back reaches "terms", and Enter
  // must press it as a finger would.
  await userEvent.tab({ shift: true });
  await userEvent.keyboard("{Enter}");
  expect(onLinkClick.mock.calls).toEqual([
    ["privacy notice", 1],
    ["terms", 0],
  ]);
});
