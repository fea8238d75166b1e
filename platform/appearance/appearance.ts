import { useEffect, useState } from "react";
import {
  Appearance,
  Dimensions,
  Keyboard,
  type MeasureInWindowOnSuccessCallback,
  PixelRatio,
  useColorScheme,
  useWindowDimensions,
  type View,
} from "react-native";
import type { WindowSize } from "./types";

export function isDark(): boolean {
  return Appearance.getColorScheme() === "dark";
}

/** Draws again when the customer changes the colour scheme. */
export function useIsDark(): boolean {
  return useColorScheme() === "dark";
}

/** How much larger than normal the customer wants text; 1 is normal. */
export function fontScale(): number {
  return PixelRatio.getFontScale();
}

export function useFontScale(): number {
  return useWindowDimensions().fontScale;
}

/** The space that the app is drawn in. */
export function windowSize(): WindowSize {
  const { width, height } = Dimensions.get("window");
  return { width, height };
}

export function useWindowSize(): WindowSize {
  const { width, height } = useWindowDimensions();
  return { width, height };
}

/** How much of that space the keyboard covers, from below; 0 while it is away. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(() => Keyboard.metrics()?.height ?? 0);
  useEffect(() => {
    const shown = Keyboard.addListener("keyboardDidShow", ({ endCoordinates }) =>
      setHeight(endCoordinates.height),
    );
    const hidden = Keyboard.addListener("keyboardDidHide", () => setHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return height;
}

/** Where a view stands in that space. */
export function measureInApp(
  view: View | null | undefined,
  onMeasured: MeasureInWindowOnSuccessCallback,
): void {
  view?.measureInWindow(onMeasured);
}
