import { isAndroid } from "@quarvel/platform/device";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useEffect, useState } from "react";
import { Keyboard, useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

export const BottomSheetModalHeight = { SMALL: 350, MEDIUM: 446, LARGE: 710 } as const;
export type BottomSheetSize = keyof typeof BottomSheetModalHeight;

/** How high a sheet's content is and may become. */
export function useBottomSheet(size?: BottomSheetSize) {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  // Elsewhere the keyboard pushes the sheet up by itself.
  const keyboardOffset = useKeyboardVisible(isAndroid);
  const modalContentStyle = {
    maxHeight: height - (top + Space.md) - keyboardOffset,
    height: size && BottomSheetModalHeight[size],
  };
  return { modalContentStyle };
}

/** The height that the shown keyboard covers; 0 while it is hidden. */
export function useKeyboardVisible(isEnabled: boolean): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (!isEnabled) return;
    const listeners = [
      Keyboard.addListener("keyboardDidShow", ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener("keyboardDidHide", () => setHeight(0)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [isEnabled]);
  return isEnabled ? height : 0;
}
