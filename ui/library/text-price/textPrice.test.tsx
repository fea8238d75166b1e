/*
 * Checks the expandable text, the price label and the bullet list in a browser, where real layout
 * decides whether a text is long.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { View } from "react-native";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { BulletList } from "./BulletList";
import { ExpandableText, expandableTextIds } from "./ExpandableText";
import { PricePerMonthLabel } from "./PricePerMonthLabel";

it("opens a long text, reports it, and has no button for a short one", async () => {
  // Replaced so that the press sends nothing and the report can be read.
  const report = vi.spyOn(AnalyticsManager, "sendRNLinkClick").mockReturnValue(undefined as never);
  // At a width of 300 the twelve sentences run well past three lines.
  const screen = await render(
    <View style={{ width: 300 }}>
      <ExpandableText text={"A plan for everyone at home. ".repeat(12)} linkAnalytics={{}} />
    </View>,
  );
  // The parent also holds the hidden copy, which is out of the flow and does not count.
  const shownHeight = () =>
    screen.getByTestId(expandableTextIds.contentText).element().parentElement!.clientHeight;
  // Waits for the button, which comes only after the hidden copy is measured; the height below is
  // read at once.
  await expect.element(screen.getByRole("button", { name: "Show more" })).toBeVisible();
  expect(shownHeight()).toBe(72);
  await screen.getByRole("button").click();
  expect(shownHeight()).toBeGreaterThan(72);
  // The empty link names no position, so the report falls back to the body.
  expect(report).toHaveBeenCalledWith(
    expect.objectContaining({ linkName: "Show more", linkPosition: "Body" }),
  );

  await screen.rerender(<ExpandableText text="Short." />);
  await expect.element(screen.getByRole("button")).not.toBeInTheDocument();
});

it("reads a price in the order of speech", async () => {
  const screen = await render(<PricePerMonthLabel currency="$" price="25" perMonth="/mo" />);
  await expect.element(screen.getByRole("img")).toHaveAttribute("aria-label", "25 $ /mo");
});

// The last case does draw its rows, as the list is an array, but neither entry is a text. The
// bullets are therefore taken out before comparing.
it.each([{}, { items: "One, two" }, { items: [], bulletSize: "big" }, { items: [null, { text: "One" }] }])(
  "a bullet list of %o shows no words",
  async (props) => {
    const screen = await render(<BulletList {...(props as object)} />);
    expect(screen.container.textContent?.replaceAll("⬤", "")).toBe("");
  },
);
