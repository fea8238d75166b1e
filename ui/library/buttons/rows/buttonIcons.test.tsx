/*
 * Checks that mapped and unmapped types alike draw one path, and that only a mapped type carries
 * its test id; the fallback mark is given none.
 */
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { getButtonIcon } from "./buttonIcons";

it.each([
  { type: "wirelessNetwork", count: 1 },
  { type: "upgrade", count: 1 },
  { type: "viewDetails", count: 0 },
  { type: "constructor", count: 0 },
])("a button's icon for $type", async ({ type, count }) => {
  const screen = await render(getButtonIcon(type, "#0079B1"));
  await expect.poll(() => screen.container.querySelectorAll("path")).toHaveLength(1);
  expect(screen.getByTestId(type).elements()).toHaveLength(count);
});
