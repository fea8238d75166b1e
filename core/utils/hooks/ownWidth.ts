import { useLayoutEffect, useRef, useState } from "react";
import type { LayoutChangeEvent, View } from "react-native";

/** How wide a view is. Beneath another screen, where a browser tells of no width, it keeps the last one. */
export function useOwnWidth() {
  const view = useRef<View & { offsetWidth?: number }>(null);
  const [width, setWidth] = useState(0);
  // `onLayout` comes after the first picture, in which what needs a width would be missing.
  useLayoutEffect(() => setWidth(view.current?.offsetWidth ?? 0), []);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setWidth((last) => nativeEvent.layout.width || last);
  return { view, width, onLayout };
}
