/*
 * Checks in a real browser that text scale, window size and view positions follow the page and the
 * app's column.
 */
import { createRef } from "react";
import { View } from "react-native";
import { afterEach, expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { measureInApp, useFontScale, windowSize } from ".";

afterEach(() => {
  // The root's font size outlives a test and would change the scale that the next one starts from.
  document.documentElement.style.fontSize = "";
});

it("draws again when the customer wants larger text", async () => {
  const Scale = () => <p>scale {useFontScale()}</p>;
  const screen = await render(<Scale />);
  await expect.element(screen.getByText("scale 1")).toBeVisible();
  // 200% of the usual 16 pixels is 32, and 32 / 16 gives the scale 2.
  document.documentElement.style.fontSize = "200%";
  await expect.element(screen.getByText("scale 2")).toBeVisible();
});

it("tells the size of the app's column, not of the page", async () => {
  await render(<div id="root" style={{ width: 300 }} />);
  expect(windowSize()).toEqual({ width: 300, height: window.innerHeight });
});

it("tells where a view stands in the app's column", async () => {
  const button = createRef<View>();
  await render(
    <div id="root" style={{ marginLeft: 200, width: 300 }}>
      <View ref={button} style={{ marginLeft: 40, width: 50 }} />
    </div>,
  );
  // The column's own offset of 200 is taken off 240, which leaves 40.
  const left = await new Promise((resolve) => measureInApp(button.current, resolve));
  expect(left).toBe(40);
});
