import { Space } from "@quarvel/ui/design-system/tokens";
import { useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

export const BottomSheetModalHeight = { SMALL: 350, MEDIUM: 446, LARGE: 710 } as const;
export type BottomSheetSize = keyof typeof BottomSheetModalHeight;

/** How high a sheet's content is and may become. The keyboard takes its room from the `KeyboardAvoider` around it. */
export function useBottomSheet(size?: BottomSheetSize) {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const modalContentStyle = {
    maxHeight: height - (top + Space.md),
    height: size && BottomSheetModalHeight[size],
  };
  return { modalContentStyle };
}
