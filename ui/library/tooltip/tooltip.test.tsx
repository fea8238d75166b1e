import { TextWithStyle } from "@quarvel/ui/library/text";
import { View } from "react-native";
import { expect, it } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { CommonTooltip } from "./CommonTooltip";
import { placeBubble } from "./placeBubble";
import { Tooltip } from "./Tooltip";

const layer = { width: 390, height: 800 };
const bubble = { width: 200, height: 60 };

it.each([
  { what: "above", x: 180, y: 300, placement: "top", left: 95, top: 232, beakLeft: 100 },
  { what: "below", x: 180, y: 300, placement: "bottom", left: 95, top: 332, beakLeft: 100 },
  { what: "below for want of room", x: 180, y: 40, placement: "top", left: 95, top: 72, beakLeft: 100 },
  { what: "inside the edge", x: 370, y: 300, placement: "top", left: 174, top: 232, beakLeft: 180 },
] as const)("a bubble stands $what", ({ x, y, placement, left, top, beakLeft }) => {
  const place = placeBubble({ x, y, width: 30, height: 24 }, bubble, layer, placement);
  expect(place).toMatchObject({ left, top, beakLeft });
});

it.each(["top", "bottom"] as const)(
  "a bubble that has room on neither side stays whole, asked for at the %s",
  (placement) => {
    const anchor = { x: 180, y: 400, width: 30, height: 24 };
    expect(placeBubble(anchor, { width: 200, height: 500 }, layer, placement).top).toBe(300);
  },
);

it("explains when asked and goes with a touch beside it", async () => {
  const screen = await render(
    <View style={{ marginTop: 200 }}>
      <Tooltip tooltipText="Counts from the first day." tooltipLinkAccessibilityLabel="information" />
    </View>,
  );
  await screen.getByRole("button", { name: "information" }).click();
  await expect.element(screen.getByText("Counts from the first day.")).toBeVisible();
  await userEvent.click(document.body, { position: { x: 20, y: 600 }, force: true });
  await expect.element(screen.getByText("Counts from the first day.")).not.toBeInTheDocument();
});

it("stays until its owner hides it", async () => {
  const tooltip = (isVisible: boolean) => (
    <CommonTooltip isVisible={isVisible} content={<TextWithStyle text="No score yet" />}>
      <TextWithStyle text="Internet" />
    </CommonTooltip>
  );
  const screen = await render(tooltip(true));
  await userEvent.click(document.body, { position: { x: 20, y: 600 }, force: true });
  await userEvent.keyboard("{Escape}");
  await expect.element(screen.getByText("No score yet")).toBeVisible();
  await screen.rerender(tooltip(false));
  await expect.element(screen.getByText("No score yet")).not.toBeInTheDocument();
});

it("gives the keyboard its content, and not the layer around it", async () => {
  const next = <TextWithStyle text="Next" accessibilityRole="button" onPress={() => {}} />;
  const screen = await render(<CommonTooltip isVisible content={next} />);
  await expect.element(screen.getByRole("button", { name: "Next" })).toHaveFocus();
});
