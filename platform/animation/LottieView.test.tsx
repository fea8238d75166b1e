import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { LottieView } from ".";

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
  await render(
    <LottieView source={{ uri: "data:text/plain,nothing" }} autoPlay onAnimationFailure={failed} />,
  );
  await vi.waitFor(() => expect(failed).toHaveBeenCalled());
});
