/*
 * Presses cards in a browser and reads the choice from `aria-pressed` and the colour, then feeds
 * the component layouts of the wrong shape.
 */
import { lightModeColors } from "@quarvel/ui/theme";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { SelectionScrollCards, type SelectionScrollCardsProps } from "./SelectionScrollCards";

const data = [{ componentTree: "Keep my number" }, { componentTree: "Get a new number" }];

it("moves the choice from card to card, and takes it back", async () => {
  const onChangeIndex = vi.fn();
  const screen = await render(
    <SelectionScrollCards
      data={data}
      onChangeIndex={onChangeIndex}
      selectedCardProps={{ cardContentCustomStyle: { backgroundColor: "UTILITY_BLUE" } }}
    />,
  );
  // The position in the list is part of the test id, so 0 and 1 find the two cards.
  const [first, second] = [0, 1].map((index) => screen.getByTestId(`RoundSelectionCard_${index}`));
  await first!.click();
  await expect.element(first!).toHaveStyle({ backgroundColor: lightModeColors.UTILITY_BLUE });
  await second!.click();
  await expect.element(first!).toHaveAttribute("aria-pressed", "false");
  await expect.element(second!).toHaveAttribute("aria-pressed", "true");
  await second!.click();
  await expect.element(second!).toHaveAttribute("aria-pressed", "false");
  // The third press hits the card already chosen, which takes the choice back and tells -1 rather
  // than 1.
  expect(onChangeIndex.mock.calls.flat()).toEqual([0, 1, -1]);
});

it.each([
  {},
  { data: 3, cardProps: "blue" },
  { data: [null, { componentTree: { tag: "Video" } }], horizontal: "yes" },
])("draws what it can of the layout %j", async (props) => {
  const screen = await render(<SelectionScrollCards {...(props as unknown as SelectionScrollCardsProps)} />);
  // Entries count even if they are null or hold content that cannot be drawn, so the last layout
  // has two buttons; data that is no list gives none.
  const cards = Array.isArray(props.data) ? props.data.length : 0;
  expect(screen.getByRole("button").elements()).toHaveLength(cards);
});
