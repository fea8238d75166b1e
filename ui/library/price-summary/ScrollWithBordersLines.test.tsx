/*
 * Checks in a real browser when the lines around a scroll view come and go. One test scrolls from
 * end to end at normal text size; the other enlarges the text of the page and expects the lower
 * line without any scrolling. The font size sits on the shared document, so it is put back after
 * each test.
 */
import { fontScale } from "@quarvel/platform/appearance";
import { View } from "react-native";
import { afterEach, expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import {
  BOTTOM_BORDER_TEST_ID,
  SCROLL_VIEW_TEST_ID,
  ScrollWithBordersLines,
  TOP_BORDER_TEST_ID,
} from "./ScrollWithBordersLines";

// The scale follows the style with a delay, so the hook waits for 1; otherwise the next test could
// start with large text.
afterEach(async () => {
  document.documentElement.style.fontSize = "";
  await vi.waitFor(() => expect(fontScale()).toBe(1));
});

/**
 * Content of 400 in a frame of 100 leaves roughly 300 to scroll.
 */
const draw = (props = {}) =>
  render(
    <View style={{ height: 100 }}>
      <ScrollWithBordersLines {...props}>
        <View style={{ height: 400 }} />
      </ScrollWithBordersLines>
    </View>,
  );

it("has a line at the end that it stands at", async () => {
  const screen = await draw();
  const scrollTo = (top: number) => {
    screen.getByTestId(SCROLL_VIEW_TEST_ID).element().scrollTop = top;
  };
  const top = screen.getByTestId(TOP_BORDER_TEST_ID);
  const bottom = screen.getByTestId(BOTTOM_BORDER_TEST_ID);
  await expect.element(bottom).not.toBeInTheDocument();
  // More than there is to scroll: the browser stops at the end, which counts as the bottom. The
  // 150 below lies between the ends, where no line belongs.
  scrollTo(400);
  await expect.element(bottom).toBeInTheDocument();
  scrollTo(150);
  await expect.element(bottom).not.toBeInTheDocument();
  scrollTo(0);
  await expect.element(top).toBeInTheDocument();
});

it("shows the lower line at once when text is large, unless it is not wanted", async () => {
  document.documentElement.style.fontSize = "150%";
  await vi.waitFor(() => expect(fontScale()).toBe(1.5));
  const screen = await draw();
  await expect.element(screen.getByTestId(BOTTOM_BORDER_TEST_ID)).toBeInTheDocument();
  // The root changes from a `View` to the component itself, so React mounts it anew. Text is still
  // large, so it starts at the bottom again and the prop alone keeps the line away.
  await screen.rerender(
    <ScrollWithBordersLines withBottomBorder={false}>
      <View />
    </ScrollWithBordersLines>,
  );
  await expect.element(screen.getByTestId(BOTTOM_BORDER_TEST_ID)).not.toBeInTheDocument();
});
