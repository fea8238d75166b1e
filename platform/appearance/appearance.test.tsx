import { afterEach, expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { useFontScale, windowSize } from ".";

afterEach(() => {
  document.documentElement.style.fontSize = "";
});

it("draws again when the customer wants larger text", async () => {
  const Scale = () => <p>scale {useFontScale()}</p>;
  const screen = await render(<Scale />);
  await expect.element(screen.getByText("scale 1")).toBeVisible();
  document.documentElement.style.fontSize = "200%";
  await expect.element(screen.getByText("scale 2")).toBeVisible();
});

it("tells the size of the app's column, not of the page", async () => {
  await render(<div id="root" style={{ width: 300 }} />);
  expect(windowSize()).toEqual({ width: 300, height: window.innerHeight });
});
