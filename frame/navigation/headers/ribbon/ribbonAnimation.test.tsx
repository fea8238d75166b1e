/*
 * Runs the folding hook in a browser, showing the radius and first colour as text and the
 * opacities as styles. `Ribbon` sets `progress` and counts `draws` while it renders, so a test has
 * to render it before moving the value.
 */
import { Text } from "react-native";
import Animated, { type SharedValue, useSharedValue } from "react-native-reanimated";
import { expect, it } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { useRibbonAppHeaderAnimation } from "./useRibbonAppHeaderAnimation";

let progress: SharedValue<number>;
let draws = 0;

function Ribbon() {
  progress = useSharedValue(0);
  draws++;
  const ribbon = useRibbonAppHeaderAnimation(progress, { content: 44, container: 54 });
  return (
    <>
      <Text>{`${ribbon.capRadius} ${ribbon.gradientColors[0]}`}</Text>
      <Animated.View testID="content" style={ribbon.contentStyle} />
      <Animated.View testID="collapsed" style={ribbon.collapsedStyle} />
    </>
  );
}

it("flattens its corners first, then fades its colours", async () => {
  await render(<Ribbon />);
  await expect.element(page.getByText("32 #0B4A6E")).toBeVisible();

  // At 0.25 the radius is 32 * (1 - 0.5) = 16. At 0.5 it has just reached 0 and the fade has not
  // begun; at 0.75 the fade is 0.5, hence the half alpha.
  const steps = [
    { at: 0.25, shows: /^16 #0B4A6E/i, content: "0.75", collapsed: "0" },
    { at: 0.5, shows: /^0 #0B4A6E/i, content: "0.5", collapsed: "0" },
    { at: 0.75, shows: /^0 rgba\(11, ?74, ?110, ?0?\.5/, content: "0.25", collapsed: "0.75" },
    { at: 1, shows: /^0 rgba\(11, ?74, ?110, ?0\)/, content: "0", collapsed: "1" },
  ];
  for (const { at, shows, content, collapsed } of steps) {
    progress.value = at;
    await expect.element(page.getByText(shows)).toBeInTheDocument();
    await expect.element(page.getByTestId("content")).toHaveStyle({ opacity: content });
    await expect.element(page.getByTestId("collapsed")).toHaveStyle({ opacity: collapsed });
  }
});

it("draws again only when something to draw has changed", async () => {
  await render(<Ribbon />);
  progress.value = 0.2;
  await expect.element(page.getByText(/^19.2 /)).toBeInTheDocument();
  const before = draws;
  // 32 * (1 - 0.4002) is 19.1936, which rounds to the same 19.2 as before, so no state may be set.
  progress.value = 0.2001;
  // Two frames give the reaction time to run before the draws are compared.
  await new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)));
  expect(draws).toBe(before);
});
