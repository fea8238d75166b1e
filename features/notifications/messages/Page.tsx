import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { selectRibbonHeaderHeight } from "@quarvel/frame/navigation/headers/state";
import { type ColorKey, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";

/** Its ground reaches under the ribbon's curve; the older headers stand above it. */
export function Page({
  ground,
  testID,
  children,
}: {
  ground: ColorKey;
  testID?: string;
  children: ReactNode;
}) {
  const backgroundColor = useColors(ground);
  const ribbonHeight = useAppSelector(selectRibbonHeaderHeight);
  const paddingTop = useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER") ? ribbonHeight : 0;
  return (
    <View testID={testID} style={{ flex: 1, backgroundColor, paddingTop }}>
      {children}
    </View>
  );
}
