/*
 * Lays a looping animation over the whole box of its parent, in the version that fits the colour
 * scheme.
 */
import { useConst } from "@quarvel/core/utils/hooks";
import { AppLottieView } from "@quarvel/ui/library/lottie";
import { useDarkModeSelect } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { requireBuyflowVideoSkeletonDark, requireBuyflowVideoSkeletonLight } from "./skeletonAnimations";
import { buyflowVideoSkeletonTestId } from "./testIds";

/** Covers a video that is still loading. */
export function BuyflowVideoSkeleton() {
  // Both versions are built once and kept, so a new render or a change of scheme doesn't build the
  // documents again.
  const light = useConst(requireBuyflowVideoSkeletonLight);
  const dark = useConst(requireBuyflowVideoSkeletonDark);
  return (
    <View style={styles.cover}>
      <AppLottieView
        testID={buyflowVideoSkeletonTestId}
        source={useDarkModeSelect(light, dark)}
        autoPlay
        loop
        resizeMode="cover"
        style={styles.animation}
      />
    </View>
  );
}

/**
 * The player comes after this cover among its siblings and would be painted over it without the
 * `zIndex`.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1 },
  animation: { width: "100%", height: "100%" },
});
