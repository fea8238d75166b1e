import { useWindowSize } from "@quarvel/platform/appearance";
import { useState } from "react";
import type { LayoutChangeEvent } from "react-native";

/** The width of a swiper's pages: the window's until it is measured, as the app may fill only a part of it. */
export function usePageWidth() {
  const window = useWindowSize();
  const [measured, setMeasured] = useState(0);
  // A hidden tab measures nothing.
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    layout.width > 0 && setMeasured(layout.width);
  return { width: measured || window.width, onLayout };
}
