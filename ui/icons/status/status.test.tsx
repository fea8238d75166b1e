/*
 * Draws status icons in a browser and measures the result, so that the size is the one the layout
 * really gives and not just an attribute. The table covers default and given colours and sizes;
 * the last test covers a style laid over a built-in one.
 */
import { lightModeColors } from "@quarvel/ui/theme";
import type { ReactElement } from "react";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import {
  AllProtectedShieldIcon,
  customFillCheckedCircle,
  MsdbCardIcon,
  WrenchLargeIcon,
  wrenchLargeIcon,
} from ".";

const { BLUE, GREEN } = lightModeColors;

// Both wrench cases without a usable colour expect the same blue, which guards the fallback for an
// empty text.
it.each<{ icon: string; element: ReactElement; size: number[]; color: string }>([
  { icon: "a wrench without a colour", element: WrenchLargeIcon(), size: [32, 32], color: BLUE },
  { icon: "a wrench with an empty one", element: WrenchLargeIcon(""), size: [32, 32], color: BLUE },
  {
    icon: "a wrench in a given size",
    element: wrenchLargeIcon("#123456", { width: 24, height: 24 }),
    size: [24, 24],
    color: "#123456",
  },
  {
    icon: "a shield in the palette's green",
    element: <AllProtectedShieldIcon />,
    size: [16, 16],
    color: GREEN,
  },
  {
    icon: "a large check mark",
    element: customFillCheckedCircle({ width: 40, height: 40 }, "#123456"),
    size: [40, 40],
    color: "#123456",
  },
])("draws $icon", async ({ element, size, color }) => {
  const { container } = await render(element);
  const { width, height } = container.querySelector("svg")!.getBoundingClientRect();
  expect([width, height]).toEqual(size);
  // The first `path` is the glyph even where a backdrop comes before it, because the backdrop is a
  // `rect`.
  expect(container.querySelector("path")?.getAttribute("fill")).toBe(color);
});

it("lets a style resize the security card's picture", async () => {
  // Called as functions, since the argument is the style itself and not an object of properties.
  const { container } = await render(
    <>
      {MsdbCardIcon()}
      {MsdbCardIcon({ width: 60 })}
    </>,
  );
  const widths = [...container.querySelectorAll("svg")].map((svg) => svg.getBoundingClientRect().width);
  expect(widths).toEqual([98, 60]);
});
