/*
 * Checks how a styled text treats odd input, the browser's font size, competing styles and the
 * keyboard. Several cases pass values the types forbid, because content from a server can hold
 * them.
 */
import { lightModeColors, type TextStyleKey } from "@quarvel/ui/theme";
import { afterEach, expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { TextWithStyle } from "./TextWithStyle";

const setBrowserFontSize = (size: string) => {
  document.documentElement.style.fontSize = size;
};
// The size sits on the document, outside what a test renders, and would carry over into the next
// one.
afterEach(() => setBrowserFontSize(""));

// The children vanish as well: without a usable text no " per month" is left alone. The number 0
// counts as no text.
it.each(["", undefined, null, 0, { en: "Hello" } as never])("draws nothing for the text %o", async (text) => {
  const screen = await render(<TextWithStyle text={text}> per month</TextWithStyle>);
  expect(screen.container.textContent).toBe("");
});

// 250% is a factor of 2.5. Running text of 16 stops at twice its size, 32, but reaches 40 when the
// cap is given as undefined, which is not the same as leaving it out. The heading of 32 stays
// unless the caller's 1.5 lifts it to 48.
it.each([
  { text: "running text doubles", styleName: "bodyRegular", size: 32 },
  { text: "the largest headings stay", styleName: "heading3XlMedium", size: 32 },
  {
    text: "the caller's cap wins",
    styleName: "heading3XlMedium",
    maxFontSizeMultiplier: 1.5,
    size: 48,
  },
  { text: "no cap", styleName: "bodyRegular", maxFontSizeMultiplier: undefined, size: 40 },
])("with a browser font of 250% $text", async ({ size, styleName, ...props }) => {
  const screen = await render(<TextWithStyle styleName={styleName as TextStyleKey} {...props} />);
  // Changed after the first render, so a text already on screen has to follow.
  setBrowserFontSize("250%");
  await expect.element(screen.getByText(props.text)).toHaveStyle({ fontSize: `${size}px` });
});

// A plain style is ignored and only the custom one counts. "toString" is a trap: every plain
// object inherits that name, so a bare lookup among the styles would find a function.
it.each([
  { when: "nothing else is said", props: {}, color: lightModeColors.BLACK },
  { when: "a plain style is given", props: { style: { color: "#BF2A37" } }, color: lightModeColors.BLACK },
  { when: "a custom style is given", props: { customStyle: { color: "#BF2A37" } }, color: "#BF2A37" },
  {
    when: "the server sends nonsense",
    props: { customStyle: "BLUE" as never, styleName: "toString" },
    color: lightModeColors.BLACK,
  },
])("is $color when $when", async ({ props, color }) => {
  const screen = await render(
    <TextWithStyle text="Paid" {...props} styleName={props.styleName as TextStyleKey} />,
  );
  await expect.element(screen.getByText("Paid")).toHaveStyle({ color });
});

it("a text that is a button answers Enter once", async () => {
  const onPress = vi.fn();
  await render(<TextWithStyle text="See all" accessibilityRole="button" onPress={onPress} />);
  // Reaches the text only if it can take the focus.
  await userEvent.tab();
  await userEvent.keyboard("{Enter}");
  // Exactly once, as a key handler and the browser's own click could both answer.
  expect(onPress).toHaveBeenCalledOnce();
});
