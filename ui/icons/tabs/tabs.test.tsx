/*
 * Renders tab icons in a browser and compares their computed paints with the light palette. Tab
 * carries its progress prop into a shared value, and shapesOf reads the drawn paths back as
 * colours and opacities. One test follows an icon through focus and back, the other holds the full
 * bag to its blue.
 */
import { LightColor } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { useSharedValue } from "react-native-reanimated";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { zidaruduActivityTabIcon, zidaruduFullShopTabIcon } from ".";

type TabProps = { Icon: typeof zidaruduActivityTabIcon; progress: number };

function Tab({ Icon, progress }: TabProps) {
  const fillProgress = useSharedValue(0);
  // The value is written after the render, not during it, so a new paint may show only later; the
  // focus test polls for that reason.
  useEffect(() => {
    fillProgress.value = progress;
  }, [fillProgress, progress]);
  return <Icon fillProgress={fillProgress} />;
}

/**
 * Skips the "#" and reads two digits at 1, 3 and 5: "#0074B3" gives [0, 116, 179].
 */
const rgb = (hex: string) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));

/** The colours and opacities of a drawn icon's shapes, as the browser shows them. */
function shapesOf(container: Element) {
  return [...container.querySelectorAll("path")].map((path) => {
    const { fill, fillOpacity } = getComputedStyle(path);
    // A computed fill is text such as "rgb(0, 116, 179)"; its first three numbers are the
    // channels, and an alpha after them is dropped.
    return { color: fill.match(/\d+/g)?.slice(0, 3).map(Number), opacity: Number(fillOpacity) };
  });
}

it("fills a tab's icon with the active colour while its tab gets the focus, and empties it again", async () => {
  const { container, rerender } = await render(<Tab Icon={zidaruduActivityTabIcon} progress={0} />);
  const idle = rgb(LightColor.iconNeutralSubtle);
  const active = rgb(LightColor.iconActive);
  // The outline comes first and the solid shape second, as tabDrawing draws them.
  expect(shapesOf(container)).toEqual([
    { color: idle, opacity: 1 },
    { color: idle, opacity: 0 },
  ]);

  await rerender(<Tab Icon={zidaruduActivityTabIcon} progress={1} />);
  await expect
    .poll(() => shapesOf(container))
    .toEqual([
      { color: active, opacity: 0 },
      { color: active, opacity: 1 },
    ]);

  await rerender(<Tab Icon={zidaruduActivityTabIcon} progress={0} />);
  await expect.poll(() => shapesOf(container)[0]).toEqual({ color: idle, opacity: 1 });
});

it("keeps the full bag blue on an idle and on a focused tab", async () => {
  const { container, rerender } = await render(<Tab Icon={zidaruduFullShopTabIcon} progress={0} />);
  const blue = [{ color: rgb("#0074B3"), opacity: 1 }];
  expect(shapesOf(container)).toEqual(blue);
  await rerender(<Tab Icon={zidaruduFullShopTabIcon} progress={1} />);
  expect(shapesOf(container)).toEqual(blue);
});
