/*
 * Renders icons in a browser and reads two facts back from the DOM: the box that the svg takes up
 * and the set of paints on its shapes. Each table row supplies an element with the size and paints
 * it should give, and one shared body checks them all; a separate test covers the label and the
 * press. The expected palette colours come from LightColor, so the rows hold only while the light
 * scheme is in force.
 */
import { IconSize, LightColor } from "@quarvel/ui/design-system/tokens";
import type { ReactElement } from "react";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import {
  ArrowRightSvg,
  BellSvg,
  CheckIconSvg,
  ExclamationTriangleSvg,
  IconCCVisaSvg,
  LocationIconSvg,
  MinusIconSvg,
  MyQuarvelIcons,
  SyncSvg,
} from ".";

const { iconLink, iconNeutral, iconInverseNeutral } = LightColor;
const { Gear, RibbonCap } = MyQuarvelIcons;
/**
 * Giving both at once shows which one a drawing listens to: rows that expect #123456 ignore the
 * fill, rows that expect #654321 prefer it, and the bell and the card ignore both.
 */
const both = { color: "#123456", fill: "#654321" };

it.each<{ icon: string; element: ReactElement; size: number[]; paints: string[] }>([
  { icon: "without a colour", element: <Gear />, size: [32, 32], paints: [iconNeutral] },
  { icon: "in a colour", element: <Gear color="#123456" />, size: [32, 32], paints: ["#123456"] },
  {
    icon: "whose palette key wins over its colour",
    element: <LocationIconSvg colorKey="iconLink" color="#123456" size={IconSize._MD} />,
    size: [24, 24],
    paints: [iconLink],
  },
  {
    icon: "whose palette has no such key",
    element: <Gear colorKey={"RED" as "iconLink"} />,
    size: [32, 32],
    paints: [iconNeutral],
  },
  {
    icon: "that no fill repaints",
    element: <ArrowRightSvg {...both} />,
    size: [32, 32],
    paints: ["#123456"],
  },
  { icon: "that a fill repaints", element: <MinusIconSvg {...both} />, size: [32, 32], paints: ["#654321"] },
  {
    icon: "that only a fill paints",
    element: <ExclamationTriangleSvg {...both} />,
    size: [64, 64],
    paints: ["#654321"],
  },
  { icon: "that is always white", element: <BellSvg {...both} />, size: [24, 24], paints: ["white"] },
  { icon: "with a small size of its own", element: <CheckIconSvg />, size: [16, 16], paints: [iconNeutral] },
  { icon: "on a narrow canvas", element: <SyncSvg size={24} />, size: [24, 24], paints: [iconNeutral] },
  {
    icon: "of a card, in two colours",
    element: <IconCCVisaSvg {...both} />,
    size: [32, 32],
    paints: [iconNeutral, iconInverseNeutral],
  },
  {
    icon: "as wide as its caller says",
    element: <RibbonCap width={40} height={32} />,
    size: [40, 32],
    paints: [iconNeutral],
  },
])("draws an icon $icon", async ({ element, size, paints }) => {
  const { container } = await render(element);
  const svg = container.querySelector("svg")!;
  // The svg element can be there before its shapes, so the test waits for a first child; reading
  // the paints earlier could find none.
  await expect.poll(() => svg.childElementCount).toBeGreaterThan(0);
  const { width, height } = svg.getBoundingClientRect();
  expect([width, height]).toEqual(size);
  // Only the attributes of paths and rects are read, so the colour of a circle is not checked
  // here.
  const painted = [...svg.querySelectorAll("path, rect")].flatMap((shape) =>
    ["fill", "stroke"].map((paint) => shape.getAttribute(paint)),
  );
  // Absent paints and "none" drop out, and sets make order and repetition irrelevant: the card's
  // neutral ground, neutral border and inverse lettering count as two paints.
  expect(new Set(painted.filter((paint) => paint && paint !== "none"))).toEqual(new Set(paints));
});

it("tells a screen reader what a labelled icon shows, and can be pressed", async () => {
  let presses = 0;
  const { getByRole } = await render(<Gear accessibilityLabel="Settings" onPress={() => presses++} />);
  await getByRole("img", { name: "Settings" }).click();
  expect(presses).toBe(1);
});
