/*
 * Renders badges in a real browser and checks what is seen against what is read aloud, then checks
 * the arithmetic of the rolling count without rendering anything.
 */
import { LightColor } from "@quarvel/ui/design-system/tokens";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { Badge } from "./Badge";
import { ROLL_END, rollStart, rollWindow } from "./roll";

it("shows capitals but is read in its own letter case", async () => {
  const screen = await render(
    <Badge variation="status" type="badgeSecondaryUrgent" text="Past due" testID="badge" />,
  );
  await expect.element(screen.getByText("PAST DUE")).toHaveAttribute("aria-label", "Past due");
  await expect.element(screen.getByText("PAST DUE")).toHaveStyle({ color: LightColor.textUrgent });
  // A type outside the table yields no look, so the text falls back to its default colour.
  await screen.rerender(<Badge variation="status" type="fromTheServer" text="Past due" upperCase={false} />);
  await expect.element(screen.getByText("Past due")).toHaveStyle({ color: LightColor.textBody });
});

it("is one link with its count, which stops at 99", async () => {
  const onPress = vi.fn();
  const screen = await render(
    <Badge variation="number" type="link" urlLabel="Messages" count={100} onPressHandler={onPress} />,
  );
  // 100 is shown as "+99". The rolling column is hidden from assistive technology, so the name
  // holds the count once.
  const link = screen.getByRole("button", { name: "Messages +99" });
  await link.click();
  await screen.getByText("Messages").click();
  expect(onPress).toHaveBeenCalledTimes(2);
});

it.each([
  { from: 3, to: 4, shown: "3" },
  { from: 4, to: 3, shown: "4" },
  { from: 3, to: 60, shown: "58" },
  { from: 100, to: 99, shown: "+99" },
])("a count rolls from $shown when $from becomes $to", ({ from, to, shown }) => {
  // The column rests two cells up, so half of that distance is one cell.
  const cellHeight = -ROLL_END / 2;
  // Offset divided by cell height gives the index of the cell in view. From 3 to 60 the step is
  // cut to 2, the offset is 0, and cell 0 of the window 58 to 62 shows "58".
  expect(rollWindow(to)[-rollStart(from, to) / cellHeight]).toBe(shown);
});
