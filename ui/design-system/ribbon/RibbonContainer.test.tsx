/*
 * Renders bands in a real browser, because the checks rest on true layout: which element a click
 * reaches, how far the content stands from the edges, and whether a ground is there before and
 * after measuring. The elements are found by the test ids the band gives its parts.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { useLayoutEffect } from "react";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { CAP_HEIGHT, RibbonContainer } from "./RibbonContainer";

// The second band comes later, so it lies on top. Its box starts two caps above the first one's
// end, while the button ends one cap above it, so the two overlap.
it("leaves what lies in its hollow cap to the band before it", async () => {
  const onPress = vi.fn();
  const screen = await render(
    <>
      <RibbonContainer type="solid" backgroundColor="navy">
        <Button label="See offers" onPress={onPress} />
      </RibbonContainer>
      <RibbonContainer mirror type="solid" backgroundColor="white" style={{ marginTop: -2 * CAP_HEIGHT }} />
    </>,
  );
  const button = screen.getByRole("button");
  await button.click({ position: { x: 150, y: 40 } });
  expect(onPress).toHaveBeenCalledTimes(1);
});

it("has neither a cap nor room for it where it is turned off", async () => {
  const screen = await render(
    <RibbonContainer type="solid" backgroundColor="navy" hasTopCap={false}>
      <Button label="See offers" />
    </RibbonContainer>,
  );
  const { top, bottom } = screen.getByTestId("WRAPPER_RibbonContainer").element().getBoundingClientRect();
  const button = screen.getByRole("button").element().getBoundingClientRect();
  // Without a top cap its padding is 0 as well; the bottom cap is on by default and keeps its
  // room.
  expect([button.top - top, bottom - button.bottom]).toEqual([0, CAP_HEIGHT]);
  await expect.element(screen.getByTestId("TOP_CAP_RibbonContainer")).not.toBeInTheDocument();
});

it("has a ground for its words from the first frame on, and when it comes back from beneath another page", async () => {
  const seen = vi.fn();
  function Words() {
    useLayoutEffect(() => seen(document.querySelector("[data-testid^=TOP_CAP]") !== null), []);
    return null;
  }
  const screen = await render(
    <RibbonContainer type="gradient" gradientColors={["navy", "aqua"]}>
      <Words />
    </RibbonContainer>,
  );
  expect(seen.mock.calls).toEqual([[true]]);

  const ground = screen.getByTestId("MASKED_VIEW_RibbonContainer");
  await expect.element(ground).toBeVisible();
  // Read once the mask is visible, thus after measuring. Hiding the page gives the band a width of
  // 0, which must not replace the outline.
  const { clipPath } = getComputedStyle(ground.element());
  screen.container.style.display = "none";
  // Time enough to measure it, which a browser does with each picture.
  await new Promise((done) => setTimeout(done, 100));
  expect(getComputedStyle(ground.element()).clipPath).toBe(clipPath);
});
