/*
 * Tests the animation players and the loading area in a browser. Real Lottie files and a small
 * hand-made document go through the players, while the Rive hook gets a fake handle, so its
 * reading and writing can be checked without a Rive file.
 */
import type { RiveHandle } from "@quarvel/platform/animation";
import { expect, it, vi } from "vitest";
import { render, renderHook } from "vitest-browser-react";
import { AppAnimationPlayer, type AppAnimationPlayerProps } from "./AppAnimationPlayer";
import { AppAnimationPlayerConsts } from "./AppAnimationPlayerConsts";
import { AppLottiePlayer } from "./AppLottiePlayer";
import { group, lastPictureOf, line, lottieDocument, stroke, trim } from "./lottieDocument";
import { lotties } from "./lotties";
import { ProgressIndicator } from "./ProgressIndicator";

it("plays every built-in animation", async () => {
  const onAnimationFailure = vi.fn();
  const names = Object.keys(lotties) as (keyof typeof lotties)[];
  const screen = await render(
    names.map((name) => (
      <AppAnimationPlayer
        key={name}
        type="lottie"
        source={lotties[name]}
        autoPlay
        onAnimationFailure={onAnimationFailure}
        style={{ width: 48, height: 48 }}
      />
    )),
  );
  // The paths are counted across all players together, and the count must exceed the number of
  // animations.
  await expect.poll(() => screen.container.querySelectorAll("svg path").length).toBeGreaterThan(names.length);
  expect(onAnimationFailure).not.toHaveBeenCalled();
});

it("shows all of a drawing that builds up where nothing may move", async () => {
  // The trim uncovers the line from 0 to 100 percent by frame 30 of 60. The last picture starts at
  // frame 59, so the whole line from -10 to 10 must be there, with a length of 20.
  const grows = trim(0, [
    [0, 0],
    [30, 100],
  ]);
  const drawing = lottieDocument("drawing", 60, [group([line([-10, 0], [10, 0]), grows, stroke("#000", 2)])]);
  const screen = await render(<AppLottiePlayer source={lastPictureOf(drawing)} />);
  await expect.poll(() => screen.container.querySelector("path")?.getTotalLength()).toBeCloseTo(20);
});

it("tells when a Rive animation does not load, and leaves out what it cannot play", async () => {
  const onAnimationFailure = vi.fn();
  // The cast gets a type past the compiler that the props do not allow, as content from elsewhere
  // might bring.
  const unknown = { type: "flipbook", source: { uri: "a.flip" }, testID: "unknown" } as unknown;
  const screen = await render(
    <>
      <AppAnimationPlayer type="rive" source={{ uri: "data:," }} onAnimationFailure={onAnimationFailure} />
      <AppAnimationPlayer {...(unknown as AppAnimationPlayerProps)} />
    </>,
  );
  await vi.waitFor(() => expect(onAnimationFailure).toHaveBeenCalled());
  await expect.element(screen.getByTestId("unknown")).not.toBeInTheDocument();
});

it("follows an input of a Rive animation from its loading on, and sets it", async () => {
  const inputs = new Map<string, boolean | number>();
  // Replaced by the hook's own listener once it subscribes; calling it then plays the part of the
  // animation reporting a change.
  let tell = () => {};
  const current: RiveHandle = {
    ...{ play() {}, pause() {} },
    setInput: (name, value) => inputs.set(name, value),
    getInput: async (name) => inputs.get(name),
    onInputsChange(listener) {
      tell = listener;
      return () => {};
    },
  };
  const player = { current };
  const { result } = await renderHook(() => AppAnimationPlayerConsts.useRiveNumber(player, "bars"));
  // Changed behind the hook's back: the new value shows up after tell makes the hook read again.
  inputs.set("bars", 2);
  tell();
  await expect.poll(() => result.current[0]).toBe(2);
  // The setter must reach both the hook's state and the animation's input.
  result.current[1](4);
  await expect.poll(() => [result.current[0], inputs.get("bars")]).toEqual([4, 4]);
});

it("says that an area is loading, with another caption or none", async () => {
  const screen = await render(<ProgressIndicator />);
  await expect.element(screen.getByRole("progressbar", { name: "Loading" })).toHaveTextContent("Loading");
  // An empty text is not a missing one, so the default caption must not return.
  await screen.rerender(<ProgressIndicator text="" />);
  await expect.element(screen.getByText("Loading")).not.toBeInTheDocument();
});
