/*
 * Draws what fiber pages and cards show while they load. AnimationLoader holds the one layout; one
 * component uses it without a header height, another with the height that the store holds. The
 * card versions then let a flag choose between this animation and the default services card
 * placeholder. The page loader takes no part in this and is the checkout skeleton itself.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useScopedSelector } from "@quarvel/core/store";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { selectRibbonHeaderWithCapHeight } from "@quarvel/frame/navigation/headers/state";
import {
  CheckoutSkeleton,
  DefaultServicesCardSkeleton,
} from "@quarvel/frame/pages/card-factory/placeholders";
import { AppAnimationPlayer, lotties } from "@quarvel/ui/design-system/animation";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useDarkModeSelect } from "@quarvel/ui/theme";
import type { ComponentType } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

export const FiberSkeletonLoaderContainerTestId = getGeneratedTestID("Fiber", "SkeletonLoaderContainer");
export const FiberSkeletonLoaderAnimationContainerTestId = getGeneratedTestID(
  "Fiber",
  "SkeletonLoaderAnimationContainer",
);

/** An animation in the middle of the window, wherever on the page it begins. */
function AnimationLoader({ headerHeight = 0 }: { headerHeight?: number }) {
  // The box is as high as the window, and the layer in it moves up by the header's height. In a
  // window 800 high, a box that begins 118 down gets a layer from 0 to 800 of the window, with its
  // middle at 400.
  const { height } = useWindowDimensions();
  const source = useDarkModeSelect(lotties.spinfinityBlue, lotties.spinfinityWhite);
  return (
    <View style={[styles.window, { height }]} testID={FiberSkeletonLoaderContainerTestId}>
      <View
        style={[styles.animation, { marginTop: -headerHeight }]}
        testID={FiberSkeletonLoaderAnimationContainerTestId}
      >
        <AppAnimationPlayer type="lottie" source={source} autoPlay loop style={styles.player} />
      </View>
    </View>
  );
}

/** The classic pages while they load. */
export const FiberSkeletonPageLoader = CheckoutSkeleton;

export const FiberSkeletonLoader = () => <AnimationLoader />;

export function FiberCartPageCardSkeletonLoader() {
  return <AnimationLoader headerHeight={useScopedSelector(selectRibbonHeaderWithCapHeight)} />;
}

/**
 * Call it at module level: a call during render would make a new component type each time and
 * restart the animation. Loader is rendered as an element, so its own hooks run only while the
 * flag is on.
 */
const inNewBuyFlow = (Loader: ComponentType) =>
  function FiberLoader() {
    return useFeatureFlagEnabled("SVC_USE_FIBER_BUYFLOW_FS") ? <Loader /> : <DefaultServicesCardSkeleton />;
  };

export const FiberCardSkeletonLoader = inNewBuyFlow(FiberSkeletonLoader);
export const FiberCartCardSkeletonLoader = inNewBuyFlow(FiberCartPageCardSkeletonLoader);

const styles = StyleSheet.create({
  window: { backgroundColor: "transparent" },
  animation: {
    ...StyleSheet.absoluteFill,
    height: "100%",
    zIndex: 999,
    alignItems: "center",
    justifyContent: "center",
  },
  player: { width: Space._5Xl, height: Space._5Xl },
});
