/*
 * Renders the player in a browser and watches it through its callbacks and the SVG that it draws.
 * Both animations run at 30 frames a second, and the tests that wait for an end keep the playing
 * time to a tenth of a second.
 */
import { createRef } from "react";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { type LottieHandle, LottieView } from ".";

/** A square that moves for a tenth of a second. */
const square = {
  v: "5.7.0",
  fr: 30,
  ip: 0,
  op: 3,
  w: 100,
  h: 100,
  assets: [],
  layers: [
    { ty: 1, ind: 1, ip: 0, op: 3, st: 0, sw: 50, sh: 50, sc: "#0b4a6e", ks: { o: { a: 0, k: 100 } } },
  ],
};

it("plays once and says so", async () => {
  const finished = vi.fn();
  await render(
    <LottieView source={square} autoPlay loop={false} onAnimationFinish={finished} testID="square" />,
  );
  await vi.waitFor(() => expect(finished).toHaveBeenCalledWith(false));
  expect(document.querySelector("[data-testid=square] svg")).not.toBeNull();
});

it("tells when the animation cannot be had", async () => {
  const failed = vi.fn();
  // The address carries its own content, which is no animation JSON, so the failure needs no
  // network.
  await render(
    <LottieView source={{ uri: "data:text/plain,nothing" }} autoPlay onAnimationFailure={failed} />,
  );
  await vi.waitFor(() => expect(failed).toHaveBeenCalled());
});

/** A minute, in which the square is seen from frame 900 on. */
const minute = { ...square, op: 1800, layers: [{ ...square.layers[0], ip: 900, op: 1800 }] };

it("plays a segment that was asked for before the player had come", async () => {
  const finished = vi.fn();
  const player = createRef<LottieHandle>();
  await render(
    <LottieView ref={player} source={minute} loop={false} onAnimationFinish={finished} testID="minute" />,
  );
  // Nothing else starts this player, as it has no `autoPlay`. Frames 1000 to 1003 last a tenth of
  // a second and lie past 900, where the square can be seen.
  player.current?.play(1000, 1003);
  await vi.waitFor(() => expect(finished).toHaveBeenCalled());
  expect(document.querySelector("[data-testid=minute] svg g rect")?.checkVisibility()).toBe(true);
});

it("changes speed and loop without starting anew", async () => {
  const events = { onAnimationLoaded: vi.fn(), onAnimationFinish: vi.fn() };
  const screen = await render(<LottieView source={minute} autoPlay loop {...events} />);
  await vi.waitFor(() => expect(events.onAnimationLoaded).toHaveBeenCalled());
  // 1800 frames take 60 seconds, at speed 600 a tenth of one. Loading anew would show in the count
  // below.
  await screen.rerender(<LottieView source={minute} autoPlay loop={false} speed={600} {...events} />);
  await vi.waitFor(() => expect(events.onAnimationFinish).toHaveBeenCalled());
  expect(events.onAnimationLoaded).toHaveBeenCalledOnce();
});
