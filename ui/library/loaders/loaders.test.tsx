/*
 * Checks in a browser how wide the loaders' animations are and how dark their ground is, and that
 * an icon spinner renders nothing unless asked to.
 */
import type { ReactElement } from "react";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { Loader } from "./Loader";
import { loaderAnimationTestId } from "./loaderTestIds";
import { SpinnerLoader } from "./SpinnerLoader";
import { SpinnerLoaderIcon } from "./SpinnerLoaderIcon";

it.each<{ loader: string; drawn: ReactElement; side: number; ground: string }>([
  { loader: "plain loader", drawn: <Loader show />, side: 126, ground: "rgba(0, 0, 0, 0.5)" },
  { loader: "spinner", drawn: <SpinnerLoader show />, side: 50, ground: "rgba(0, 0, 0, 0.5)" },
  {
    loader: "loader that lets little through",
    drawn: <Loader show backgroundOpacity={0} size={80} />,
    side: 80,
    ground: "rgb(0, 0, 0)",
  },
])("a $loader is $side wide on $ground", async ({ drawn, side, ground }) => {
  const screen = await render(drawn);
  // The accessible view is the backdrop itself, so this one query checks the role and the label
  // and finds the ground to measure.
  const backdrop = screen.getByRole("progressbar", { name: "Loading" });
  await expect.element(backdrop).toHaveStyle({ backgroundColor: ground });
  // Measured on the animation, since the backdrop around it fills the screen whatever the size.
  expect(screen.getByTestId("lottieViewTestId").element().clientWidth).toBe(side);
});

it("a spinner that is not shown leaves no trace", async () => {
  // No show is passed, so this also pins its default of false.
  const screen = await render(<SpinnerLoaderIcon />);
  expect(screen.getByTestId(loaderAnimationTestId).elements()).toHaveLength(0);
});
