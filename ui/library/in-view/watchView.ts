import { windowSize } from "@quarvel/platform/appearance";
import type { RefObject } from "react";
import type { View } from "react-native";

/** Phones tell of no scrolling from outside, so one has to look again and again. */
const LOOK_EVERY_MS = 250;

/** Tells whether a view is on the screen, at first when it appears there and then at each change. */
export function watchView(view: RefObject<View | null>, onChange: (isInView: boolean) => void): () => void {
  let wasInView = false;
  const timer = setInterval(() => {
    view.current?.measureInWindow((x, y, width, height) => {
      const screen = windowSize();
      const isInView =
        width > 0 && height > 0 && x < screen.width && y < screen.height && x + width > 0 && y + height > 0;
      if (isInView === wasInView) return;
      wasInView = isInView;
      onChange(isInView);
    });
  }, LOOK_EVERY_MS);
  return () => clearInterval(timer);
}
