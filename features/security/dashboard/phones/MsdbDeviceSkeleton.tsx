/*
 * Holds the place of a phone while it loads, reading the same flag as MsdbDeviceCard so that the
 * placeholder is of the generation that will replace it.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { DefaultForYouSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { AutoResizeImage } from "@quarvel/ui/library/images/auto-resize";
import { imagePlaceholder } from "@quarvel/ui/library/images/packaged";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { PICTURE } from "./sizes";

export function MsdbDeviceSkeleton() {
  // Both hooks run before the early return can happen, since React needs the same hooks in the
  // same order on each render.
  const styles = useStyles();
  if (!useFeatureFlagEnabled("SVC_MSDB_DEVICE_CARD_POST_MVP")) return <DefaultForYouSkeleton />;
  return (
    <ShimmerEffect>
      <View style={styles.card}>
        <View style={PICTURE}>
          <AutoResizeImage style={PICTURE} source={imagePlaceholder} />
        </View>
        <View style={[styles.bar, { width: 150 }]} />
        <View style={[styles.bar, { width: 100 }]} />
      </View>
    </ShimmerEffect>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { alignItems: "center", gap: Spacing.XS, paddingVertical: Spacing.M },
  bar: { height: 18, borderRadius: BorderRadius.S, backgroundColor: colors.GRAY_200 },
}));
