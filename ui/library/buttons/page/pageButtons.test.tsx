/*
 * Checks the spoken labels of both panel choices and the styling of a page button whose style is
 * replaced. One expected label serves both choices, since theirs differ just in line breaks and
 * indents.
 */
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { BottomAction } from "./BottomAction";
import { NewBottomAction } from "./NewBottomAction";
import { PageButton } from "./PageButton";

/**
 * Has to match the twelve spaces that BottomAction puts before its lines.
 */
const INDENT = `\n${" ".repeat(12)}`;

// The second reader text is two spaces, which counts as blank, so the visible label "Offers" is
// expected instead.
it.each([
  {
    isSelected: true,
    index: 1,
    reader: "See offers",
    label: `Selected. tab 2 of 3.\n${" ".repeat(8)}See offers`,
  },
  { isSelected: false, index: 0, reader: "  ", label: ` tab 1 of 3.\n${" ".repeat(8)}Offers` },
])("a panel's choice is announced with its place: $label", async ({ isSelected, index, reader, label }) => {
  const action = {
    isSelected,
    cta: { bottomPanelCTALabel: "Offers", panelScreenReaderText: reader },
    position: { index, total: 3 },
  };
  const screen = await render(
    <>
      <NewBottomAction {...action} />
      <BottomAction {...action} width={80} />
    </>,
  );
  const [newer, older] = screen.getByRole("button").elements();
  expect(newer).toHaveAttribute("aria-label", label);
  // Splits "Selected. tab 2 of 3." from "See offers"; the older form is then rebuilt with an
  // indent before, between and after them.
  const [place, text] = label.split(/\n +/);
  expect(older).toHaveAttribute("aria-label", `${INDENT}${place}${INDENT}${text}${INDENT}`);
});

it("a page's button in a style of its own keeps nothing of the usual one", async () => {
  // The empty text makes the test id fall back to its fixed name, which the next line looks up.
  const screen = await render(<PageButton buttonText="" setUpButtonStyle={{ padding: 7 }} />);
  const button = screen.getByTestId("pageButtonTouchableOpacity_PageButton_TouchableOpacity");
  await expect.element(button).toHaveStyle({ backgroundColor: "rgba(0, 0, 0, 0)", marginTop: "0px" });
});
